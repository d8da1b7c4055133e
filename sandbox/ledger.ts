import { randomUUID } from 'node:crypto';
import { refuse } from './operations.ts';
import { type Costs, type Customer, type Movement, nextNumber, type Purse, type World } from './world.ts';

/** Pesos without the crumbs that binary fractions leave. */
const toCents = (pesos: number) => Math.round(pesos * 100) / 100;

export const add = (...pesos: number[]) => toCents(pesos.reduce((sum, one) => sum + one, 0));

/** The commission of an operation; whatever is not named here has none. */
const COMMISSIONS: Record<number, number> = { 1: 1000 };
/** Top-ups bring money in: no tax, and no funds needed. */
const TOP_UPS = [30, 31];

export function costsOf(operation: number, amount: number): Costs {
  const commission = COMMISSIONS[operation] ?? 0;
  const gmf = TOP_UPS.includes(operation) ? 0 : toCents(amount * 0.004);
  return { commission, iva: toCents(commission * 0.19), gmf };
}

const feeOf = (operation: number, amount: number) => add(...Object.values(costsOf(operation, amount)));

/** The costs always leave the available balance, also when a pocket pays the amount. */
export function canPay(me: Customer, purse: Purse, operation: number, amount: number): boolean {
  if (TOP_UPS.includes(operation)) return true;
  const fee = feeOf(operation, amount);
  return purse === me ? me.balance >= add(amount, fee) : purse.balance >= amount && me.balance >= fee;
}

export const totalOf = ({ balance, vaults, goals }: Customer) =>
  add(balance, ...vaults.map((vault) => vault.balance), ...goals.map((goal) => goal.balance));

/** The purse of a `pocket_id`: without one the available balance. */
export function purseOf(customer: Customer, pocketId?: number | string | null): Purse {
  if (!pocketId) return customer;
  const vault = customer.vaults.find(({ id }) => id === Number(pocketId));
  if (!vault) throw refuse(409, 'NOT_FOUND', 'Hay un problema|Este cofre ya no existe.');
  return vault;
}

const NOT_ENOUGH = () => refuse(409, 'NOT_ENOUGH_FOUNDS', 'Hay un problema|Tu saldo no es suficiente.');

/** The one place where balances change; a side that is left out lies outside the company. */
export function move(amount: number, { from, to }: { from?: Purse; to?: Purse }): void {
  if (!(amount > 0)) throw refuse(409, 'INVALID_AMOUNT', 'Hay un problema|El valor no es válido.');
  if (from && from.balance < amount) throw NOT_ENOUGH();
  if (from) from.balance = add(from.balance, -amount);
  if (to) to.balance = add(to.balance, amount);
}

/** Writes what happened into the history of one customer. */
export function record(
  world: World,
  { movements }: Customer,
  movement: Omit<Movement, 'id' | 'date' | 'sequence' | 'status'> & Partial<Movement>,
): string {
  const sequence = movement.sequence ?? String(nextNumber(world));
  movements.unshift({ id: randomUUID(), date: world.now(), status: 2, ...movement, sequence });
  return sequence;
}

export const nameOf = ({ names, lastNames }: Customer) => `${names} ${lastNames}`;

/** From one customer to another, with a movement for each; answers the number on both receipts. */
export function transfer(
  world: World,
  from: Customer,
  to: Customer,
  order: { amount: number; subject: string; fromPocket?: number | null; toPocket?: number },
): string {
  const { amount, subject, fromPocket, toPocket } = order;
  if (from === to) throw refuse(409, 'NOT_ACCEPTABLE', 'Hay un problema|Es tu propia cuenta.');
  if (amount > from.transferLimit)
    throw refuse(409, 'EXCEED_TOPS', 'Hay un problema|Esta transferencia supera tu tope.');

  const purse = purseOf(from, fromPocket);
  if (!canPay(from, purse, 35, amount)) throw NOT_ENOUGH();
  move(amount, { from: purse, to: purseOf(to, toPocket) });
  const fee = feeOf(35, amount);
  if (fee) move(fee, { from });
  const sequence = record(world, from, {
    operation: 35,
    sign: '-',
    amount,
    costs: costsOf(35, amount),
    subject,
    title: 'Transferencia a usuario Tavlo',
    party: nameOf(to),
    phone: to.phone,
    vault: fromPocket ?? undefined,
  });
  return record(world, to, {
    operation: 11,
    sign: '+',
    amount,
    subject,
    sequence,
    title: 'Transferencia de usuario Tavlo',
    party: nameOf(from),
    phone: from.phone,
    vault: toPocket,
  });
}
