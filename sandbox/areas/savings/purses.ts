import { add } from '../../ledger.ts';
import { refuse } from '../../operations.ts';
import type { Customer, Purse } from '../../world.ts';
import type { Goal } from './state.ts';

/** Where the money of a goal comes from and goes back to: its pocket or community, or the available balance. */
export const homeOf = (me: Customer, { vault }: Goal): Purse & { name?: string; type?: number } =>
  me.vaults.find(({ id }) => id === vault) ?? me;

/** What histories call the way in and the way back. */
const WAYS = {
  goal: ['Carga de meta', 'Descarga de meta'],
  pocketGoal: ['Carga meta cofre', 'Descarga de meta cofre'],
  communityGoal: ['Carga meta comunidad', 'Descarga de  meta comunidad'],
};

/** Into a goal, or out of it when the amount is negative: money that stays within the account. */
export function shift(me: Customer, goal: Goal, amount: number, date: number): void {
  const home = homeOf(me, goal);
  const out = amount < 0;
  if (!amount || (out ? goal : home).balance < Math.abs(amount))
    throw refuse(
      409,
      'NOT_ENOUGH_FOUNDS',
      `Hubo un problema|${out ? 'El saldo de tu meta es insuficiente para esta acción.' : 'No tienes suficiente saldo para realizar esta acción.'}`,
    );
  goal.balance = add(goal.balance, amount);
  home.balance = add(home.balance, -amount);

  const way = home === me ? WAYS.goal : home.type === 4 ? WAYS.pocketGoal : WAYS.communityGoal;
  const type = way[out ? 1 : 0]!;
  me.activities.unshift({ date, type, amount: Math.abs(amount), vault: goal.vault, goal: goal.id });
}

/** Into a pocket or community, or out of it when the amount is negative. */
export function shiftVault(me: Customer, wanted: number | string, amount: number, date: number) {
  const vault = me.vaults.find(({ id }) => id === Number(wanted));
  if (!vault) throw refuse(409, 'NOT_FOUND', 'Hubo un problema|Este cofre ya no existe.');
  const out = amount < 0;
  if (!amount || (out ? vault : me).balance < Math.abs(amount))
    throw refuse(
      409,
      'NOT_ENOUGH_FOUNDS',
      `Hubo un problema|${out ? 'El saldo de tu cofre es insuficiente para esta acción.' : 'Tu saldo disponible es insuficiente para esta acción.'}`,
    );
  // Only the partner gives money back from there.
  if (out && vault.type === 8)
    throw refuse(409, 'CONFLICT', 'Hubo un problema|Esta comunidad no permite retiros.');
  vault.balance = add(vault.balance, amount);
  me.balance = add(me.balance, -amount);
  const type = `${out ? 'Descarga' : 'Carga'} de ${vault.type === 4 ? 'cofre' : 'comunidad'}`;
  me.activities.unshift({ date, type, amount: Math.abs(amount), vault: vault.id });
  return { status: true };
}
