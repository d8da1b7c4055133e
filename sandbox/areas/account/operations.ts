import { type Call, checkPin, type Operations, signedIn } from '../../operations.ts';

export const accountOperations: Operations = signedIn({
  'GET settings/getUser': (me) => ({
    full_name: `${me.names} ${me.lastNames}`,
    document_type: me.document.type,
    document_number: me.document.number,
    account_number: me.phone.slice(2),
    gender_id: me.gender,
    phone_number: me.phone,
    code_country: 'CO',
    id_country: 45,
    email: me.email,
    email_status: me.emailConfirmed,
  }),
  'GET users/get_document': ({ document }) => ({
    document_type: document.type,
    document_number: document.number,
  }),
  'GET ordinaryRegister/typeAccounts': ({ ordinary }) => ({ type_account_ordinary: ordinary }),
  'GET ordinaryRegister/getRegisterStatus': ({ ordinary }) => ({
    pending: false,
    ordinarysignupstatus_id: ordinary ? 1 : 0,
  }),
  'POST settings/editPin': (me, { body }: Call<{ pin: string; new_pin: string }>) => {
    checkPin(me, body.pin);
    me.pin = body.new_pin;
    return { status: true };
  },
});
