import { add } from '../../ledger.ts';
import { type Call, join, pageOf, signedIn } from '../../operations.ts';
import type { Customer } from '../../world.ts';
import { kioskOperations } from './kiosk.ts';
import { quibOperations } from './quib.ts';
import { referralOperations } from './referrals.ts';
import type { Goal, Vault } from './state.ts';

const sum = (goals: Goal[]) => add(...goals.map(({ balance }) => balance));

function vaultRecord({ goals }: Customer, { id, type, name, balance, logo }: Vault) {
  const inside = goals.filter(({ vault }) => vault === id);
  return {
    vault_id: id,
    type_vault: type,
    name_vault: name,
    image_vault: logo,
    logo,
    first_color: '#004b40',
    second_color: '#00705e',
    balance,
    balance_total: add(balance, sum(inside)),
    count_goals: inside.length,
    goal_balance: sum(inside),
    vault_status: 1,
    vault_status_desc: 'Activo',
  };
}

const goalRecord = ({ id, name, target, balance, category }: Goal) => ({
  goal_id: id,
  goal_name: name,
  goal_totalbalance: target,
  goal_saving: balance,
  goal_status: balance >= target ? 2 : 1,
  category_name: category,
  Subcategory_name: category,
  category_image: '/assets/images/metas/2_meta.png',
});

interface Activities {
  page_number: number;
  items_per_page: number;
  busqueda: number | string | null;
  /** 2: all; 0: of a vault; 1 and 3: of a goal. */
  type_query: number;
}

export const savingsOperations = join(
  quibOperations,
  kioskOperations,
  referralOperations,
  signedIn({
    'POST pockets/v1/getvaultstouser': (me) => me.vaults.map((vault) => vaultRecord(me, vault)),

    'POST pockets/getgoalsactivedsaved': ({ goals }, { body }: Call<{ pocket_id: number | null }>) =>
      goals.filter(({ vault }) => vault === (body.pocket_id ?? undefined)).map(goalRecord),

    'GET pockets/validategoalexists': ({ goals: [goal] }) =>
      goal ? { goal_status: 'TIENE META NUEVA', goal_id: goal.id } : { goal_status: 'NO TIENE META' },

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
          name_goal: me.goals.find(({ id }) => id === row.goal)?.name,
        })),
      };
    },
  }),
);
