import { seal } from './envelope.ts';
import { type Customer, customerByPhone, type World } from './world.ts';

/** One request of the application, in clear. */
export interface Call<Body = unknown> {
  path: string;
  /** The session token, when the call carried one. */
  token?: string;
  body: Body;
}

/**
 * "METHOD path" and what it answers; a refusal is thrown. An operation says what it reads:
 * `'POST login/x': ({ body }: Call<{ phone: string }>, world) => …`.
 */
export type Operations = Record<string, (call: Call<never>, world: World) => unknown>;

/** One table of several; an operation stands in one of them only. */
export function join(...tables: Operations[]): Operations {
  const entries = tables.flatMap(Object.entries);
  const names = entries.map(([name]) => name);
  const twice = names.find((name, index) => names.indexOf(name) < index);
  if (twice) throw new Error(`Two operations of the sandbox are called "${twice}"`);
  return Object.fromEntries(entries);
}

/** A success; operations just return the value. */
export const answer = (value: unknown) => Response.json(seal(value));

/** `throw refuse(409, 'FUNDS', 'Saldo|No alcanza')`: refusals travel in clear. */
export const refuse = (status: number, code: string, message: string) =>
  Response.json({ code, message }, { status });

/** Operations of signed-in customers, who are handed in; a call without a session is refused. */
export const signedIn = (
  operations: Record<string, (me: Customer, call: Call<never>, world: World) => unknown>,
): Operations =>
  Object.fromEntries(
    Object.entries(operations).map(([name, operation]) => [
      name,
      (call: Call<never>, world: World) => operation(customerOf(call, world), call, world),
    ]),
  );

function customerOf({ token }: Call, world: World): Customer {
  const customer = world.customers.find(({ id }) => id === world.sessions[token ?? '']);
  if (!customer) throw refuse(401, 'UNAUTHORIZED', 'Sesión|Tu sesión ha terminado');
  return customer;
}

export interface Paging {
  /** From 1, the first when absent. */
  page_number?: number;
  items_per_page: number;
}

/** The part of a list that a call asks for. */
export function pageOf<Item>(items: Item[], { page_number = 1, items_per_page }: Paging): Item[] {
  if (!(page_number > 0 && items_per_page > 0))
    throw refuse(409, 'INVALID_PAGE', 'Hay un problema|Esta página no existe.');
  return items.slice((page_number - 1) * items_per_page, page_number * items_per_page);
}

/** The one that a call names. */
export function known<Item>(items: Item[], isIt: (item: Item) => boolean): Item {
  const item = items.find(isIt);
  if (item === undefined) throw refuse(409, 'NOT_FOUND', 'Hay un problema|Esto ya no existe.');
  return item;
}

/** Refuses a call that names another account than that of the session. */
export function checkAccount({ id }: Customer, named: string): void {
  if (named !== id) throw refuse(409, 'NOT_ACCEPTABLE', 'Hay un problema|Esta cuenta no es tuya.');
}

/** The customer of a phone number that somebody typed. */
export function registered(phone: string, world: World): Customer {
  const customer = customerByPhone(phone, world);
  if (!customer) throw refuse(404, 'NOT_FOUND', 'Número no registrado|Este número no tiene cuenta.');
  return customer;
}

/** Refuses a wrong PIN with a status that keeps the session on the path that asks. */
export function checkPin({ pin }: Customer, typed: string, status = 401): void {
  if (typed !== pin) throw refuse(status, 'UNAUTHORIZED', 'PIN incorrecto|El PIN ingresado no es válido.');
}
