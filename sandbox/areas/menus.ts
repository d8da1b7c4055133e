/*
 * Answers the small questions that come up before a feature opens, such as which cards exist,
 * whether a withdrawal code still runs and which landings to show. The answers are read from the
 * customer's state or from fixed lists. The one entry added here is the pending top-up of
 * pse/createTrn, which the two other pse answers then reflect. The tone can be had with a session
 * or, by phone number, without one.
 */
import { randomUUID } from 'node:crypto';
import { type Call, type Operations, registered, signedIn } from '../operations.ts';

/** A short tone, as the kiosk would hear it. */
function sound(): string {
  // 4000 samples at 8000 a second make half a second of an 880 Hz sine. Each is one unsigned byte
  // around the middle value 128, between 68 and 188, so none wraps.
  const rate = 8000;
  const samples = Uint8Array.from(
    { length: rate / 2 },
    (_, index) => 128 + 60 * Math.sin((index * 2 * Math.PI * 880) / rate),
  );
  // A WAV header takes 44 bytes, with its numbers in little-endian order. They must agree with the
  // samples: PCM, one channel, 8 bits each.
  const head = Buffer.alloc(44);
  head.write('RIFF', 0);
  // Counts everything after the first 8 bytes: 36 of header and 4000 samples give 4036.
  head.writeUInt32LE(36 + samples.length, 4);
  head.write('WAVEfmt ', 8);
  head.writeUInt32LE(16, 16);
  head.writeUInt16LE(1, 20);
  head.writeUInt16LE(1, 22);
  head.writeUInt32LE(rate, 24);
  // Bytes per second, equal to the rate only because a sample is one byte on one channel.
  head.writeUInt32LE(rate, 28);
  head.writeUInt16LE(1, 32);
  head.writeUInt16LE(8, 34);
  head.write('data', 36);
  head.writeUInt32LE(samples.length, 40);
  return `data:audio/wav;base64,${Buffer.concat([head, samples]).toString('base64')}`;
}

const CORRESPONDENTS = [
  { third_party_id: 1, third_party_name: 'Efecty', new_flow: true },
  { third_party_id: 2, third_party_name: 'Tiendas aliadas', new_flow: false },
].map((one) => ({
  ...one,
  img: '/assets/icon/retiro/onboarding/efecty_logo.svg',
  img_sec: '/assets/icon/retiro/onboarding/corresponsal_efecty.svg',
}));

/**
 * more is spread last, so it can override is_available or global_vars; a list in it would replace
 * the whole list.
 */
const landing = (id: number, type: number, title: string, description: string, more?: object) => ({
  bazar_landing_id: id,
  landing_type_id: type,
  url: '/outside/aliado',
  is_available: true,
  global_vars: '',
  list: { title, description, image: '/assets/images/bazar/store.png' },
  ...more,
});

/** What the sheets of the bottom bar and the links ask before they open a feature. */
export const menuOperations: Operations = {
  'POST settings/generateultrasoundoutside': ({ body }: Call<{ phone_number: string }>, world) => {
    // Runs before the tone is built, so an error thrown for the number ends the request without a
    // sound.
    registered(body.phone_number, world);
    return sound();
  },

  ...signedIn({
    'GET settings/generateultrasound': () => sound(),
    'GET debitcards/list': ({ cards }) => cards,
    'GET home/remittance/userExists': ({ remittances }) => ({
      exists: !!remittances,
      user_info: remittances,
    }),
    'GET ach_accounts/exists_accounts': ({ bankAccounts }) => ({
      exists_ach_accounts: bankAccounts.length > 0,
    }),
    'GET correspondents/correspondentsWithdrawal': ({ withdrawalCode }, _call, { now }) => ({
      correspondents: CORRESPONDENTS,
      otp: !!withdrawalCode && withdrawalCode.until > now(),
    }),
    'GET home/bazar/getLandings': () => [
      landing(1, 1, 'Seguros', 'Protege lo que más quieres.'),
      landing(2, 2, 'Recargas', 'Recarga cualquier celular.'),
      landing(3, 2, 'Suscripciones', 'Música, series y juegos.', { is_available: false }),
      landing(4, 3, 'Banexcoin', 'Compra y vende criptoactivos.', { global_vars: 'BANEXCOIN' }),
    ],

    'GET pse/isFirstTime': ({ topUps }) => ({ is_first_time: topUps.length === 0 }),
    'GET pse/havePendingTransactions': ({ topUps }) => ({
      have_pending_transactions: topUps.some(({ state }) => state === 'pending'),
    }),
    'POST pse/createTrn': (me, { body }: Call<{ amount: number; pocket_id?: number | null }>) => {
      const id = randomUUID();
      // Only notes the top-up as pending; no balance changes here. The same id goes into the
      // returned link, which names this entry.
      me.topUps.push({
        id,
        amount: Number(body.amount),
        vault: body.pocket_id ?? undefined,
        state: 'pending',
      });
      return { url: `/outside/banco?recarga=${id}` };
    },

    'GET ordinaryRegister/getRegisterStatus': ({ ordinary }) => ({
      pending: false,
      ordinarysignupstatus_id: ordinary ? 1 : 0,
    }),
    'POST thirdparty/request_handshake': () => ({ redirect_url: '/outside/aliado' }),
  }),
};
