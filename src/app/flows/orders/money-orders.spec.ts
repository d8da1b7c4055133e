import { HttpErrorResponse } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { BareFailure, SessionEnded } from '@core/backend/client/failure';
import { AlertModalController, type AlertModalProps } from '@core/messages/alert-modal.controller';
import { DeepLinkService } from '@core/navigation/deep-link.service';
import { Moves } from '@core/navigation/moves';
import { HISTORY } from '@core/navigation/pages/home';
import { Busy } from '@core/overlays/busy';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { Overlays } from '@core/overlays/overlays';
import { QUERY_CLIENT } from '@core/query/query';
import { QueryKeys } from '@core/query/query-keys';
import { StorageProvider } from '@core/session/storage.provider';
import { MoneyOrders } from './money-orders';
import type { Order } from './open-orders';

const refuse =
  (status: number, code?: string, message = 'Hoy no') =>
  () =>
    Promise.reject(new HttpErrorResponse({ status, error: { code, message } }));
const lost = () => Promise.reject(new BareFailure(0));
const accepted = async (): Promise<unknown> => ({ sequence: 1 });

/** The application with a customer, who gives the same answer to every question, or one after the other. */
function setUp() {
  localStorage.clear();
  const read: string[] = [];
  const customer: { answer?: string | string[]; choices?: string[] } = {};
  const confirm = async ({ title, actions }: AlertModalProps) => {
    read.push(title);
    if (Array.isArray(actions)) customer.choices = actions.map((action) => action.title);
    const { answer } = customer;
    return { actionName: Array.isArray(answer) ? answer.shift() : answer };
  };
  const moves = { goHome: vi.fn(), open: vi.fn() };
  const nothing = async () => undefined;
  const overlay = { during: (work: () => unknown) => work(), clear: nothing };
  TestBed.configureTestingModule({
    providers: [
      { provide: AlertModalController, useValue: { confirm } },
      { provide: DeepLinkService, useValue: { hold: () => () => undefined } },
      { provide: LoadingProvider, useValue: overlay },
      { provide: Moves, useValue: moves },
      { provide: Overlays, useValue: { closeAllModals: nothing } },
    ],
  });
  const orders = TestBed.inject(MoneyOrders);
  const storage = TestBed.inject(StorageProvider);
  const signIn = async (account: string) => {
    await storage.setToken(`of ${account}`);
    TestBed.inject(QUERY_CLIENT).setQueryData([QueryKeys.UserUuid], account);
  };
  const place = (order: Order, send: () => Promise<unknown> = accepted, close = nothing) =>
    orders.place(order, { where: 'Page.pay', send, show: () => (read.push('receipt'), close()) });
  return { customer, moves, place, read, signIn, storage };
}

const loan = (): Order => ({ what: 'credit', to: 9, amount: 50_000 });
const REFUSED = 'Se ha presentado un inconveniente';
const UNKNOWN = 'Aún no sabemos el resultado';
const QUESTION = '¿Repetir la operación?';
const HOUR = 60 * 60_000;

afterEach(() => vi.useRealTimers());

it.each<[string, () => Promise<unknown>, told: string, then: string[]]>([
  ['an answer', accepted, 'receipt', ['receipt']],
  ['an answer with words', async () => ({ code: 1, message: 'Listo', sequence: 1 }), 'receipt', ['receipt']],
  ['a refusal', refuse(409, 'X'), REFUSED, ['receipt']],
  ['a refusal in a success', async () => ({ code: 'X', message: 'Hoy no' }), REFUSED, ['receipt']],
  ['a plain no', async () => ({ status: false, message: 'Hoy no' }), REFUSED, ['receipt']],
  ['a failed server that knows the reason', refuse(500, 'EXCEED_TOPS'), REFUSED, ['receipt']],
  ['a limit told by its message', refuse(500, 'X', 'ACCOUNT_LIMIT_AMOUNTPO_EXCEEDED'), REFUSED, ['receipt']],
  ['a failed server', refuse(500, 'X'), UNKNOWN, [QUESTION]],
  ['a server that gave up waiting', refuse(408, 'X'), UNKNOWN, [QUESTION]],
  ['no answer', lost, UNKNOWN, [QUESTION]],
])('tells %s, and asks before an equal order only while that is open', async (_, send, told, then) => {
  const { place, read, signIn } = setUp();
  await signIn('1');
  await place(loan(), send);
  expect(read.splice(0)).toEqual([told]);
  await place(loan());
  expect(read).toEqual(then);
});

it.each<[string, read: string[], then: string[]]>([
  ['while the order is under way', [], [QUESTION]],
  ['while its receipt is open', ['receipt'], [QUESTION]],
  ['while the phone was put away with its receipt', ['receipt'], ['receipt']],
  ['before the order, which is refused', [], ['receipt']],
])('shows nothing more when the session ended %s', async (when, shown, then) => {
  const { place, read, signIn, storage } = setUp();
  const end = async () => {
    if (when.includes('put away')) window.device!.background();
    await storage.removeToken();
    return undefined;
  };
  await signIn('1');
  if (when.startsWith('before')) {
    await place(loan(), () => end().then(() => Promise.reject(new SessionEnded())));
  } else if (shown.length) await place(loan(), accepted, end);
  else await place(loan(), () => end().then(accepted));
  expect(read.splice(0)).toEqual(shown);

  await signIn('2');
  await place(loan());
  expect(read.splice(0)).toEqual(['receipt']);
  await signIn('1');
  await place(loan());
  expect(read).toEqual(then);
});

