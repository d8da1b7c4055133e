import { startSignedIn } from './signed-in.ts';
import { expect, refuse, test } from './test.ts';

test('a top-up reaches the pocket that was chosen for it', async ({ page, sandbox }) => {
  const [laura] = sandbox.world.customers;
  const [pocket] = laura.vaults;
  const before = pocket!.balance;
  const open = () => page.evaluate(() => window.device.open('tavlo://pse'));
  const go = page.getByRole('button', { name: 'CONTINUAR' });
  const choice = page.getByRole('radio', { name: pocket!.name });
  await startSignedIn(page, sandbox);
  await page.locator('app-dashboard').waitFor();

  sandbox.next('pockets/money/GetPocketsUsersBalances', { answer: refuse(500, 'X', 'x') });
  await open();
  await page.getByRole('button', { name: 'Volver a intentar' }).click();
  await expect(go).toBeDisabled();
  await page.getByText(pocket!.name).click();
  await expect(go).toBeEnabled();

  // The same page, opened for another operation.
  await open();
  await expect(choice).not.toBeChecked();
  await expect(go).toBeDisabled();
  await page.getByText(pocket!.name).click();
  await go.click();

  const bank = page.frameLocator('iframe');
  await bank.getByLabel('¿Cuánto quieres recargar?').fill('50000');
  await bank.getByRole('button', { name: 'Continuar' }).click();
  await bank.getByRole('button', { name: 'Aprobar' }).click();
  await bank.getByRole('button', { name: 'Volver al comercio' }).click();
  await expect(page).toHaveURL('/dashboard-menu/home');
  expect(pocket!.balance).toBe(before + 50_000);
});
