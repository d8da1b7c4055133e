/*
 * Manages the one code with which a customer can withdraw cash at a correspondent. The code lies
 * on the customer as withdrawalCode and lives for half an hour; an expired one is not removed, but
 * liveCode reads it as absent, and all other steps go through that. POST makes a code if none is
 * live and the quote holds, PUT replaces a live one, DELETE drops it, and payOut uses it up.
 */
import { randomInt } from 'node:crypto';
import { Operation } from '../../../src/app/core/backend/money/operation.ts';
import { book, canPay, checkQuote, purseOf, quote } from '../../ledger.ts';
import { type Call, type Operations, refuse, signedIn } from '../../operations.ts';
import type { Customer, World } from '../../world.ts';
import type { WithdrawalCode } from './state.ts';

const HALF_AN_HOUR = 30 * 60_000;
const WITHDRAWAL = Operation.WITHDRAWAL_CNP;

type Metadata = Pick<WithdrawalCode, 'amount' | 'pocket_id'>;

/** The customer's code, as long as it lives. */
export const liveCode = ({ withdrawalCode }: Customer, { now }: World) =>
  withdrawalCode && withdrawalCode.until > now() ? withdrawalCode : undefined;

function tell(me: Customer, world: World) {
  const live = liveCode(me, world);
  if (!live) return null;
  const { code, until, ...metadata } = live;
  // Rounded down: 90,500 milliseconds left are told as 90 seconds, and during its last second a
  // code that still works shows 0.
  return { code, seconds: Math.floor((until - world.now()) / 1000), metadata };
}

function begin(me: Customer, { amount, pocket_id }: Metadata, world: World) {
  // Written as a negation so that a missing amount is refused too, since any comparison with
  // undefined is false. Exactly 20,000 passes.
  if (!(amount >= 20_000)) throw refuse(409, 'INVALID_AMOUNT', 'Hay un problema|El valor no es válido.');
  if (!canPay(me, purseOf(me, pocket_id), WITHDRAWAL, amount))
    throw refuse(409, 'NOT_ENOUGH_FOUNDS', 'Hay un problema|Tu saldo no es suficiente.');
  // The upper bound is exclusive, so this gives 100000 to 999999, always six digits. Both checks
  // come before the new code is stored, so a refused PUT leaves the old one in force.
  const code = String(randomInt(100_000, 1_000_000));
  me.withdrawalCode = { code, until: world.now() + HALF_AN_HOUR, amount, pocket_id };
  return tell(me, world);
}

/** What happens at the correspondent once the cashier has typed the code. */
export function payOut(me: Customer, world: World): void {
  const live = liveCode(me, world);
  if (!live) return;
  // Cleared before the booking, so one code pays out once at most; if quote or book throws, it is
  // gone all the same.
  me.withdrawalCode = undefined;
  // The costs were told when the code was made.
  quote(me, purseOf(me, live.pocket_id), WITHDRAWAL, live.amount);
  book(world, me, {
    operation: WITHDRAWAL,
    sign: '-',
    amount: live.amount,
    title: 'Retiro corresponsal',
    party: 'Efecty',
    vault: live.pocket_id,
  });
}

export const withdrawalCodes: Operations = signedIn({
  'GET otp/otpManage/TRANSACTIONAL': (me, _call, world) => tell(me, world),
  'POST otp/otpManage': (me, { body }: Call<{ metadata: Metadata }>, world) => {
    if (liveCode(me, world))
      throw refuse(409, 'OTP_EXISTS', 'Ya tienes un código|Úsalo o cancélalo antes de pedir otro.');
    const { amount, pocket_id } = body.metadata;
    checkQuote(me, purseOf(me, pocket_id), WITHDRAWAL, amount);
    return begin(me, body.metadata, world);
  },
  'PUT otp/otpManage': (me, { body }: Call<{ metadata: Metadata }>, world) => {
    if (!liveCode(me, world)) throw refuse(409, 'NOT_FOUND', 'Hay un problema|Este código ya no es válido.');
    return begin(me, body.metadata, world);
  },
  'DELETE otp/otpManage/TRANSACTIONAL': (me) => {
    me.withdrawalCode = undefined;
    return { status: true };
  },
});
