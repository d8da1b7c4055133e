import { open, seal } from '../sandbox/envelope.ts';
import type { Sandbox } from '../sandbox/sandbox.ts';
import { expect, test } from './test.ts';

// Where a page's links open without the application's help.
test.use({ phone: { platform: 'android' } });

/** The simulated backend as the application meets it: enciphered calls, their status and answer in clear. */
function backend(sandbox: Sandbox) {
  const call = async <Answer>(operation: string, body?: unknown, token = '') => {
    const [method, path] = operation.split(' ') as [string, string];
    const response = await sandbox.fetch(
      new Request(`http://localhost/api/${path}`, {
        method,
        headers: { authorization: token },
        body: body === undefined ? null : JSON.stringify(seal(body)),
      }),
    );
    const given = (await response.json()) as { payload?: string };
    return { status: response.status, answer: (given.payload ? open(given.payload) : given) as Answer };
  };
  const signIn = async (phonenumber: string, pin = '1234') => {
    const sent = { phonenumber, pin, imei: 'browser' };
    const { answer } = await call<{ result_response: string }>('POST signup/login/v3', sent);
    return answer.result_response;
  };
  return { call, signIn };
}

const LAURA = '573001234567';
const ANDRES = '573123456789';

test('three wrong PINs lock a number for fifteen minutes, for the right PIN too', async ({ sandbox }) => {
  const { call, signIn } = backend(sandbox);
  const verify = () => call('POST login/verifyDirectLogin', { phone_number: LAURA, imei: 'browser' });
  const results = [];
  for (const pin of ['0000', '0000', '0000', '1234']) results.push(await signIn(LAURA, pin));
  expect(results).toEqual(['UNAUTHORIZED_USER', 'UNAUTHORIZED_USER', 'BLOCKED_USER', 'ALREADY_LOCKED']);
  expect(await verify()).toMatchObject({ status: 409 });

  sandbox.pass(15);
  expect(await verify()).toMatchObject({ status: 200 });
  const token = await signIn(LAURA);
  expect((await call('GET settings/getUser', undefined, token)).answer).toMatchObject({
    phone_number: LAURA,
  });
  await call('GET logout', undefined, token);
  expect(await call('GET settings/getUser', undefined, token)).toMatchObject({ status: 401 });
});

/** Two signed-in customers, and what each of them sees of the money. */
async function twoCustomers(sandbox: Sandbox) {
  const { call, signIn } = backend(sandbox);
  const tokens = { laura: await signIn(LAURA), andres: await signIn(ANDRES) };
  const [laura, andres] = sandbox.world.customers;
  const as =
    (who: keyof typeof tokens) =>
    <Answer>(operation: string, body?: unknown) =>
      call<Answer>(operation, body, tokens[who]);
  const seen = async (who: keyof typeof tokens) => {
    const ask = as(who);
    const page = { page_number: 1, items_per_page: 7 };
    const [total, free, purses, history, feed] = [
      await ask<{ available_balance: number }>('GET money/balance'),
      await ask<{ available_balance: number }>('GET pockets/money/availablebalance'),
      await ask<{ balance: number }[]>('GET pockets/money/GetPocketsUsersBalances'),
      await ask<{ historic_items: Record<string, unknown>[] }>('POST home/historial', {
        ...page,
        filter: null,
      }),
      await ask<{ items: { transactionInfo?: Record<string, unknown> }[] }>('POST home/feed', page),
    ];
    expect(purses.answer[0]!.balance).toBe(free.answer.available_balance);
    const latest = history.answer.historic_items[0];
    expect(feed.answer.items.find((item) => item.transactionInfo)?.transactionInfo).toEqual(latest);
    return {
      total: total.answer.available_balance,
      free: free.answer.available_balance,
      latest,
    };
  };
  return {
    laura: as('laura'),
    andres: as('andres'),
    seen,
    ids: { laura: laura!.id, andres: andres!.id },
  };
}

