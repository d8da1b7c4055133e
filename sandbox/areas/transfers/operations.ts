import { randomUUID } from 'node:crypto';
import { type PocketId, transfer, vaultIdOf } from '../../ledger.ts';
import { type Call, checkPin, type Operations, refuse, signedIn } from '../../operations.ts';
import { type Customer, nextNumber, type World } from '../../world.ts';
import type { MoneyRequest } from './state.ts';

interface Ask {
  amount: string;
  recipients: string[];
  subject: string;
  pocket_id: PocketId;
}

interface Send extends Ask {
  pin: string;
  transfer_id: string;
}

function customerOf(ids: string[], { customers }: World): Customer {
  const customer = customers.find(({ id }) => id === ids[0]);
  if (!customer || ids.length > 1)
    throw refuse(409, 'NOT_ACCEPTABLE', 'Hay un problema|Esta cuenta está cancelada o bloqueada.');
  return customer;
}

/** Who is sent money, or asked for it, always learns what for. */
function recipient({ recipients, subject }: Ask, world: World): Customer {
  if (!subject.trim()) throw refuse(409, 'NO_SUBJECT', 'Hay un problema|El asunto es requerido.');
  return customerOf(recipients, world);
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
    const { subject, pocket_id, transfer_id } = body;
    const amount = Number(body.amount);
    const to = recipient(body, world);
    if (!transfer_id) throw refuse(409, 'NO_ID', 'Hay un problema|Esta transferencia no se puede reconocer.');
    const order = JSON.stringify([me.id, to.id, amount, subject, pocket_id]);
    const paid = world.transfers[transfer_id];
    if (paid && paid.order !== order)
      throw refuse(409, 'CONFLICT', 'Hay un problema|Esta transferencia ya se hizo con otros datos.');
    if (paid) return { sequence: paid.sequence };

    const sequence = transfer(world, me, to, { amount, subject, fromPocket: pocket_id });
    world.transfers[transfer_id] = { order, sequence };
    return { sequence };
  },

  'POST money/request': (me, { body }: Call<Ask>, world) => {
    const to = recipient(body, world);
    const amount = Number(body.amount);
    if (!(amount > 0)) throw refuse(409, 'INVALID_AMOUNT', 'Hay un problema|El valor no es válido.');
    if (to === me) throw refuse(409, 'NOT_ACCEPTABLE', 'Hay un problema|Es tu propia cuenta.');
    const id = randomUUID();
    world.requests.push({
      id,
      inboxId: nextNumber(world),
      date: world.now(),
      from: me.id,
      to: to.id,
      amount,
      subject: body.subject,
      vault: vaultIdOf(me, body.pocket_id),
      state: 'open',
    });
    return { request_id: id };
  },

  /** Pays a request; one that is paid already is not paid again. */
  'PUT money/request': (me, { body }: Call<{ pin: string; request_id: string }>, world) => {
    checkPin(me, body.pin);
    const request = requestOf(me, body.request_id, world);
    if (request.to !== me.id) throw refuse(409, 'NOT_ACCEPTABLE', 'Hay un problema|Es tu propia solicitud.');
    request.sequence ??= transfer(world, me, customerOf([request.from], world), {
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
