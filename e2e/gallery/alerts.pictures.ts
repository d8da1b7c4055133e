import { pictures } from './gallery.ts';

const NAMES = [
  'Tarjeta de alerta',
  'Tarjeta de error',
  'Error de préstamos',
  'Alerta de error',
  'Explicación larga',
  'Alerta con campos',
  'Alerta con lista',
  'Alerta con enlace',
  'Alerta con opciones',
  'Confirmación',
];

pictures(
  'alerts',
  Object.fromEntries(
    NAMES.map((name) => [
      name,
      async (page) => {
        await page.goto('/kit');
        await page.locator('app-kit-alerts').getByRole('button', { name, exact: true }).click();
        await page.getByRole('alertdialog').waitFor();
      },
    ]),
  ),
);
