import { lauraMovements } from '../sandbox/movements.ts';
import { lauraAsks } from './requests.ts';
import { pullDown } from './scroll.ts';
import { startSignedIn } from './signed-in.ts';
import { expect, refuse, test } from './test.ts';

test('the feed is scrolled to its first day, past a failure, and neither repeats nor misses an entry', async ({
  page,
  sandbox,
}) => {
  const [laura] = sandbox.world.customers;
  const [movement] = lauraMovements();
  const made = (day: number) => ({
    ...movement,
    id: `${day}`,
    date: movement.date - day * 86_400_000,
    party: `<a href="https://tavlo.example">Tienda ${day}</a>`,
  });
  laura.movements = Array.from({ length: 60 }, (_, day) => made(day + 1));
  await startSignedIn(page, sandbox);
  await expect(page.getByText('Tienda 1', { exact: true })).toBeVisible();
  laura.movements.unshift(made(0));
  sandbox.next('home/feed', { answer: refuse(500, 'ERROR', 'Hubo un error') });

  const last = page.getByText('Tienda 60', { exact: true });
  const retry = page.getByRole('button', { name: 'Volver a intentar' });
  await page.mouse.move(200, 500);
  await expect(async () => {
    if (await retry.isVisible()) await retry.click();
    await page.mouse.wheel(0, 3000);
    await expect(last).toBeInViewport({ timeout: 100 });
  }).toPass();
  const titles = await page.locator('app-feed-v2 .title').allTextContents();
  const days = Array.from({ length: 60 }, (_, day) => `Tienda ${day + 1}`);
  expect(titles.filter((title) => title.startsWith('Tienda'))).toEqual(days);
  // Whoever is paid can write into the feed, but leads nobody away.
  await expect(page.locator('app-feed-v2 a')).toHaveCount(0);

  await page.getByRole('button', { name: 'Ver el comprobante' }).last().click();
  await expect(page.getByText('Cuadernos').last()).toBeVisible();
});

test('a request is taken back from the feed, and a refusal is not told as success', async ({
  page,
  sandbox,
}) => {
  lauraAsks(sandbox, 35_000);
  lauraAsks(sandbox, 12_000, 'Helado');
  await startSignedIn(page, sandbox);
  const of = (subject: string) => page.locator('app-feed-v2').filter({ hasText: subject });
  const entry = of('Pizza');
  const remove = async (one = entry) => {
    await one.getByRole('button', { name: 'Eliminar' }).click();
    await page.getByRole('alertdialog').getByRole('button', { name: 'Eliminar' }).click();
  };
  await entry.waitFor();
  // What is there stays when it cannot be read again.
  sandbox.next('home/feed', { lost: 'before' });
  await pullDown(page);
  await expect(page.getByText('No pudimos cargar más.')).toBeAttached();
  await expect(entry).toBeVisible();

  await entry.getByRole('button', { name: 'Eliminar' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Cancelar' }).click();
  sandbox.next('money/cancelrequest', { answer: Response.json({ status: false }) });
  await remove();
  await page.getByRole('button', { name: 'Volver', exact: true }).click();
  await expect(entry).toBeVisible();

  // Carried out, though nobody heard of it: only a new feed tells. The second time it was asked for by hand.
  const retry = page.locator('app-home-feed').getByRole('button', { name: 'Volver a intentar' });
  for (const one of [entry, of('Helado')]) {
    sandbox.next('money/cancelrequest', { lost: 'after' });
    for (let left = 3; left; left--) sandbox.next('home/feed', { lost: 'before' });
    await remove(one);
    await page.locator('#ModalAlertButtonEntendido').click();
    await expect(one).toHaveCount(0);
    await expect(async () => {
      await retry.click({ timeout: 1000 });
      await expect(page.getByText('Librería del Parque')).toBeVisible({ timeout: 1000 });
    }).toPass();
  }
});
