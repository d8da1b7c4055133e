/*
 * Serves balances, cost quotes, transfers, requests for money and the history of movements. A
 * transfer checks the PIN, finds the one recipient and leaves the movement of money to the ledger.
 * A money request is stored as open in the world and ends as paid or cancelled; paying it runs the
 * same ledger transfer towards the person who asked. Both ways of paying remember the sequence
 * they got, so a repeated call returns it and does not pay twice.
 */
import { randomUUID } from 'node:crypto';
import { canPay, costsOf, purseOf, totalOf, transfer } from '../ledger.ts';
import { type Call, type Operations, pageOf, type Paging, refuse, signedIn } from '../operations.ts';
import { receiptOf } from '../receipts.ts';
import { type Customer, type MoneyRequest, nextNumber, type World } from '../world.ts';

interface Quote {
  amount: number;
  operation_id: number;
  pocket_id?: number;
}

interface Send {
  amount: string;
  pin: string;
  recipients: string[];
  subject: string;
  pocket_id: number | null;
  transfer_id: string;
}

/**
 * A filter of null or 0 asks for all movements; another value is the id of a vault.
 */
interface History extends Paging {
  filter: number | string | null;
}

/** Refuses a wrong PIN with a status that keeps the session on the path that asks. */
export function checkPin({ pin }: Customer, typed: string, status = 401): void {
  if (typed !== pin) throw refuse(status, 'UNAUTHORIZED', 'PIN incorrecto|El PIN ingresado no es válido.');
}

/**
 * Accepts exactly one recipient. An empty list finds nobody, and an unknown id or a second entry
 * is refused with the same answer.
 */
function recipient(ids: string[], { customers }: World): Customer {
  const customer = customers.find(({ id }) => id === ids[0]);
  if (!customer || ids.length > 1)
    throw refuse(409, 'NOT_ACCEPTABLE', 'Hay un problema|Esta cuenta está cancelada o bloqueada.');
  return customer;
}

/** A request that the customer sent or received. */
function requestOf(me: Customer, id: string, { requests }: World): MoneyRequest {
  // The customer must be one of the two parties, so a stranger's request is refused in the same
  // way as an unknown or cancelled one.
  const request = requests.find((one) => one.id === id && [one.from, one.to].includes(me.id));
  if (!request || request.state === 'cancelled')
    throw refuse(409, 'TRANSACTION_DOES_NOT_EXIST', 'Hay un problema|La transacción fue cancelada.');
  return request;
}

function historyPage(me: Customer, { body }: Call<History>) {
  const { filter } = body;
  // Filtered before paging, so count covers all matching movements and not just the page.
  const movements = me.movements.filter(({ vault }) => !filter || vault === Number(filter));
  return {
    count: movements.length,
    historic_items: pageOf(movements, body).map((one) => receiptOf(me, one)),
  };
}

