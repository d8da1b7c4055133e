import { sendCode, spendCode } from '../../codes.ts';
import { type Call, type Operations, registered } from '../../operations.ts';
import { need } from '../../personal-data.ts';

interface NewDevice {
  phone_number: string;
  imei: string;
  verification_id: string;
  verification_number: string;
}

interface NewPin {
  phone_number: string;
  new_pin: string;
  verification_number_id: string;
  verification_number: string;
}

/** An account moves to another phone, or gets another PIN, with a code sent by e-mail. */
export const recoveryOperations: Operations = {
  'POST login/sendEmailVerificationNumberImei': ({ body }: Call<{ phone_number: string }>, world) =>
    sendCode(world, registered(body.phone_number, world).phone, 'new device'),

  'POST signup/emailMask': ({ body }: Call<{ phonenumber: string }>, world) =>
    registered(body.phonenumber, world).email.replace(/(?<=^..).*(?=@)/, '****'),

  'POST login/updateImei': ({ body }: Call<NewDevice>, world) => {
    const customer = registered(body.phone_number, world);
    spendCode(world, customer.phone, 'new device', body.verification_id, body.verification_number);
    customer.imei = body.imei;
    return { status: true };
  },

  'POST settings/sendVerificationNumberForgottenPin': ({ body }: Call<{ phone_number: string }>, world) =>
    sendCode(world, registered(body.phone_number, world).phone, 'forgotten PIN'),

  'POST settings/forgottenPinChange': ({ body }: Call<NewPin>, world) => {
    const customer = registered(body.phone_number, world);
    need(body, 'new_pin');
    spendCode(world, customer.phone, 'forgotten PIN', body.verification_number_id, body.verification_number);
    customer.pin = body.new_pin;
    return { status: true };
  },
};
