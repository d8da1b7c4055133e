import { pressBack } from './back-button.ts';
import { startSignedIn } from './signed-in.ts';
import { answer, expect, refuse, test } from './test.ts';

test('an e-mail address that is not confirmed holds the customer, who replaces it and signs in anew', async ({
  page,
  sandbox,
}) => {
  const [laura] = sandbox.world.customers;
  laura.emailConfirmed = false;
  // Longer than what may be typed here.
  laura.email = 'laura.gomez.rojas@universidad.edu.co';
  await startSignedIn(page, sandbox);
  await page.locator('app-confirm-email').waitFor();
  await pressBack(page);
  // No link leads past it.
  await page.evaluate(() => window.device.open('tavlo://historial'));

  sandbox.next('signup/sendConfirmationEmail', { answer: refuse(409, 'MAIL', 'No pudimos enviarlo') });
  await page.getByRole('button', { name: 'Reenviar' }).click();
  await expect(page.locator('ion-alert')).toContainText('Hubo un problema');
  await page.getByRole('button', { name: 'Volver a intentarlo' }).click();

  const change = page.getByRole('button', { name: 'Cambiar correo' });
  await change.click();
  await expect(change).toBeDisabled();
  await page.locator('#ConfirmEmailInputEmail').fill('laura<b>@nuevo.co');
  await expect(change).toBeDisabled();
  await page.locator('#ConfirmEmailInputEmail').fill('laura@nuevo.co');
  sandbox.next('settings/editEmail', { answer: answer({ status: false }) });
  await change.click();
  await page.getByRole('button', { name: 'Volver a intentarlo' }).click();
  await change.click();
  await expect(page.locator('ion-alert')).toContainText('laura@nuevo.co');
  await page.getByRole('button', { name: 'Ok' }).click();
  expect(laura.email).toBe('laura@nuevo.co');

  await page.getByRole('button', { name: 'Reenviar' }).click();
  sandbox.next('logout', { lost: 'before' });
  await page.getByRole('button', { name: 'Iniciar sesión' }).click();
  await expect(page.locator('#PinInputPin')).toBeVisible();
  expect(await page.evaluate(() => sessionStorage.getItem('TAVLO_AUTH_TOKEN'))).toBeNull();

  laura.emailConfirmed = true;
  await page.locator('#PinInputPin').pressSequentially('1234');
  await expect(page).toHaveURL('/dashboard-menu/home/mi-historial');
  await expect(page.locator('app-confirm-email')).toHaveCount(0);
});

test('who has no e-mail address yet can ask for the e-mail again, and name one', async ({
  page,
  sandbox,
}) => {
  Object.assign(sandbox.world.customers[0], { emailConfirmed: false, email: '' });
  await startSignedIn(page, sandbox);
  await page.getByRole('button', { name: 'Reenviar' }).click();
  await page.getByRole('button', { name: 'Atras' }).click();
  await expect(page.getByRole('button', { name: 'Cambiar correo' })).toBeEnabled();
});

test('a profile that comes after a link holds the customer all the same', async ({ page, sandbox }) => {
  sandbox.world.customers[0].emailConfirmed = false;
  const tellProfile = sandbox.hold('settings/getUser');
  await startSignedIn(page, sandbox);
  await page.locator('app-dashboard').waitFor();
  await page.evaluate(() => window.device.open('tavlo://historial'));
  await expect(page).toHaveURL('/dashboard-menu/home/mi-historial');
  tellProfile();
  await expect(page).toHaveURL('/dashboard-menu/home/confirm-email');
});
