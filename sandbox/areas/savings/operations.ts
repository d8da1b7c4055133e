import { type Call, join, pageOf, signedIn } from '../../operations.ts';
import { goalOperations } from './goals.ts';
import { kioskOperations } from './kiosk.ts';
import { quibOperations } from './quib.ts';
import { referralOperations } from './referrals.ts';
import { vaultOperations } from './vaults.ts';

interface Activities {
  page_number: number;
  items_per_page: number;
  busqueda: number | string | null;
  /** 2: all; 0: of a vault; 1 and 3: of a goal. */
  type_query: number;
}

export const savingsOperations = join(
  vaultOperations,
  goalOperations,
  quibOperations,
  kioskOperations,
  referralOperations,
  signedIn({
    'POST pockets/getuseractiviteshistoric': (me, { body }: Call<Activities>) => {
      const { page_number, items_per_page, busqueda, type_query } = body;
      const rows = me.activities.filter(
        ({ vault, goal }) => type_query === 2 || (type_query === 0 ? vault : goal) === Number(busqueda),
      );
      return {
        total_records: rows.length,
        list_transation_item: pageOf(rows, { page_number: page_number + 1, items_per_page }).map((row) => ({
          date_transation: new Date(row.date).toISOString(),
          type_query: row.goal ? (row.vault ? 3 : 1) : 0,
          type_activite: row.type,
          value: row.amount,
          name_vault: me.vaults.find(({ id }) => id === row.vault)?.name,
          name_goal: [...me.goals, ...me.achievedGoals].find(({ id }) => id === row.goal)?.name,
        })),
      };
    },
  }),
);
