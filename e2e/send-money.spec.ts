import type { Sandbox } from '../sandbox/sandbox.ts';
import { address } from './address.ts';
import { pressBack } from './back-button.ts';
import { letSessionEnd } from './idle.ts';
import { typeDigits, typePin } from './keypads.ts';
import { scrollTo } from './scroll.ts';
import { chooseAndres, describeToAndres, sendToAndres } from './send-to-andres.ts';
import { openSignedIn, startSignedIn } from './signed-in.ts';
import { answer, expect, refuse, test } from './test.ts';

const balances = ({ world }: Sandbox) => world.customers.slice(0, 2).map(({ balance }) => balance);
const sent = ({ calls }: Sandbox) => calls.filter(({ path }) => path === 'money/send');

/** What leaves the sender: the amount and four per thousand of it. */
const paid = (amount: number) => amount + amount * 0.004;

test('money reaches the other customer after a wrong PIN, and the balances agree', async ({
  page,
  sandbox,
}) => {
  const [laura, andres] = balances(sandbox);
  // Left by a transfer from a pocket that was given up.
  await page.addInitScript(() => localStorage.setItem('CapacitorStorage.send', '{"vault_id":11}'));
  await startSignedIn(page, sandbox);
  await sendToAndres(page, '50000');
  await typePin(page, '4321');
  await page.locator('#ModalAlertButtonVolver').click();
  await typePin(page);
  await expect(page.getByText('Transacción aprobada')).toBeVisible();
  expect(balances(sandbox)).toEqual([laura - paid(50_000), andres + 50_000]);

  await pressBack(page);
  await expect(page.locator('app-money-confirmation-pin')).toHaveCount(0);
  await expect(page.locator('app-dashboard')).toContainText('$1.199.800');
});

/** Ends that nobody reads before the application is closed. */
const UNREAD = {
  'an order whose answer was lost': { lost: 'after' },
  'an order that was lost': { lost: 'before' },
  'an order whose receipt was never closed': undefined,
} as const;

for (const [name, mishap] of Object.entries(UNREAD))
  test(`${name} is paid once when the customer sends it again`, async ({ page, sandbox }) => {
    const [laura, andres] = balances(sandbox);
    await startSignedIn(page, sandbox);
    await sendToAndres(page, '50000');
    if (mishap) sandbox.next('money/send', mishap);
    await typePin(page);
    await expect(
      page.getByText(mishap ? 'Aún no sabemos el resultado' : 'Transacción aprobada'),
    ).toBeVisible();

    // Once more in other words: the receipt names those of the order that was paid.
    await page.reload();
    await sendToAndres(page, '50000', 'Otra cosa');
    await typePin(page);
    await page.locator('#ModalAlertButtonEsElMismo').click();
    await expect(page.locator('app-voucher-v2')).toContainText('Almuerzo');
    expect(balances(sandbox)).toEqual([laura - paid(50_000), andres + 50_000]);

    // What comes after a receipt that was read is a transfer of its own.
    await pressBack(page);
    await sendToAndres(page, '50000');
    await typePin(page);
    await expect(page.getByText('Transacción aprobada')).toBeVisible();
    expect(balances(sandbox)).toEqual([laura - 2 * paid(50_000), andres + 100_000]);
  });

test('a connection that goes with the last digit takes away neither what became of the money nor the home', async ({
  page,
  sandbox,
}) => {
  const lost = (path: string) =>
    page.waitForEvent('requestfailed', (request) => request.url().includes(path));
  let isCarried: (address: string) => boolean = () => false;
  await startSignedIn(page, sandbox);
  await sendToAndres(page, '50000');
  await page.route('**/api/**', (route) =>
    isCarried(route.request().url()) ? route.fallback() : route.abort(),
  );
  // The home below asks for it by itself.
  const renewal = lost('quib/getUserInfo');
  await typePin(page);
  await renewal;
  await page.locator('#ModalAlertButtonEntendido').click();

  isCarried = (address) => address.includes('money/send');
  await typePin(page);
  await expect(page.getByText('Transacción aprobada')).toBeVisible();
  const news = lost('home/inboxes/check');
  await page.locator('#VoucherBtnClose').click();
  await news;
  isCarried = () => true;
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await expect(page.locator('app-dashboard')).toContainText('$1.199.800');
});

test('a transfer whose costs find no connection is still filled in for the next try', async ({
  page,
  sandbox,
}) => {
  await startSignedIn(page, sandbox);
  await page.locator('app-dashboard').waitFor();
  await page.evaluate(() => window.device.open('tavlo://enviar'));
  await describeToAndres(page, '50000', 'Almuerzo');
  sandbox.next('cash/get_costs', { lost: 'before' });
  const goOn = page.locator('#SendMoneySubjectBtnContinue');
  await goOn.click();
  await page.locator('#ModalAlertButtonVolver').click();
  await goOn.click();
  await page.locator('#CostsResumeBtnContinue').click();
  await typePin(page);
  await expect(page.locator('app-voucher-v2')).toContainText('Almuerzo');
});

