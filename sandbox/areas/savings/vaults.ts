import { add } from '../../ledger.ts';
import { type Operations, signedIn } from '../../operations.ts';
import type { Customer } from '../../world.ts';
import type { Goal, Vault } from './state.ts';

const sum = (goals: Goal[]) => add(...goals.map(({ balance }) => balance));

function vaultRecord({ goals }: Customer, vault: Vault) {
  const { id, type, name, balance, logo, status = 1, colours = ['#004b40', '#ffffff'] } = vault;
  const inside = goals.filter((goal) => goal.vault === id);
  return {
    vault_id: id,
    type_vault: type,
    name_vault: name,
    image_vault: logo,
    logo,
    first_color: colours[0],
    second_color: colours[1],
    balance,
    balance_total: add(balance, sum(inside)),
    count_goals: inside.length,
    goal_balance: sum(inside),
    vault_status: status,
    vault_status_desc: status === 1 ? 'Activo' : 'En validación',
  };
}

export const vaultOperations: Operations = signedIn({
  'POST pockets/v1/getvaultstouser': (me) => me.vaults.map((vault) => vaultRecord(me, vault)),
});
