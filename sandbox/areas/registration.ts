/*
 * Takes a new customer from a phone number to an open session. A code is sent to the number and
 * verified, the device, email and document are checked by separate calls, and signup/v4 then
 * creates the customer and returns a token. It relies on the verified code kept in the world, so
 * the number must be verified before it is called. Identity sessions are kept beside this and can
 * supply the names for a document. The referral reward needs a signed-in customer, while the older
 * operations give fixed answers.
 */
import { randomUUID } from 'node:crypto';
import { sendCode, verifyCode } from '../codes.ts';
import { move, record } from '../ledger.ts';
import { type Call, type Operations, refuse, signedIn } from '../operations.ts';
import { customerByPhone, type IdentitySession, newCustomer, nextNumber, type World } from '../world.ts';
import { openSession } from './sign-in.ts';

interface Verification {
  phone_number: string;
  verification_id: string;
  verification_number: string;
}

/**
 * The fields arrive as text; document_id and gender_id are turned into numbers when the customer
 * is created.
 */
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
}

const REWARD = 5000;

/**
 * Shared by the sending of the code and the final sign-up, so both refuse a taken number with the
 * same message.
 */
function refuseKnownNumber(phone: string, world: World): void {
  if (customerByPhone(phone, world))
    throw refuse(409, 'INVALID_FIELD', 'Número inválido|Este número ya está asociado a una cuenta Tavlo.');
}

/**
 * Searches from the newest session back, so a repeated verification of the same document wins over
 * an earlier one. Sessions that have no person yet don't match.
 */
const personOf = (document: string, { identitySessions }: World) =>
  identitySessions.findLast(({ person }) => person?.['document_number'] === document)?.person;

