import { typePin } from './keypads.ts';
import { sendToAndres } from './send-to-andres.ts';
import { openSignedIn } from './signed-in.ts';
import { expect, refuse, test } from './test.ts';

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

test('without the caps no amount is made up', async ({ page, sandbox }) => {
  sandbox.next('money/caps', { answer: refuse(500, 'ERROR', 'x') });
  await openSignedIn(page, sandbox, LIMITS);
  const again = page.getByRole('button', { name: 'Volver a intentar' });
  await expect(again).toBeVisible();
  await expect(page.locator('app-limits')).not.toContainText('$');
  await again.click();
  await expect(page.locator('app-limits')).toContainText('$10.482.689');
});
