import { typePin } from './keypads.ts';
import { sendToAndres } from './send-to-andres.ts';
import { openSignedIn } from './signed-in.ts';
import { answer, expect, refuse, test } from './test.ts';

const LIMITS = '/dashboard-menu/home/limits';

test('a limit over the cap is refused, a lower one counts for the next transfer', async ({
  page,
  sandbox,
}) => {
  await openSignedIn(page, sandbox, LIMITS);
  await page.getByRole('button', { name: 'Envíos a usuarios' }).click();
  const amount = page.locator('#op-35');
  await amount.fill('20000000');
  await amount.press('Enter');
  await page.locator('ion-alert').getByRole('button', { name: 'Volver' }).click();
  // What is shown is what counts.
  await expect(amount).toHaveValue('$3.000.000');
  await amount.fill('40000');
  await amount.press('Enter');
  await expect.poll(() => sandbox.world.customers[0].limits[35].max_amount_per_op).toBe(40_000);
  await expect(amount).toHaveValue('$40.000');

  await page.locator('#HeaderDivBack').last().click();
  await sendToAndres(page, '50000');
  await typePin(page);
  await expect(page.getByText('supera el tope que le tienes asignado')).toBeVisible();
});

test('what is typed while another limit is saved is saved too, and one that nobody knows is not written back', async ({
  page,
  sandbox,
}) => {
  const { limits } = sandbox.world.customers[0];
  await openSignedIn(page, sandbox, LIMITS);
  await page.getByRole('button', { name: 'Envíos a usuarios' }).click();
  const [amount, times] = [page.locator('#op-35'), page.locator('#day-35')];
  await amount.fill('40000');
  await times.fill('7');
  await times.press('Enter');
  await expect.poll(() => limits[35]).toMatchObject({ max_amount_per_op: 40_000, max_times_in_interval: 7 });
  await expect(times).toHaveValue('7');
  await expect(amount).toHaveValue('$40.000');
  // Read once, then twice saved and read again.
  await expect.poll(() => sandbox.sent('money/limits_by_op').length).toBe(5);
  await expect(page.locator('ion-loading')).toHaveCount(0);

  sandbox.next('money/limits_by_op', { lost: 'after' });
  sandbox.next('money/limits_by_op', { answer: refuse(503, 'X', 'x') });
  await amount.fill('50000');
  await amount.press('Enter');
  await page.locator('#ModalAlertButtonEntendido').click();
  await page.getByRole('button', { name: 'Volver a intentar' }).click();
  await expect(amount).toHaveValue('$50.000');
});

test('without the caps no amount is made up', async ({ page, sandbox }) => {
  // Nor is an empty answer an account without any.
  sandbox.next('money/caps', { answer: answer(null) });
  const caps = { cashin_top: 10_482_689, cashout_top: 9_000_000, transaction_top: 4_000_000 };
  sandbox.next('money/caps', { answer: answer(caps) });
  await openSignedIn(page, sandbox, LIMITS);
  const again = page.getByRole('button', { name: 'Volver a intentar' });
  await expect(again).toBeVisible();
  await expect(page.locator('app-limits')).not.toContainText('$');
  await again.click();
  await expect(page.locator('app-limits')).toContainText(
    /usar al mes\s*\$9\.000\.000.*este mes\s*\$4\.000\.000/s,
  );
  // A screen reader goes on from there.
  await expect(page.locator('app-limits :focus')).toContainText('$10.482.689');
});
