import { sendCode, verifyCode } from '../../codes.ts';
import { type Call, join, refuse } from '../../operations.ts';
import { checkFreeDocument, checkFreeEmail, need } from '../../personal-data.ts';
import { customerByPhone, newCustomer, nextNumber, type World } from '../../world.ts';
import { openSession } from '../sign-in/operations.ts';
import { catalogueOperations, countryOf } from './catalogues.ts';
import { identityOperations } from './identity.ts';
import { olderRegistrationOperations } from './older.ts';

interface Verification {
  phone_number: string;
  verification_id: string;
  verification_number: string;
}

interface SignUp {
  phone_number: string;
  names: string;
  last_names: string;
  document_id: string;
  document_number: string;
  gender_id: string;
  pin: string;
  email: string;
  imei: string;
  id_country: number;
  /** The guardian of a minor. */
  parent_info: { email: string; names: string; last_names: string } | null;
  query_id: string;
}

/** Names the person whose lists were asked for: an account is opened for nobody else. */
const queryOf = (document: string) => `consulta-${document}`;

/** Refuses whoever cannot have an account, and data that contradict each other. */
function checkSignUp(body: SignUp, world: World): void {
  need(body, 'names', 'last_names', 'document_id', 'document_number', 'document_expiration_date');
  need(body, 'birth_date', 'gender_id', 'pin', 'email');
  checkFreeDocument(body.document_number, world);
  checkFreeEmail(body.email, world);
  const isMinor = body.document_id === '2';
  if (isMinor) need(body.parent_info ?? {}, 'email', 'names', 'last_names');
  const country = Number(countryOf(body.phone_number).list_id);
  if (
    body.id_country !== country ||
    body.query_id !== queryOf(body.document_number) ||
    isMinor !== !!body.parent_info
  )
    throw refuse(409, 'CONFLICT', 'Hay un problema|Los datos del registro no concuerdan.');
}

function refuseKnownNumber(phone: string, world: World): void {
  if (customerByPhone(phone, world))
    throw refuse(409, 'INVALID_FIELD', 'Número inválido|Este número ya está asociado a una cuenta Tavlo.');
}

const personOf = (document: string, { identitySessions }: World) =>
  identitySessions.findLast(({ person }) => person?.['document_number'] === document)?.person;

export const registrationOperations = join(
  catalogueOperations,
  identityOperations,
  olderRegistrationOperations,
  {
    'POST signup/signuplog': (_call, world) => ({ log_signup_id: String(nextNumber(world)) }),

    'POST signup/sendSmsVerificationNumber': ({ body }: Call<{ phone_number: string }>, world) => {
      need(body, 'phone_number');
      refuseKnownNumber(body.phone_number, world);
      return sendCode(world, body.phone_number, 'registration');
    },

    'POST signup/verifyNumber': ({ body }: Call<Verification>, world) => {
      verifyCode(world, body.phone_number, 'registration', body.verification_id, body.verification_number);
      return true;
    },

    'POST check/checkBurstLocks': ({ body }: Call<{ imei: string }>, { bannedDevices }) => ({
      ban: bannedDevices.includes(body.imei),
    }),

    'POST check/email': ({ body }: Call<{ email: string }>, { customers }) => {
      need(body, 'email');
      return { result: customers.some(({ email }) => email === body.email) ? 'USED' : 'OK' };
    },

    'POST check/rLevel': ({ body }: Call<object>) => {
      need(body, 'email', 'phonenumber');
      return { level: 'LOW' };
    },

    'POST check/document': (
      { body }: Call<{ document: string; document_expedition_date: string }>,
      world,
    ) => {
      need(body, 'document', 'document_type_id', 'document_expedition_date');
      checkFreeDocument(body.document, world);
      const person = personOf(body.document, world);
      return {
        names: person?.['first_name'] ?? 'VALENTINA',
        lastnames: person?.['last_name'] ?? 'RUIZ MORA',
        expedition_date: body.document_expedition_date,
        pep: world.exposedPersons.includes(body.document),
        rlevel: 1,
      };
    },

    'POST signup/savelistquery': ({ body }: Call<{ document_number: string }>) => {
      need(body, 'names', 'last_names', 'document_number');
      return { query_id: queryOf(body.document_number) };
    },

    'POST signup/v4': ({ body }: Call<SignUp>, world) => {
      refuseKnownNumber(body.phone_number, world);
      if (
        !world.codes.some(
          ({ phone, purpose, verified }) =>
            verified && purpose === 'registration' && phone === body.phone_number,
        )
      )
        throw refuse(409, 'CONFLICT', 'Número sin verificar|Verifica tu número de celular.');
      checkSignUp(body, world);
      const customer = newCustomer({
        phone: body.phone_number,
        names: body.names,
        lastNames: body.last_names,
        document: { type: Number(body.document_id), number: body.document_number },
        gender: Number(body.gender_id),
        pin: body.pin,
        email: body.email,
        imei: body.imei,
      });
      // Lenders take no minors.
      customer.lender.isAvailable = !body.parent_info;
      world.customers.push(customer);
      // Whoever has this number next begins a check of their own.
      world.identitySessions = world.identitySessions.filter(
        ({ phonenumber }) => !body.phone_number.endsWith(phonenumber),
      );
      return { token: openSession(customer, world) };
    },
  },
);