test('the rent of the next month is paid although the answer about this one was lost', async ({
  page,
  sandbox,
}) => {
  const [, andres] = balances(sandbox);
  const payRent = async (day: string) => {
    await page.clock.setSystemTime(`${day}T15:00:00-05:00`);
    await page.reload();
    await sendToAndres(page, '50000', 'Arriendo');
    await typePin(page);
  };
  await page.clock.install();
  await startSignedIn(page, sandbox);
  sandbox.next('money/send', { lost: 'after' });
  await payRent('2026-12-28');
  await expect(page.getByText('Aún no sabemos el resultado')).toBeVisible();

  await payRent('2027-01-28');
  await expect(page.getByText('El 28 de diciembre de 2026 a las 3:00 p. m. le enviaste')).toBeVisible();
  await page.locator('#ModalAlertButtonEsOtro').click();
  await expect(page.getByText('Transacción aprobada')).toBeVisible();
  expect(balances(sandbox)[1]).toBe(andres + 100_000);
});

test('an answer that outlives the session shows nothing, and is asked about in the next one', async ({
  page,
  sandbox,
}) => {
  await page.clock.install();
  await startSignedIn(page, sandbox);
  await sendToAndres(page, '50000');
  const answerOrder = sandbox.hold('money/send');
  const order = page.waitForRequest(/money\/send/);
  await typePin(page);
  const answered = (await order).response();
  await letSessionEnd(page);
  await expect(page.locator('ion-loading')).toHaveCount(0);
  answerOrder();
  await (await answered)?.finished();
  await page.clock.runFor(1000);
  await expect(page.getByRole('heading', { name: 'Tu sesión ha expirado' })).toBeVisible();
  await expect(page.locator('ion-modal')).toHaveCount(0);

  await page.getByRole('button', { name: 'Salir' }).click();
  await page.locator('#PinInputPin').pressSequentially('1234');
  await sendToAndres(page, '50000');
  await typePin(page);
  await expect(page.getByText('¿Es el mismo envío?')).toBeVisible();
});

test('a PIN that finds the session ended is not called wrong', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await sendToAndres(page, '50000');
  sandbox.world.sessions = {};
  await typePin(page);
  const card = page.locator('app-alert');
  await card
    .or(page.getByRole('heading', { name: 'Tu sesión ha expirado' }))
    .first()
    .waitFor();
  expect(await card.count()).toBe(0);
});

test('a link waits until the receipt is closed', async ({ page, sandbox }) => {
  await page.clock.install();
  await startSignedIn(page, sandbox);
  await sendToAndres(page, '50000');
  await typePin(page);
  await expect(page.getByText('Transacción aprobada')).toBeVisible();
  await page.evaluate(() => window.device.open('tavlo://solicitar'));
  await page.clock.runFor(1500);
  await page.locator('#VoucherBtnClose').click();
  await expect(page).toHaveURL(/list-contact\?action=new-request/);
});

test('impatient fingers and the back button move no money twice', async ({ page, sandbox }) => {
  const [laura] = balances(sandbox);
  await startSignedIn(page, sandbox);
  await sendToAndres(page, '50000');
  await pressBack(page);
  // The button that accepts the costs appears under the same finger.
  await page.locator('#SendMoneySubjectBtnContinue').dblclick({ delay: 60 });
  await page.locator('#CostsResumeBtnContinue').dblclick();
  await page.locator('#PinBtn1').waitFor();
  await expect(page.locator('ion-modal')).toHaveCount(0);
  sandbox.next('money/send', { delay: 500 });
  await page.evaluate(() => {
    for (const digit of '12341234') document.getElementById(`PinBtn${digit}`)!.click();
    window.device.back();
  });
  await expect(page.getByText('Transacción aprobada')).toBeVisible();
  expect(sent(sandbox)).toHaveLength(1);
  expect(balances(sandbox)[0]).toBe(laura - paid(50_000));
});

test('a pocket pays the amount, and the available balance its costs', async ({ page, sandbox }) => {
  // Enough for the costs, not for the amount.
  sandbox.world.customers[0].balance = 1000;
  const [laura] = balances(sandbox);
  const pocket = sandbox.world.customers[0].vaults[0];
  const { id: vault_id, name: name_vault, balance } = pocket;
  await page.addInitScript(
    (vault) => localStorage.setItem('CapacitorStorage.send', vault),
    JSON.stringify({ vault_id, name_vault }),
  );
  const list = `/dashboard-menu/home/my-money/list-contact?action=send&pocket_id=${vault_id}`;
  await openSignedIn(page, sandbox, list);
  await chooseAndres(page, '50000', 'Almuerzo');
  await typePin(page);
  await expect(page.locator('app-voucher-v2')).toContainText(name_vault);
  expect(pocket.balance).toBe(balance - 50_000);
  expect(balances(sandbox)[0]).toBe(laura - 200);
});