test('a transfer is paid once and agrees on both sides, to the cent', async ({ sandbox }) => {
  const { laura, seen, ids } = await twoCustomers(sandbox);
  const before = { laura: await seen('laura'), andres: await seen('andres') };
  const order = {
    amount: '50025',
    pin: '1234',
    recipients: [ids.andres],
    subject: 'Cena',
    pocket_id: null,
    transfer_id: 'one',
  };

  expect(await laura('POST money/send', { ...order, pin: '0000' })).toMatchObject({ status: 401 });
  expect(await laura('POST money/send', { ...order, amount: '99000000' })).toMatchObject({ status: 409 });
  expect(await laura('POST money/send', { ...order, amount: '-5' })).toMatchObject({ status: 409 });
  // Its costs were not told.
  expect(await laura('POST money/send', order)).toMatchObject({ status: 409 });
  await laura('POST cash/get_costs', { operation_id: 35, amount: 50_025 });
  // Whoever repeats an order may have thought of another one meanwhile.
  await laura('POST cash/get_costs', { operation_id: 35, amount: 9 });
  sandbox.next('money/send', { lost: 'after' });
  await expect(laura('POST money/send', order)).rejects.toThrow();
  const { answer } = await laura<{ sequence: string }>('POST money/send', order);
  expect(await laura('POST money/send', { ...order, amount: '1' })).toMatchObject({ status: 409 });

  const after = { laura: await seen('laura'), andres: await seen('andres') };
  // 50.025 and the tax of 4 per thousand
  expect(after.laura.free).toBe(1_250_000.5 - 50_225.1);
  expect(after.laura.total).toBeCloseTo(before.laura.total - 50_225.1, 10);
  expect(after.andres.free).toBe(before.andres.free + 50_025);
  const receipt = { numberOperation: answer.sequence, amount: 50_025, subject: 'Cena' };
  expect(after.laura.latest).toMatchObject({ ...receipt, sign: '-' });
  expect(after.andres.latest).toMatchObject({ ...receipt, sign: '+' });
});

test('the money of a goal stays within the account until its product is bought', async ({ sandbox }) => {
  const { laura, seen } = await twoCustomers(sandbox);
  const before = await seen('laura');
  const put = (value: number) =>
    laura('POST pockets/money/depositmoneygoal', { goal_id: '31', pocket_id: null, value });
  const goal = async (goal_id: number) =>
    (await laura<{ list: object[] }>('POST pockets/getgoaldetails', { goal_id })).answer.list[0];
  expect(await put(9_000_000)).toMatchObject({ status: 409 });
  expect(await put(630_000)).toMatchObject({ status: 200 });
  expect(await goal(31)).toMatchObject({ balance: 900_000, status: 2, daily_fill: 0 });
  expect(await seen('laura')).toMatchObject({ total: before.total, free: before.free - 630_000 });
  expect((await laura('POST pockets/accomplishedgoal', { goal_id: 31, type_goal: 1 })).status).toBe(200);
  expect(await seen('laura')).toMatchObject({ total: before.total, free: before.free + 270_000 });
  expect(await goal(31)).toBeUndefined();

  const id_address = sandbox.world.customers[0]!.addresses[0]!.user_address_id;
  const product = { goal_id: 41, type_goal: 4, id_address };
  const buy = (pin: string) => laura('POST pockets/accomplishedgoal', { ...product, pin });
  expect(await buy('0000')).toMatchObject({ status: 401 });
  await laura('POST cash/get_costs', { operation_id: 37, amount: 320_000 });
  expect(await buy('1234')).toMatchObject({ answer: { corresponsal_name: 'Fondo Manos Unidas' } });
  // The price and the tax of 4 per thousand.
  expect((await seen('laura')).total).toBeCloseTo(before.total - 321_280, 2);
});

