import { randomUUID } from 'node:crypto';
import { Operation } from '../src/app/core/backend/money/operation.ts';
import type { Vault } from './areas/savings/state.ts';
import type { Costs, Movement } from './movements.ts';
import { known, refuse } from './operations.ts';
import { type Customer, nextNumber, type Purse, type World } from './world.ts';

/** Pesos without the crumbs that binary fractions leave. */
const toCents = (pesos: number) => Math.round(pesos * 100) / 100;

export const add = (...pesos: number[]) => toCents(pesos.reduce((sum, one) => sum + one, 0));

export const pesos = (amount: number) =>
  `$${amount.toLocaleString('es-CO', { minimumFractionDigits: amount % 1 ? 2 : 0 })}`;

/** The commission of an operation; whatever is not named here has none. */
const COMMISSIONS: Record<number, number> = {
  1: 1000,
  4: 4000,
  20: 5000,
  // A transfer to a key, as it is quoted and as it is booked.
  5: 1000,
  71: 1000,
};
/** A new card: its price itself is taxed. */
const NEW_CARD = 32;
/** Top-ups bring money in: no tax, and no funds needed. */
const TOP_UPS = [30, 31];

export function costsOf(operation: number, amount: number): Costs {
  const commission = COMMISSIONS[operation] ?? 0;
  const gmf = TOP_UPS.includes(operation) ? 0 : toCents(amount * 0.004);
  const taxed = operation === NEW_CARD ? amount : commission;
  return { commission, iva: toCents(taxed * 0.19), gmf };
}

const feeOf = (operation: number, amount: number) => add(...Object.values(costsOf(operation, amount)));

/** Paid with the money of a goal. */
const FROM_GOALS = [37];

/** The costs always leave the available balance, also when a pocket or a goal pays the amount. */
export function canPay(me: Customer, purse: Purse, operation: number, amount: number): boolean {
  if (TOP_UPS.includes(operation)) return true;
  const fee = feeOf(operation, amount);
  if (FROM_GOALS.includes(operation)) return me.balance >= fee;
  return purse === me ? me.balance >= add(amount, fee) : purse.balance >= amount && me.balance >= fee;
}

const UNTOLD: number[] = [
  // The customer may go on without the costs where they did not come.
  Operation.ACH_TRANSFER_BREB_DB_APP,
  // With the card: nobody looks at the application.
  Operation.POS_PHYSICAL_VISA,
  Operation.POS_VIRTUAL_VISA,
  Operation.ATM_PHYSICAL_VISA,
];

/** Remembers what the customer is told before the PIN. Without an amount somebody only wants to know the commission. */
export function quote(me: Customer, from: Purse, operation: number, amount: number): void {
  const purse = FROM_GOALS.includes(operation) ? undefined : from;
  if (amount) me.quotes.push({ purse, operation, amount });
}

/**
 * The customer agrees to what was told: nothing else is ordered, and nothing without. It stays true: an order may
 * be repeated, also after others.
 */
export function checkQuote(me: Customer, from: Purse, operation: number, amount: number): void {
  if (UNTOLD.includes(operation)) return;
  const isTold = me.quotes.some(
    (told) => told.operation === operation && told.amount === amount && (told.purse ?? from) === from,
  );
  if (!isTold) throw refuse(409, 'QUOTE', 'Hay un problema|Estos costos no son los anunciados.');
}

export const totalOf = ({ balance, vaults, goals }: Customer) =>
  add(balance, ...vaults.map((vault) => vault.balance), ...goals.map((goal) => goal.balance));

/** A `pocket_id` as the application sends it; nothing means the available balance. */
export type PocketId = number | string | null;

/** A pocket or community of the customer. */
export const vaultOf = ({ vaults }: Customer, wanted?: PocketId): Vault =>
  known(vaults, ({ id }) => id === Number(wanted));

/** The purse of a `pocket_id`: without one the available balance. */
export const purseOf = (me: Customer, pocketId?: PocketId): Purse => (pocketId ? vaultOf(me, pocketId) : me);

/** The same, as movements name it. */
export const vaultIdOf = (me: Customer, pocketId?: PocketId): number | undefined =>
  pocketId ? vaultOf(me, pocketId).id : undefined;

/** Where money arrives: what is meant for a pocket that was closed meanwhile becomes available. */
export const whereOpen = ({ vaults }: Customer, wanted?: PocketId): number | undefined =>
  vaults.find(({ id }) => id === Number(wanted))?.id;

/** What enters or leaves an account; the rest follows from it. */
type Entry = Pick<Movement, 'operation' | 'sign' | 'amount' | 'title' | 'party'> &
  Partial<Omit<Movement, 'vault'>> & { vault?: PocketId };

/**
 * The one way for money to enter or leave an account: balance, history, feed and receipts follow.
 * What leaves also pays its costs. Answers the number of the receipt.
 */
export function book(
  world: World,
  me: Customer,
  entry: Entry,
  purse: Purse = purseOf(me, entry.vault),
): string {
  const { amount, sign, operation } = entry;
  if (!(amount > 0) || toCents(amount) !== amount)
    throw refuse(409, 'INVALID_AMOUNT', 'Hay un problema|El valor no es válido.');
  const out = sign === '-';
  if (out) {
    if (!canPay(me, purse, operation, amount))
      throw refuse(409, 'NOT_ENOUGH_FOUNDS', 'Hay un problema|Tu saldo no es suficiente.');
    checkQuote(me, purse, operation, amount);
    me.balance = add(me.balance, -feeOf(operation, amount));
  }
  purse.balance = add(purse.balance, out ? -amount : amount);

  const sequence = entry.sequence ?? String(nextNumber(world));
  const costs = out ? costsOf(operation, amount) : undefined;
  const vault = vaultIdOf(me, entry.vault);
  me.movements.unshift({ id: randomUUID(), date: world.now(), status: 2, costs, ...entry, vault, sequence });
  return sequence;
}

export const nameOf = ({ names, lastNames }: Customer) => `${names} ${lastNames}`;

/** As receipts name an account: a number from abroad keeps its calling code. */
export const localPhone = (phone: string) => phone.replace(/^57/, '');

/** From one customer to another, with a movement for each; answers the number on both receipts. */
export function transfer(
  world: World,
  from: Customer,
  to: Customer,
  order: { amount: number; subject: string; fromPocket?: PocketId; toPocket?: PocketId },
): string {
  const { amount, subject, fromPocket, toPocket } = order;
  if (from === to) throw refuse(409, 'NOT_ACCEPTABLE', 'Hay un problema|Es tu propia cuenta.');
  if (amount > from.limits[Operation.P2P_APP]!.max_amount_per_op)
    throw refuse(409, 'EXCEED_TOPS', 'Hay un problema|Esta transferencia supera tu tope.');

  const sequence = book(world, from, {
    operation: Operation.P2P_APP,
    sign: '-',
    amount,
    subject,
    title: 'Transferencia a usuario Tavlo',
    party: nameOf(to),
    phone: to.phone,
    vault: fromPocket,
  });
  return book(world, to, {
    operation: Operation.P2P_SVE,
    sign: '+',
    amount,
    subject,
    sequence,
    title: 'Transferencia de usuario Tavlo',
    party: nameOf(from),
    phone: from.phone,
    vault: whereOpen(to, toPocket),
  });
}