export const moneyOperations: Operations = signedIn({
  'GET money/balance': (me) => ({ account_id: me.id, available_balance: totalOf(me) }),
  'GET pockets/money/availablebalance': ({ balance }) => ({ available_balance: balance }),
  'GET pockets/money/GetPocketsUsersBalances': ({ balance, vaults }) => [
    {
      pocket_id: '',
      vault_name: 'Saldo disponible',
      balance,
      logo: '/assets/images/tavlo-icon-quib.png',
    },
    ...vaults.map(({ id, name, balance, logo }) => ({ pocket_id: id, vault_name: name, balance, logo })),
  ],

  'POST cash/get_costs': (me, { body }: Call<Quote>) => {
    const { amount, operation_id, pocket_id } = body;
    const costs = costsOf(operation_id, amount);
    const lacks_of_cash = !canPay(me, purseOf(me, pocket_id), operation_id, amount);
    // True at most once for a customer: it needs a tax above 0, enough money and knowsTax still
    // unset, and the next line then sets knowsTax. A quote that the purse can't pay leaves the
    // flag alone, so the notice comes with a later one.
    const gmf_first_time = costs.gmf > 0 && !me.knowsTax && !lacks_of_cash;
    me.knowsTax ||= gmf_first_time;
    return { costs: { amount, ...costs, gmf_first_time }, lacks_of_cash };
  },

  'POST money/send': (me, { body }: Call<Send>, world) => {
    checkPin(me, body.pin);
    const amount = Number(body.amount);
    const to = recipient(body.recipients, world);
    // Sums up who pays whom and how much, to recognise a repeated transfer_id. The same id with
    // the same order returns the earlier sequence; if the amount differs, say 6000 instead of
    // 5000, it is refused. Subject and pocket are not compared.
    const order = `${me.id} ${to.id} ${amount}`;
    const paid = world.transfers[body.transfer_id];
    if (paid && paid.order !== order)
      throw refuse(409, 'CONFLICT', 'Hay un problema|Esta transferencia ya se hizo con otros datos.');
    if (paid) return { sequence: paid.sequence };

    const sequence = transfer(world, me, to, {
      amount,
      subject: body.subject,
      fromPocket: body.pocket_id,
    });
    // Stored only after the transfer has returned, so an attempt that threw can be repeated with
    // the same transfer_id.
    world.transfers[body.transfer_id] = { order, sequence };
    return { sequence };
  },

  'POST money/request': (
    me,
    { body }: Call<Pick<Send, 'amount' | 'recipients' | 'subject' | 'pocket_id'>>,
    world,
  ) => {
    const to = recipient(body.recipients, world);
    if (to === me) throw refuse(409, 'NOT_ACCEPTABLE', 'Hay un problema|Es tu propia cuenta.');
    const id = randomUUID();
    // No money moves yet and no PIN is asked. The vault is where the money goes once the request
    // is paid.
    world.requests.push({
      id,
      inboxId: nextNumber(world),
      date: world.now(),
      from: me.id,
      to: to.id,
      amount: Number(body.amount),
      subject: body.subject,
      vault: body.pocket_id ?? undefined,
      state: 'open',
    });
    return { request_id: id };
  },

  /** Pays a request; one that is paid already is not paid again. */
  'PUT money/request': (me, { body }: Call<{ pin: string; request_id: string }>, world) => {
    checkPin(me, body.pin);
    const request = requestOf(me, body.request_id, world);
    // Only the one who was asked may pay; the one who asked is a party too and would otherwise get
    // through requestOf.
    if (request.to !== me.id) throw refuse(409, 'NOT_ACCEPTABLE', 'Hay un problema|Es tu propia solicitud.');
    // The right side runs only while sequence is unset, so a second call skips the transfer and
    // returns the stored number. If the transfer throws, sequence and state stay as they were and
    // the request can still be paid.
    request.sequence ??= transfer(world, me, recipient([request.from], world), {
      amount: request.amount,
      subject: request.subject,
      toPocket: request.vault,
    });
    request.state = 'paid';
    return { sequence: request.sequence };
  },

  /** Who asked takes the request back without a PIN; who was asked needs it. */
  'POST money/cancelrequest': (me, { body }: Call<{ pin?: string; request_id: string }>, world) => {
    // The request comes first because it decides whether a PIN is needed.
    const request = requestOf(me, body.request_id, world);
    if (request.to === me.id) checkPin(me, body.pin ?? '');
    if (request.state === 'paid')
      throw refuse(409, 'CONFLICT', 'Hay un problema|La solicitud ya fue pagada.');
    // This is final: from now on requestOf refuses the request, for paying and for cancelling
    // again.
    request.state = 'cancelled';
    return { status: true };
  },

  'POST home/historial': historyPage,
  'POST money/userhistoric_v3': historyPage,
  'POST money/userhistoric/details_v1': (me, { body }: Call<{ transaction_id: string }>) => {
    // Searches only the customer's own movements, so an id from another account gives a 404.
    const movement = me.movements.find(({ id }) => id === body.transaction_id);
    if (!movement) throw refuse(404, 'NOT_FOUND', 'Hay un problema|Este movimiento no existe.');
    return receiptOf(me, movement);
  },
});
