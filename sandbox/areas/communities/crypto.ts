/*
 * Takes a customer from the agreements to registration with the crypto partner. The application
 * fetches the agreements, sends them back through saveAuthorization and receives the address of
 * the partner's page. Opening that page marks the customer as known, and sending its form sets
 * their status to 3, waiting. Both live in me.crypto, where the precondition operation reads them
 * on the next visit.
 */
import { type Call, refuse, signedIn } from '../../operations.ts';
import { CLOSE, html, type Page, plain } from '../../outside/html.ts';

/** How far a customer is with the crypto partner: 0 nothing, 1 approved, 3 waiting, 4 rejected, 5 unknown. */
export interface CryptoAccount {
  status: number;
  /** Has been on the partner's page. */
  isKnown?: boolean;
}

const AGREEMENTS = [
  ['TERMS', 'Acepto los términos y condiciones de Banexcoin.'],
  ['HABEAS_DATA', 'Acepto el tratamiento de mis datos personales.'],
  ['DATA_SHARING', 'Autorizo que Tavlo comparta mis datos con Banexcoin.'],
].map(([name, title], at) => ({ agreement_id: 61 + at, title, content: title, enum: name, url: null }));

const addressOf = ({ id }: { id: string }) => `/outside/cripto?cliente=${id}`;

export const cryptoOperations = signedIn({
  'POST cripto/banexcoin/precondition': (me) => ({
    url: me.crypto.isKnown ? addressOf(me) : '',
    banexcoin_status_id: me.crypto.status,
    document_type_id: me.document.type,
    ordinary_register_status_id: me.ordinary ? 1 : me.upgrade,
  }),
  'GET cripto/banexcoin/getTermsConditions': () => ({
    agreements: AGREEMENTS,
    terms_and_conditions: '/outside/terminos',
    important_things:
      '<ul><li>El valor de los criptoactivos <b>sube y baja</b>: puedes perder dinero.</li><li>Banexcoin guarda tus criptoactivos, no Tavlo.</li></ul>',
  }),
  'POST cripto/banexcoin/saveAuthorization': (me, { body }: Call<{ agreements: object[] }>) => {
    if (me.document.type === 2 || !me.ordinary)
      throw refuse(409, 'CONFLICT', 'Hubo un problema|Aún no puedes ser parte de Banexcoin.');
    // Compared as text, so the application must return the list exactly as it got it: all three
    // entries, ids 61 to 63, with the same order of entries and of keys.
    if (JSON.stringify(body.agreements) !== JSON.stringify(AGREEMENTS))
      throw refuse(409, 'CONFLICT', 'Hubo un problema|Las autorizaciones no están completas.');
    return { url: addressOf(me) };
  },
});

/** Says "success" to the application when the customer has sent their data. */
export const cryptoPage: Page = (query, { world }) => {
  const customer = world.customers.find(({ id }) => id === query.get('cliente'));
  if (!customer) return html('Banexcoin', '<p>Este enlace ya no sirve.</p>');
  customer.crypto.isKnown = true;
  // The result goes into an attribute in double quotes and puts the value in single ones, so the
  // value must contain neither.
  const say = (value: string) => `mobileApp.postMessage({ payload: { value: '${value}' } })`;
  // The button has a name but no value, so only its presence in the query counts. The form has no
  // action and comes back to this same page with a new query, which is why it carries the
  // customer's id in a hidden field.
  if (query.has('enviar')) {
    customer.crypto.status = 3;
    return html(
      'Banexcoin',
      `<p>Recibimos tus datos.</p>
      <form onsubmit="${say('success')}; return false"><button>Terminar</button></form>`,
    );
  }
  return html(
    'Banexcoin',
    `<p>${plain(customer.names)}, tómate una foto para registrarte.</p>
    <form>
      <input type="hidden" name="cliente" value="${plain(customer.id)}">
      <button name="enviar">Enviar mis datos</button>
      <button type="button" class="soft" onclick="${say('seen')}">Leer más</button>
      <button type="button" class="soft" onclick="${CLOSE}">Terminar después</button>
    </form>`,
  );
};