test('a refused limit says why, and the third refusal leads home', async ({ page, sandbox }) => {
  const before = balances(sandbox);
  await startSignedIn(page, sandbox);
  await sendToAndres(page, '50000');
  for (let time = 0; time < 3; time++) {
    sandbox.next('money/send', { answer: refuse(409, 'EXCEED_TOPS', 'x') });
    await typePin(page);
    await expect(page.getByText('Esta transferencia supera el tope')).toBeVisible();
    await page.locator('#ModalAlertButtonVolver').click();
  }
  await expect(page.locator('app-money-confirmation-pin')).toHaveCount(0);
  expect(balances(sandbox)).toEqual(before);
});

test('who does not want to pay the tax that begins now can use the home again', async ({ page, sandbox }) => {
  sandbox.world.customers[0]!.knowsTax = false;
  await startSignedIn(page, sandbox);
  await page.locator('app-dashboard').waitFor();
  await page.evaluate(() => window.device.open('tavlo://enviar'));
  await page.locator('#ContactItemContact0').click();
  await typeDigits(page, '50000');
  await page.locator('#PadBtnCheck').click();
  await page.locator('#SendMoneySubjectInputSubject').fill('Almuerzo');
  await page.locator('#SendMoneySubjectBtnContinue').click();
  // Its picture says nothing: it would be read by the name of its file.
  await expect(page.getByRole('alertdialog').getByRole('img')).toHaveCount(0);
  await page.getByText('CANCELAR TRANSACCIÓN').click();
  await expect(page.locator('ion-modal, ion-alert')).toHaveCount(0);
  // Found by its role, as a screen reader finds it.
  await expect(page.getByRole('group', { name: 'Saldos' })).toBeVisible();
});

test('a recipient who is handed over by five fields has a name on each page', async ({ page, sandbox }) => {
  const { id: userId, phone: contactNumber } = sandbox.world.customers[1];
  const contact = { userId, displayName: 'Tío Andrés', contactImageUrl: '', contactNumber, contactType: 2 };
  const amount = '/dashboard-menu/home/send-money-transaction';
  await openSignedIn(page, sandbox, address(amount, { contact, action: 'send' }));
  await expect(page.locator('#send-money-description')).toHaveText('Tío Andrés');
  await page.locator('#PadBtnNine').click();
  await page.locator('#PadBtnCheck').click();
  await expect(page.locator('app-send-money-confirm #send-money-description')).toHaveText('Tío Andrés');
});

test.describe('with a long address book', () => {
  const contacts = Array.from({ length: 200 }, (_, i) => ({
    name: `Contacto ${1000 + i}`,
    phones: [`${3_100_000_000 + i}`],
  }));
  test.use({ phone: { contacts } });

  test('the last contact is found by scrolling or by name', async ({ page, sandbox }) => {
    const customers = contacts.map(({ phones: [phone] }) => ({ id: phone, phone_number: `57${phone}` }));
    sandbox.next('quib/getAvatarInfo', { answer: answer(customers) });
    await openSignedIn(page, sandbox, '/dashboard-menu/home/my-money/list-contact?action=send');
    await scrollTo(page, 'Contacto 1199');

    await page.locator('#ListContactInputSearch').fill('1198');
    await page.locator('#ContactItemContact0').click();
    await expect(page.locator('app-send-money-transaction')).toContainText('Contacto 1198');
  });
});

test('money is asked of a typed number', async ({ page, sandbox }) => {
  await startSignedIn(page, sandbox);
  await page.locator('app-dashboard').waitFor();
  await page.evaluate(() => window.device.open('tavlo://solicitar'));
  await page.locator('#ListContactButtonAddNumber').click();
  const refused = {
    '3001234567': 'Es tu propio número',
    // A landline.
    '6014445566': 'no está asociado con un usuario de Tavlo',
  };
  for (const [number, reason] of Object.entries(refused)) {
    await typeDigits(page.locator('app-add-number'), number);
    await page.locator('#PadBtnCheck').click();
    await expect(page.getByText(reason)).toBeVisible();
    await page.getByRole('button', { name: 'Volver' }).last().click();
    for (let time = 0; time < 10; time++) await page.locator('app-add-number #PadBtnBackspace').click();
  }
  await typeDigits(page.locator('app-add-number'), '573123456789');
  await page.locator('#PadBtnCheck').click();
  await page.locator('app-send-money-transaction #PadBtnNine').click();
  await page.locator('app-send-money-transaction #PadBtnCheck').click();
  await page.locator('#SendMoneySubjectInputSubject').fill('   ');
  await page.locator('#button-send').click();
  await expect(page.getByText('El asunto es requerido.')).toBeVisible();
  await page.getByRole('button', { name: 'Ok' }).click();
  await page.locator('#SendMoneySubjectInputSubject').fill('Café');
  sandbox.next('money/request', { answer: refuse(409, 'X', 'Hoy no|Ya tiene tres solicitudes tuyas.') });
  await page.locator('#button-send').click();
  await expect(page.getByText('Ya tiene tres solicitudes tuyas.')).toBeVisible();
  await page.locator('#ModalAlertButtonVolver').click();
  await page.locator('#button-send').click();
  await expect(page.getByText('Solicitud a usuario Tavlo')).toBeVisible();
  expect(sandbox.world.requests.at(-1)).toMatchObject({ amount: 9, subject: 'Café', state: 'open' });
});