it('asks about the same payee and amount, about another day only once, and leads to the movements', async () => {
  const { customer, moves, place, read, signIn } = setUp();
  vi.useFakeTimers({ now: 0, toFake: ['Date'] });
  await signIn('1');
  await place(loan(), lost);
  for (const other of [{ what: 'pay' }, { to: 8 }, { amount: 50_001 }]) await place({ ...loan(), ...other });
  expect(read.splice(0)).toEqual([UNKNOWN, 'receipt', 'receipt', 'receipt']);

  customer.answer = 'Ver movimientos';
  expect(await place(loan())).toBeUndefined();
  expect(moves.open).toHaveBeenCalledWith(HISTORY, { seleccionadoBotonActividad: false });
  vi.setSystemTime(365 * 24 * HOUR);
  await place(loan());
  await place(loan());
  expect(read).toEqual([QUESTION, QUESTION, 'receipt']);
});

it('sends one order at a time, but keeps no other customer waiting', async () => {
  const { place, read, signIn } = setUp();
  let answer = (value: unknown): unknown => value;
  const send = vi.fn(() => new Promise((resolve) => (answer = resolve)));
  await signIn('1');
  const first = place(loan(), send);
  await place(loan());
  await vi.waitFor(() => expect(send).toHaveBeenCalled());
  expect(read).toEqual([]);

  await TestBed.inject(Busy).clear();
  await signIn('2');
  await place(loan());
  answer({ sequence: 1 });
  await first;
  expect(read).toEqual(['receipt']);
});

const SAME = 'Es el mismo';
const OTHER = 'Es otro';
const OUTCOMES = { accepted, refused: refuse(409, 'X'), lost };
/** What the customer answers when asked, and what becomes of each try. */
type Visit = [answer: string | string[] | undefined, ...tries: (keyof typeof OUTCOMES)[]];

it.each<[visits: Visit[], sent: number[]]>([
  [
    [
      [SAME, 'refused', 'accepted'],
      [SAME, 'accepted'],
    ],
    [0, 0, 1],
  ],
  [
    [
      [SAME, 'lost', 'accepted'],
      [SAME, 'accepted'],
    ],
    [0, 0, 1],
  ],
  [
    [
      [SAME, 'lost'],
      [undefined, 'accepted'],
      [SAME, 'accepted'],
    ],
    [0, 0],
  ],
  // Whether the first try was carried out is still not known.
  [
    [
      [SAME, 'lost', 'refused'],
      [SAME, 'accepted'],
    ],
    [0, 0, 0],
  ],
  [
    [
      [SAME, 'lost'],
      [OTHER, 'refused', 'accepted'],
      [SAME, 'accepted'],
    ],
    [0, 1, 1, 0],
  ],
  // Of two that were lost the first is meant.
  [
    [
      [SAME, 'lost'],
      [OTHER, 'lost'],
      [[OTHER, SAME], 'accepted'],
    ],
    [0, 1, 0],
  ],
])('the visits %j send what is paid once in the terms of the visits %j', async (visits, expected) => {
  const { customer, place, signIn } = setUp();
  await signIn('1');
  const sent: Order[] = [];
  for (const [visit, [answer, ...tries]] of visits.entries()) {
    customer.answer = answer;
    const order: Order = { what: 'sendMoney', to: 'andres', amount: '50000', terms: { visit } };
    for (const outcome of tries) await place(order, () => (sent.push({ ...order }), OUTCOMES[outcome]()));
  }
  const firsts = [...new Set(sent.map(({ id }) => id))];
  expect(sent.map(({ id }) => firsts.indexOf(id))).toEqual(expected);
  // An id always goes with the terms of its first try.
  for (const { id, terms } of sent) expect(terms).toEqual(sent.find((one) => one.id === id)!.terms);
});

it.each<[hours: number, choices: string[], then: string[]]>([
  [23, [OTHER, SAME], ['¿Es el mismo envío?', 'receipt']],
  [25, [OTHER], ['receipt']],
  // The clock was set meanwhile.
  [-1, [OTHER, SAME], ['¿Es el mismo envío?', 'receipt']],
  [-25, [OTHER], ['receipt']],
])('%i hours after a lost transfer an equal one can be %j', async (hours, choices, then) => {
  const { customer, place, read, signIn } = setUp();
  const rent = (): Order => ({ what: 'sendMoney', to: 'andres', amount: '50000', terms: {} });
  vi.useFakeTimers({ now: 1000 * HOUR, toFake: ['Date'] });
  await signIn('1');
  await place(rent(), lost);
  vi.setSystemTime((1000 + hours) * HOUR);
  customer.answer = OTHER;
  await place(rent());
  expect(customer.choices).toEqual(['Ver movimientos', ...choices]);
  read.length = 0;
  await place(rent());
  expect(read).toEqual(then);
});