test('a request waits in the other inbox, and is paid once or taken back', async ({ sandbox }) => {
  const { laura, andres, seen, ids } = await twoCustomers(sandbox);
  const asked = async () =>
    (await andres<{ items: { inbox_id: number }[] }>('POST home/inboxes', {})).answer.items;
  const ask = { amount: '20000', recipients: [ids.andres], subject: 'Taxi', pocket_id: 11 };
  const { answer: first } = await laura<{ request_id: string }>('POST money/request', ask);
  const { answer: second } = await laura<{ request_id: string }>('POST money/request', ask);
  expect(await asked()).toHaveLength(2);

  await laura('POST money/cancelrequest', { request_id: second.request_id });
  expect(await asked()).toMatchObject([{ metadata: first }]);
  expect(await andres('POST money/cancelrequest', first)).toMatchObject({ status: 401 });

  const total = (await seen('laura')).total;
  await andres('POST cash/get_costs', { operation_id: 35, amount: 20_000 });
  const pay = () => andres('PUT money/request', { ...first, pin: '1234' });
  expect((await pay()).answer).toEqual((await pay()).answer);
  expect((await seen('laura')).total).toBe(total + 20_000);
  expect((await seen('laura')).latest).toMatchObject({ vaultName: 'Vacaciones' });
  expect((await seen('andres')).free).toBe(80_000 - 20_080);
  const [{ inbox_id }] = await asked();
  await andres('POST home/inboxes/update', { inbox_id, inbox_status_id: 4 });
  expect(await asked()).toEqual([]);

  // Who is no customer any more asks for nothing.
  await laura('POST money/request', ask);
  Object.assign(sandbox.world.customers[0]!, { balance: 0, vaults: [], goals: [] });
  await laura('POST settings/cancelAccount', { pin: '1234' });
  expect(await asked()).toEqual([]);
});

test('a number gets one account, after its code; the identity check comes back by a link', async ({
  page,
  sandbox,
}) => {
  const { call, signIn } = backend(sandbox);
  const phone_number = '573005550000';
  const email = 'sara@correo.co';
  const person = { names: 'Sara', last_names: 'Ruiz', document_number: '1105550000' };
  const { answer: query } = await call<object>('POST signup/savelistquery', person);
  const told = { email, document_id: '1', gender_id: '2', birth_date: '1995-04-12', id_country: 45 };
  const record = { phone_number, pin: '7391', imei: 'browser', document_expiration_date: '2013-05-02' };
  const signUp = () => call('POST signup/v4', { ...record, ...told, ...person, ...query });
  expect(await signUp()).toMatchObject({ status: 409 });

  const sms = () =>
    call<{ verification_id: string }>('POST signup/sendSmsVerificationNumber', { phone_number });
  const [old, latest] = [await sms(), await sms()];
  const verify = ({ answer }: typeof old) =>
    call('POST signup/verifyNumber', { phone_number, ...answer, verification_number: '1234' });
  expect(await verify(old)).toMatchObject({ status: 409 });
  expect(await verify(latest)).toEqual({ status: 200, answer: true });
  // Three in vain, with the old one: what has served does not count.
  await sms();
  await sms();
  expect(await sms()).toMatchObject({ status: 406 });

  const { answer: session } = await call<{ url: string; serial_id: string }>(
    'POST kycbiometric/session/create',
    {
      domain: 'tavlo://didit?',
      document_type: 'CC',
      email,
      phonenumber: '3005550000',
    },
  );
  await page.goto('/');
  await page.waitForFunction(() => 'emit' in window.device);
  const link = page.evaluate(
    (url) =>
      new Promise((resolve) => {
        window.device.open = resolve;
        void (window.device.plugins['inAppBrowser'] as { openWebView(page: object): unknown }).openWebView({
          url,
        });
      }),
    session.url,
  );
  await page.frameLocator('iframe').getByRole('button', { name: 'Aprobar' }).click();
  expect(await link).toBe(`tavlo://didit?serial_id=${session.serial_id}`);
  expect((await call('POST kycbiometric/session/get', { phonenumber: '3005550000' })).answer).toMatchObject({
    status: 'APPROVED',
    first_name: 'VALENTINA',
    date_of_birth: '1995-04-12',
  });

  expect(await signUp()).toMatchObject({ status: 200 });
  expect(await signUp()).toMatchObject({ status: 409 });
  expect(await signIn(phone_number, '7391')).toMatch(/^session-/);
});
