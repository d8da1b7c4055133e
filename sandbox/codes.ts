import { randomUUID } from 'node:crypto';
import { refuse } from './operations.ts';
import { MINUTE } from './time.ts';
import type { World } from './world.ts';

/** What a code proves. */
export type Purpose = 'registration' | 'new device' | 'new number' | 'forgotten PIN' | 'bank account' | 'key';

/** A code that went out by SMS or e-mail. */
export interface SentCode {
  id: string;
  phone: string;
  purpose: string;
  code: string;
  date: number;
  verified: boolean;
}

/** Sends a code by SMS or e-mail. It is always the same; the id tells one from the next. */
export function sendCode(
  world: World,
  phone: string,
  purpose: Purpose,
  code = '1234',
): { verification_id: string } {
  const inVain = world.codes.filter(
    (one) =>
      one.phone === phone && one.purpose === purpose && one.date > world.now() - 60 * MINUTE && !one.verified,
  );
  if (inVain.length >= 3)
    throw refuse(406, 'NOT_ACCEPTABLE', 'Demasiados intentos|Espera una hora e intenta nuevamente.');
  const id = randomUUID();
  world.codes.push({ id, phone, purpose, code, date: world.now(), verified: false });
  return { verification_id: id };
}

/** Only the latest code works, for ten minutes. */
export function verifyCode(world: World, phone: string, purpose: Purpose, id: string, code: string): void {
  const latest = world.codes.findLast((one) => one.phone === phone && one.purpose === purpose);
  if (latest?.id !== id || latest.code !== code || latest.date < world.now() - 10 * MINUTE)
    throw refuse(409, 'INVALID_CODE', 'Código errado|El código no coincide o ya venció.');
  latest.verified = true;
}

/** For what a verified code allows. It serves only once, and no longer counts among the tries. */
export function useCode(world: World, phone: string, purpose: Purpose): void {
  const latest = world.codes.findLast((one) => one.phone === phone && one.purpose === purpose);
  if (!latest?.verified) throw refuse(409, 'INVALID_CODE', 'Código errado|Pide un código nuevo.');
  Object.assign(latest, { verified: false, date: 0 });
}

/** For what is done in the same call that brings the code. */
export function spendCode(world: World, phone: string, purpose: Purpose, id: string, code: string): void {
  verifyCode(world, phone, purpose, id, code);
  useCode(world, phone, purpose);
}