export const registrationOperations: Operations = {
  'POST signup/signuplog': (_call, world) => ({ log_signup_id: String(nextNumber(world)) }),

  'POST signup/sendSmsVerificationNumber': ({ body }: Call<{ phone_number: string }>, world) => {
    // Checked first, so that no code goes out to a number that already has an account.
    refuseKnownNumber(body.phone_number, world);
    return sendCode(world, body.phone_number, 'registration');
  },

  'POST signup/verifyNumber': ({ body }: Call<Verification>, world) => {
    // The result is not used: true is returned unless verifyCode throws.
    verifyCode(world, body.phone_number, 'registration', body.verification_id, body.verification_number);
    return true;
  },

  'POST check/checkBurstLocks': ({ body }: Call<{ imei: string }>, { bannedDevices }) => ({
    ban: bannedDevices.includes(body.imei),
  }),

  'POST check/email': ({ body }: Call<{ email: string }>, { customers }) => ({
    result: customers.some(({ email }) => email === body.email) ? 'USED' : 'OK',
  }),

  'POST check/rLevel': () => ({ level: 'LOW' }),

  'POST check/document': ({ body }: Call<{ document: string; document_expedition_date: string }>, world) => {
    if (world.customers.some(({ document }) => document.number === body.document))
      throw refuse(409, 'CONFLICT', 'Documento registrado|Este documento ya tiene una cuenta Tavlo.');
    // Undefined when no identity session has this document; the answer then falls back to the
    // fixed names below.
    const person = personOf(body.document, world);
    return {
      names: person?.['first_name'] ?? 'VALENTINA',
      lastnames: person?.['last_name'] ?? 'RUIZ MORA',
      expedition_date: body.document_expedition_date,
      pep: world.exposedPersons.includes(body.document),
      rlevel: 1,
    };
  },

  'POST signup/savelistquery': (_call, world) => ({ query_id: String(nextNumber(world)) }),

  'POST signup/v4': ({ body }: Call<SignUp>, world) => {
    // Asked again here, since the number may have been taken after its code was sent.
    refuseKnownNumber(body.phone_number, world);
    // The code must be verified, belong to this phone and have been sent for registration; one
    // with another purpose does not count.
    if (
      !world.codes.some(
        ({ phone, purpose, verified }) =>
          verified && purpose === 'registration' && phone === body.phone_number,
      )
    )
      throw refuse(409, 'CONFLICT', 'Número sin verificar|Verifica tu número de celular.');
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
    // From here on the phone, email and document belong to a customer, so the checks above report
    // them as taken.
    world.customers.push(customer);
    return { token: openSession(customer, world) };
  },

  'POST prizes/referal/checkCode': ({ body }: Call<{ code: string }>, { referralCodes }) => ({
    valid: referralCodes.includes(body.code.toUpperCase()),
  }),

  ...signedIn({
    'POST prizes/referal/createReward': (me, { body }: Call<{ code: string }>, world) => {
      // The typed code is put in capitals before the comparison, so entries in referralCodes must
      // be in capitals to match.
      if (!world.referralCodes.includes(body.code.toUpperCase()))
        throw refuse(409, 'INVALID_CODE', 'Código inválido|Este código no existe.');
      // A movement with operation 48 marks the reward as received. The record below is written
      // with the same number, so the two must change together.
      if (me.movements.some(({ operation }) => operation === 48))
        throw refuse(409, 'CONFLICT', 'Código usado|Ya recibiste tu premio.');
      move(REWARD, { to: me });
      record(world, me, {
        operation: 48,
        sign: '+',
        amount: REWARD,
        title: 'Premio por referidos',
        party: 'Tavlo',
      });
      return { status: true };
    },
  }),

  'POST kycbiometric/session/create': ({ body }: Call<IdentitySession>, world) => {
    const { process_id, domain, document_type, email, phonenumber } = body;
    const serial_id = randomUUID();
    // A new session has no person, so until one is set personOf passes over it and session/get
    // returns only these fields.
    world.identitySessions.push({
      serial_id,
      process_id,
      status: 'NOT_STARTED',
      domain,
      document_type,
      email,
      phonenumber,
    });
    return { serial_id, url: `/outside/identidad?serial_id=${serial_id}` };
  },

  'POST kycbiometric/session/get': (
    { body }: Call<{ serial_id?: string; phonenumber?: string }>,
    { identitySessions },
  ) => {
    // With a serial_id only that session will do, and the phone number is ignored. Without one the
    // newest session of the phone number is taken.
    const session = identitySessions.findLast(({ serial_id, phonenumber }) =>
      body.serial_id ? serial_id === body.serial_id : phonenumber === body.phonenumber,
    );
    if (!session) throw refuse(404, 'NOT_FOUND', 'Verificación|No hay una verificación.');
    // The person's fields are laid flat beside those of the session and win where names clash. A
    // session without a person adds nothing, as spreading undefined is harmless.
    const { person, ...known } = session;
    return { ...known, ...person };
  },
};

/** The older road: a photographed identity card of a minor, and questions about public office. */
export const olderRegistrationOperations: Operations = {
  'POST signup/barcode': () =>
    Response.json({ status: 'ok', data: { birthDay: '2010-05-20', documentId: '1122000333' } }),

  /** The only answer without a body. */
  'POST signup/verifyDocument': () => new Response(),

  'POST signup/documentvalidator': () => ({
    first_name: 'SOFIA',
    second_name: '',
    first_last_name: 'MU&#209;OZ',
    second_last_name: 'PE&#209;A',
  }),

  'POST signup/verifyEmail': () => ({ status: true }),

  'POST survey/getQuestionSurvey': () =>
    [
      '¿Eres una <b>Persona Expuesta Políticamente</b>?',
      '¿Eres <b>familiar cercano</b> de una Persona Expuesta Políticamente?',
    ].map((question, index) => ({
      question_id: index + 1,
      question,
      question_type_id: 2,
      question_order: index + 1,
      answers: [
        { answer_id: 10 * index + 1, answer: 'Sí', answer_type: 1 },
        { answer_id: 10 * index + 2, answer: 'No', answer_type: 2 },
      ],
    })),
};
