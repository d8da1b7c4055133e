import { sendCode, spendCode } from '../../codes.ts';
import { totalOf } from '../../ledger.ts';
import { type Call, checkPin, join, refuse, signedIn } from '../../operations.ts';
import { checkFreeEmail, need, PHONE } from '../../personal-data.ts';
import { customerByPhone } from '../../world.ts';
import { countryOf } from '../registration/catalogues.ts';
import { addressOperations } from './addresses.ts';
import { capOperations } from './caps.ts';
import { placeOperations } from './places.ts';
import { upgradeOperations } from './upgrade.ts';

interface NewPhone {
  verification_id: string;
  verification_number: string;
  country_id: number;
  imei: string;
}

const profileOperations = signedIn({
  'GET settings/getUser': (me) => ({
    full_name: `${me.names} ${me.lastNames}`,
    document_type: me.document.type,
    document_number: me.document.number,
    // Unlike the phone number it never changes.
    account_number: `500${me.document.number.slice(-8)}`,
    gender_id: me.gender,
    phone_number: me.phone,
    code_country: countryOf(me.phone).code,
    id_country: Number(countryOf(me.phone).list_id),
    email: me.email,
    email_status: me.emailConfirmed,
  }),
  'GET users/get_document': ({ document }) => ({
    document_type: document.type,
    document_number: document.number,
  }),

  'POST settings/editGender': (me, { body }: Call<{ gender: number }>) => {
    need(body, 'gender');
    me.gender = Number(body.gender);
    return { status: true };
  },

  'POST settings/editEmail': (me, { body }: Call<{ email: string }>, world) => {
    need(body, 'email');
    checkFreeEmail(body.email, world, me);
    Object.assign(me, { email: body.email, emailConfirmed: false });
    return { status: true };
  },
  'GET signup/sendConfirmationEmail': () => ({ status: true }),

  'POST settings/changePhoneNumber': (_me, { body }: Call<{ new_phone_number: string }>, world) => {
    if (!PHONE.test(body.new_phone_number))
      throw refuse(409, 'INVALID', 'Número inválido|Escribe tu nuevo número de celular.');
    if (customerByPhone(body.new_phone_number, world))
      throw refuse(400, 'CONFLICT', 'Número en uso|Este número ya tiene una cuenta.');
    return sendCode(world, body.new_phone_number, 'new number');
  },
  'POST settings/editPhoneNumber': (me, { body }: Call<NewPhone>, world) => {
    const phone = world.codes.find(({ id }) => id === body.verification_id)?.phone ?? '';
    try {
      spendCode(world, phone, 'new number', body.verification_id, body.verification_number);
    } catch {
      throw refuse(409, 'CONFLICT', 'WRONG_OTP');
    }
    if (body.country_id !== Number(countryOf(phone).list_id))
      throw refuse(409, 'CONFLICT', 'País equivocado|Este número es de otro país.');
    Object.assign(me, { phone, biometrics: {} });
    return true;
  },

  'POST settings/editPin': (me, { body }: Call<{ pin: string; new_pin: string }>) => {
    checkPin(me, body.pin);
    need(body, 'new_pin');
    me.pin = body.new_pin;
    return { status: true };
  },
  'POST settings/lockAccount': (me, { body }: Call<{ pin: string }>) => {
    checkPin(me, body.pin);
    // Only customer service opens it again.
    me.lockedUntil = Infinity;
    return { status: true };
  },
  'POST settings/cancelAccount': (me, { body }: Call<{ pin: string }>, world) => {
    checkPin(me, body.pin);
    // Nobody can send less than a peso away.
    if (totalOf(me) >= 1)
      throw refuse(409, 'CONFLICT', 'No pudimos cancelar tu cuenta|Tu saldo debe estar en 0.');
    world.customers.splice(world.customers.indexOf(me), 1);
    world.requests = world.requests.filter(({ from, to }) => from !== me.id && to !== me.id);
    return { status: true };
  },
});

export const accountOperations = join(
  addressOperations,
  capOperations,
  placeOperations,
  profileOperations,
  upgradeOperations,
);
