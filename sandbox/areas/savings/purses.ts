import { add, vaultOf } from '../../ledger.ts';
import { refuse } from '../../operations.ts';
import type { Customer, Purse } from '../../world.ts';
import type { Goal } from './state.ts';

/** Whole pesos, as they are typed. */
export function typed({ value }: { value: number }): number {
  if (!Number.isInteger(value) || value <= 0)
    throw refuse(409, 'INVALID_AMOUNT', 'Hubo un problema|El valor no es válido.');
  return value;
}

/** Where the money of a goal comes from and goes back to: its pocket or community, or the available balance. */
export const homeOf = (me: Customer, { vault }: Goal): Purse & { name?: string; type?: number } =>
  me.vaults.find(({ id }) => id === vault) ?? me;

/** What histories call the way in and the way back. */
const WAYS = {
  goal: ['Carga de meta', 'Descarga de meta'],
  pocketGoal: ['Carga meta cofre', 'Descarga de meta cofre'],
  communityGoal: ['Carga meta comunidad', 'Descarga de  meta comunidad'],
};

/** Into the first purse from the other, or back when the amount is negative. */
function pour(into: Purse, from: Purse, amount: number, [fromWords, backWords]: [string, string]): void {
  const isBack = amount < 0;
  if (!amount || (isBack ? into : from).balance < Math.abs(amount))
    throw refuse(409, 'NOT_ENOUGH_FOUNDS', `Hubo un problema|${isBack ? backWords : fromWords}`);
  into.balance = add(into.balance, amount);
  from.balance = add(from.balance, -amount);
}

/** Into a goal, or out of it when the amount is negative: money that stays within the account. */
export function shift(me: Customer, goal: Goal, amount: number, date: number): void {
  const home = homeOf(me, goal);
  pour(goal, home, amount, [
    'No tienes suficiente saldo para realizar esta acción.',
    'El saldo de tu meta es insuficiente para esta acción.',
  ]);
  const way = home === me ? WAYS.goal : home.type === 4 ? WAYS.pocketGoal : WAYS.communityGoal;
  const type = way[amount < 0 ? 1 : 0]!;
  me.activities.unshift({ date, type, amount: Math.abs(amount), vault: goal.vault, goal: goal.id });
}

/** Into a pocket or community, or out of it when the amount is negative. */
export function shiftVault(me: Customer, wanted: number | string, amount: number, date: number) {
  const vault = vaultOf(me, wanted);
  // Only the partner gives money back from there.
  if (amount < 0 && vault.type === 8)
    throw refuse(409, 'CONFLICT', 'Hubo un problema|Esta comunidad no permite retiros.');
  pour(vault, me, amount, [
    'Tu saldo disponible es insuficiente para esta acción.',
    'El saldo de tu cofre es insuficiente para esta acción.',
  ]);
  const type = `${amount < 0 ? 'Descarga' : 'Carga'} de ${vault.type === 4 ? 'cofre' : 'comunidad'}`;
  me.activities.unshift({ date, type, amount: Math.abs(amount), vault: vault.id });
  return { status: true };
}
