import { type Call, type Operations, signedIn } from '../../operations.ts';
import { CLOSE, html, type Page, plain } from '../../outside/html.ts';
import { need } from '../../personal-data.ts';
import { questionsOf, strangeAnswer } from '../../surveys.ts';

/** The way from a simplified to an ordinary account, which ends at the partner's page. */
export const upgradeOperations: Operations = {
  'POST ordinaryRegister/validationLists': (
    { body }: Call<{ person_list: { document_number: string }[] }>,
    { exposedPersons },
  ) => ({
    person_list: body.person_list.map((person) => {
      need(person, 'document_number', 'names', 'last_names');
      const is_pep = exposedPersons.includes(person.document_number);
      return { is_pep, has_six_months: !is_pep, pep_accepted: false };
    }),
  }),

  ...signedIn({
    'GET ordinaryRegister/typeAccounts': ({ ordinary }) => ({ type_account_ordinary: ordinary }),
    'GET ordinaryRegister/getRegisterStatus': ({ ordinary, upgrade }) => ({
      pending: upgrade === 2,
      ordinarysignupstatus_id: ordinary ? 1 : upgrade,
    }),
    'POST ordinaryRegister/saveUserPepAnswers': (_me, { body }: Call<{ answers: number[] }>) => {
      const [all, given] = [questionsOf(3), body.answers];
      const isAnswered = ({ answers }: (typeof all)[number]) =>
        answers.some(({ answer_id }) => given.includes(answer_id));
      if (given.length !== all.length || !all.every(isAnswered)) throw strangeAnswer();
      return { status: true };
    },
  }),
};

/** The customer's form there keeps what was typed until it is sent. */
export const ordinaryRegistrationPage: Page = (query, { world }) => {
  const customer = world.customers.find(({ id }) => id === query.get('cliente'));
  if (!customer) return html('Registro ordinario', '<p>Este enlace ya no sirve.</p>');
  if (!query.has('enviar')) {
    customer.upgrade = 3;
    return html(
      'Registro ordinario',
      `<p>${plain(customer.names)}, cuéntanos de qué vives.</p>
      <form>
        <input type="hidden" name="cliente" value="${plain(customer.id)}">
        <label>Ocupación <input name="ocupacion"></label>
        <button name="enviar">Enviar solicitud</button>
        <button type="button" class="soft" onclick="${CLOSE}">Terminar después</button>
      </form>`,
    );
  }
  customer.upgrade = 2;
  return html(
    'Registro ordinario',
    `<p>Recibimos tu solicitud.</p>
    <form onsubmit="mobileApp.postMessage({ detail: { finished: true } }); return false"><button>Volver a Tavlo</button></form>`,
  );
};
