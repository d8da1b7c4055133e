/*
 * Lets a customer look up and then pay what a point of sale has asked for under a five-digit code.
 * The requests lie in world.pointRequests, shared by all customers; find shows one with its costs,
 * and pay checks the PIN, books the money and writes the sequence onto the request. That sequence
 * marks it as used, after which both find and pay treat the code as invalid. Both are made once
 * for each kind, so a code works only through the operations of its own kind.
 */
import { Operation } from '../../../src/app/core/backend/money/operation.ts';
import { book, costsOf, type PocketId, quote } from '../../ledger.ts';
import { type Call, checkAccount, checkPin, type Operations, refuse, signedIn } from '../../operations.ts';
import type { Customer, World } from '../../world.ts';
import type { PointRequest } from './state.ts';

/** The id, the operation and its title for each kind of request. */
const KINDS = {
  withdrawal: {
    id: 'withdrawal_request_id',
    operation: Operation.WITHDRAWAL_CNP,
    title: 'Retiro corresponsal',
  },
  merchant: {
    id: 'withdrawal_pay_request_id',
    operation: Operation.PAY_WITHDRAWAL_CNP,
    title: 'Retiro y pago en efectivo corresponsal',
  },
  payment: { id: 'payment_request_id', operation: Operation.P2P_APP, title: 'Transferencia a usuario Tavlo' },
} as const;

interface Question {
  user_id?: string;
  withdrawal_number?: string;
  payment_number?: string;
}

interface Payment {
  pin: string;
  request_id: string;
  request_number: string;
  pocket_id?: PocketId;
}

/**
 * Made from the code alone, so that pay can check the id that find gave out without storing it.
 */
const idOf = (code: string) => `solicitud-${code}`;

/** Nothing for a code that no point waits for. */
const find =
  (kind: PointRequest['kind']) =>
  (me: Customer, { body }: Call<Question>, world: World) => {
    checkAccount(me, body.user_id ?? me.id);
    const code = body.withdrawal_number ?? body.payment_number ?? '';
    const request = world.pointRequests[code];
    // An unknown code gives no request, so its kind is undefined and ends here too.
    if (request?.kind !== kind || request.sequence) return null;
    const { id, operation } = KINDS[kind];
    const { commission, iva, gmf } = costsOf(operation, request.amount);
    // The PIN follows at once.
    if (kind === 'payment') quote(me, me, operation, request.amount);
    // The name of the id field depends on the kind, and a merchant's request carries its amount a
    // second time as "ammount".
    return {
      [id]: idOf(code),
      operation_id: operation,
      correspondent_id: 2,
      amount: request.amount,
      ...(kind === 'merchant' && { ammount: request.amount }),
      applicant_name: request.point,
      creation_date: new Date(world.now()).toISOString(),
      costs: { amount: request.amount, commission, iva, iva_commission: iva, iva_gmf: gmf },
    };
  };

/** A code of five digits, as a point of sale would tell it to the customer. */
export function askAtPoint({ pointRequests }: World, request: PointRequest): string {
  // Counts on from the number of requests: with the three that exist at the start, the first code
  // is 40007 and the next 40008. Paid requests must therefore stay in the table; removing one
  // would make a later code overwrite an existing request.
  const code = String(40_004 + Object.keys(pointRequests).length);
  pointRequests[code] = request;
  return code;
}

const pay =
  (kind: PointRequest['kind']) =>
  (me: Customer, { body }: Call<Payment>, world: World) => {
    checkPin(me, body.pin);
    const { request_number, request_id } = body;
    const request = world.pointRequests[request_number];
    if (request?.kind !== kind || request.sequence || request_id !== idOf(request_number))
      throw refuse(409, 'NOT_FOUND', 'Hay un problema|Este código ya no es válido.');
    const { operation, title } = KINDS[kind];
    // The sequence is set only once book has returned. If book throws, the request stays open and
    // can be paid again.
    request.sequence = book(world, me, {
      operation,
      sign: '-',
      amount: request.amount,
      title,
      party: request.point,
      vault: body.pocket_id,
    });
    return { sequence: request.sequence };
  };

export const pointCodes: Operations = signedIn({
  'POST money/getwithdrawalbyid': find('withdrawal'),
  'POST money/getwithdrawalpaybyid': find('merchant'),
  'POST money/getpayrequestbypaymentnumber': find('payment'),
  'POST money/payrequestwithdrawal': pay('withdrawal'),
  'POST money/payrequestwithdrawalpay': pay('merchant'),
  'POST money/payrequestpay': pay('payment'),
});
