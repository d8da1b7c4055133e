import { randomUUID } from 'node:crypto';
import { type Call, join, refuse, registered, signedIn } from '../../operations.ts';
import { need, PHONE } from '../../personal-data.ts';
import { MINUTE } from '../../time.ts';
import type { Customer, World } from '../../world.ts';
import { recoveryOperations } from './recovery.ts';

const LOCK = 15 * MINUTE;

interface SignIn {
  phonenumber: string;
  imei: string;
  pin?: string;
  token_biometric?: string;
}

export function openSession(customer: Customer, world: World): string {
  const token = `session-${randomUUID()}`;
  world.sessions[token] = customer.id;
  customer.connections = [...customer.connections, world.now()].slice(-2);
  return token;
}

/** The customer of a number, when this phone is theirs. */
function registeredHere(number: string, imei: string, world: World): Customer {
  const customer = registered(number, world);
  if (customer.lockedUntil === Infinity)
    throw refuse(404, 'NOT_FOUND', 'Cuenta bloqueada|Escribe a servicio al cliente.');
  if (customer.imei !== imei)
    throw refuse(401, 'UNAUTHORIZED', 'Nuevo dispositivo|Verifica este dispositivo.');
  return customer;
}

/** A new secret for signing in by finger: only the phone of the account gets one. */
function enrol(me: Customer, imei: string): string {
  if (imei !== me.imei) throw refuse(409, 'CONFLICT', 'Hay un problema|Tu cuenta es de otro dispositivo.');
  return (me.biometrics[imei] = randomUUID());
}

export const signInOperations = join(
  {
    'POST apps/checkVersion': ({ body }: Call<{ description: string }>, { retiredVersions }) => ({
      updated: !retiredVersions.includes(body.description),
    }),

    'POST login/verifyDirectLogin': ({ body }: Call<{ phone_number: string; imei: string }>, world) => {
      if (!PHONE.test(body.phone_number))
        throw refuse(400, 'INVALID', 'Número inválido|Este no es un número de celular.');
      const { lockedUntil } = registeredHere(body.phone_number, body.imei, world);
      if (lockedUntil > world.now()) throw refuse(409, 'CONFLICT', 'Cuenta bloqueada|Intenta más tarde.');
      return { status: true };
    },

    'POST login/passwordlockexpiration': ({ body }: Call<{ phone_number: string }>, world) => {
      const left = registered(body.phone_number, world).lockedUntil - world.now();
      const minutes = Math.max(0, Math.ceil(left / MINUTE));
      return { hours_left: Math.floor(minutes / 60), minutes_left: minutes % 60 };
    },

    'POST signup/login/v3': ({ body }: Call<SignIn>, world) => {
      const customer = registeredHere(body.phonenumber, body.imei, world);
      if (customer.lockedUntil > world.now()) return { result_response: 'ALREADY_LOCKED', attempts: 3 };

      const secret = customer.biometrics[body.imei];
      if (body.pin === customer.pin || (secret && body.token_biometric === secret)) {
        customer.wrongPins = 0;
        return { result_response: openSession(customer, world), attempts: 0 };
      }
      if (body.pin === undefined) throw refuse(401, 'UNAUTHORIZED', 'Huella|Ingresa con tu PIN.');

      const attempts = ++customer.wrongPins;
      if (attempts < 3) return { result_response: 'UNAUTHORIZED_USER', attempts };
      Object.assign(customer, { wrongPins: 0, lockedUntil: world.now() + LOCK });
      return { result_response: 'BLOCKED_USER' };
    },

    'POST signup/consultBiometrics': ({ body }: Call<{ phonenumber: string; imei: string }>, world) =>
      !!registered(body.phonenumber, world).biometrics[body.imei],
  },
  signedIn({
    'POST apps/saveUserVersion': () => ({ status: true }),
    'POST signup/registerBiometrics': (me, { body }: Call<{ imei: string }>) => ({
      token: enrol(me, body.imei),
    }),
    'POST settings/biometrics': (me, { body }: Call<{ is_active: boolean; imei: string }>) => {
      const token = body.is_active ? enrol(me, body.imei) : (me.biometrics[body.imei] = '');
      return { token, is_active: body.is_active };
    },
    'GET signup/refreshtoken': () => ({ status: true }),
    'GET signup/getlastconnection': ({ connections }, _call, world) => ({
      user_last_connection: new Date(connections[0] ?? world.now()).toISOString(),
    }),
    'POST signup/savelocation': (_me, { body }: Call<object>) => {
      need(body, 'latitude', 'longitude');
      return { status: true };
    },
    'GET logout': (_me, { token = '' }, { sessions }) => {
      delete sessions[token];
      return { status: true };
    },
  }),
  recoveryOperations,
);
