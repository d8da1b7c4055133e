import { randomUUID } from 'node:crypto';
import { transfer } from '../../ledger.ts';
import { type Call, checkPin, type Operations, refuse, signedIn } from '../../operations.ts';
import { type Customer, nextNumber, type World } from '../../world.ts';
import type { MoneyRequest } from './state.ts';

interface Send {
  amount: string;
  pin: string;
  recipients: string[];
  subject: string;
  pocket_id: number | null;
  transfer_id: string;
}

function recipient(ids: string[], { customers }: World): Customer {
  const customer = customers.find(({ id }) => id === ids[0]);
  if (!customer || ids.length > 1)
    throw refuse(409, 'NOT_ACCEPTABLE', 'Hay un problema|Esta cuenta está cancelada o bloqueada.');
  return customer;
}

/** A request that the customer sent or received. */
function requestOf(me: Customer, id: string, { requests }: World): MoneyRequest {
  const request = requests.find((one) => one.id === id && [one.from, one.to].includes(me.id));
  if (!request || request.state === 'cancelled')
    throw refuse(409, 'TRANSACTION_DOES_NOT_EXIST', 'Hay un problema|La transacción fue cancelada.');
  return request;
}

export const transferOperations: Operations = signedIn({
  'POST money/send': (me, { body }: Call<Send>, world) => {
    checkPin(me, body.pin);
    const amount = Number(body.amount);
    const to = recipient(body.recipients, world);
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
    if (request.to !== me.id) throw refuse(409, 'NOT_ACCEPTABLE', 'Hay un problema|Es tu propia solicitud.');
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
    const request = requestOf(me, body.request_id, world);
    if (request.to === me.id) checkPin(me, body.pin ?? '');
    if (request.state === 'paid')
      throw refuse(409, 'CONFLICT', 'Hay un problema|La solicitud ya fue pagada.');
    request.state = 'cancelled';
    return { status: true };
  },
});
