import { vaultOf } from '../../ledger.ts';
import { type Call, join, pageOf, refuse, signedIn } from '../../operations.ts';
import type { Customer } from '../../world.ts';
import { goalOf, goalOperations } from './goals.ts';
import { kioskOperations } from './kiosk.ts';
import { quibOperations } from './quib.ts';
import { referralOperations } from './referrals.ts';
import { vaultOperations } from './vaults.ts';

interface Activities {
  page_number: number;
  items_per_page: number;
  busqueda: number | string | null;
  /** 2: all; 0: of a vault; 1: of a goal; 3: of a goal in a vault. */
  type_query: number;
}

function activitiesOf(me: Customer, { busqueda, type_query }: Activities) {
  if (type_query === 2) return me.activities;
  if (type_query === 0) {
    const { id } = vaultOf(me, busqueda);
    return me.activities.filter(({ vault }) => vault === id);
  }
  const { id, vault } = goalOf(me, busqueda);
  if (type_query !== (vault ? 3 : 1))
    throw refuse(409, 'CONFLICT', 'Hubo un problema|Esta meta no está en ese cofre.');
  return me.activities.filter(({ goal }) => goal === id);
}

export const savingsOperations = join(
  vaultOperations,
  goalOperations,
  quibOperations,
  kioskOperations,
  referralOperations,
  signedIn({
    'POST pockets/getuseractiviteshistoric': (me, { body }: Call<Activities>) => {
      const rows = activitiesOf(me, body);
      const page_number = body.page_number + 1;
      return {
        total_records: rows.length,
        list_transation_item: pageOf(rows, { ...body, page_number }).map((row) => ({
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
