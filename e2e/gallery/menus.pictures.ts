/*
 * Registers pictures of the menus that open over the home page. Four of them are sheets opened by
 * a button of the home page, and share a helper that takes the button's selector and returns the
 * entry.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../../sandbox/sandbox.ts';
import { slideTo } from '../scroll.ts';
import { startSignedIn } from '../signed-in.ts';
import { pictures } from './gallery.ts';

const sheet = (button: string) => async (page: Page, sandbox: Sandbox) => {
  await startSignedIn(page, sandbox);
  await page.locator(button).click();
  // A button inside the modal shows that its content has been drawn, not just its frame.
  await page.locator('ion-modal button').first().waitFor();
};

pictures('menus', {
  'side menu': async (page, sandbox) => {
    await startSignedIn(page, sandbox);
    await page.getByRole('button', { name: 'Menú lateral' }).click();
    await page.getByText('Último ingreso').waitFor();
  },
  permissions: async (page, sandbox) => {
    await startSignedIn(page, sandbox);
    await page.getByRole('button', { name: 'Menú lateral' }).click();
    await page.getByRole('button', { name: 'Permisos' }).click();
    // The bullets have to be there before the slides are moved.
    await page.locator('#PermissionsBullets span').first().waitFor();
    // The longest of the five.
    await slideTo(page, 4);
  },
  'take out': sheet('#HomeDivTakeMoneyOut'),
  'put in': sheet('#HomeDivPutMoney'),
  menu: sheet('#HomeDivMenu'),
  ultrasound: sheet('#HomeDivChirp'),
});
