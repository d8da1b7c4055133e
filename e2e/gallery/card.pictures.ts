/*
 * Takes the gallery's pictures of the card area: the home of the cards, the pages behind it and
 * the presentation for a customer without a card. Each entry given to pictures is a function of
 * page and sandbox that brings the app into one state, and pictures then takes the screenshot.
 * Most entries start from open, which signs in on a page below /visa, or from home, which first
 * puts cards into the sandbox's first customer. What the sandbox should hold or answer is set
 * before the page that asks for it opens.
 */
import type { Page } from '@playwright/test';
import type { Card } from '../../sandbox/areas/card/state.ts';
import type { Sandbox } from '../../sandbox/sandbox.ts';
import { address } from '../address.ts';
import { typePin } from '../keypads.ts';
import { slideTo } from '../scroll.ts';
import { openSignedIn } from '../signed-in.ts';
import { refuse } from '../test.ts';
import { pictures, unroll } from './gallery.ts';

/**
 * The entries vary these two cards by spreading them into a copy with another card_status_id, so
 * the constants stay the same for the other pictures.
 */
const digital: Card = { card_id: 41, card_type_id: 1, card_status_id: 1 };
const physical: Card = { card_id: 42, card_type_id: 2, card_status_id: 1, address: 'Carrera 7 # 45-10' };
const cards = { digitalCard: digital, physicCard: physical };
const delivery = {
  user_address_id: 'casa',
  address: 'Carrera 7 # 45-10',
  state_name: 'Cundinamarca',
  city_name: 'Bogotá',
};

/**
 * Returns a function instead of opening at once, so that the result can stand as an entry itself
 * or be called inside a longer one. open('/lock', given) signs in at address('/visa/lock', given);
 * without arguments the path is plain /visa and given is an empty object.
 */
const open =
  (path = '', given: Record<string, unknown> = {}) =>
  (page: Page, sandbox: Sandbox) =>
    openSignedIn(page, sandbox, address(`/visa${path}`, given));

/** The home of the cards, with these in place of Laura's own. */
const home =
  (tab: 'digital' | 'physical', ...own: Card[]) =>
  async (page: Page, sandbox: Sandbox) => {
    // Replaces the list before signing in, so the first load already finds these cards. When no
    // card follows the tab, own is an empty array, and the page shows its offer.
    sandbox.world.customers[0].cards = own;
    await open('', { tab })(page, sandbox);
  };

/**
 * The name has to match in full, and of several such buttons the last in the document is clicked,
 * which matters when a dialog repeats a label of the page below it.
 */
const click = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

pictures('card', {
  digital: home('digital', digital),
  'digital, revealed': async (page, sandbox) => {
    await home('digital', digital)(page, sandbox);
    await click(page, 'Ver información');
    await typePin(page.locator('app-pinkeyboard'));
    await page.getByText('Ocultar información').waitFor();
  },
  'digital, offer': async (page, sandbox) => {
    await home('digital')(page, sandbox);
    await page.getByText('IVA incluido').waitFor();
  },
  'digital, the next one costs': async (page, sandbox) => {
    await home('digital', { ...digital, card_status_id: 2 })(page, sandbox);
    await click(page, 'ACTÍVALA');
    await page.locator('app-card-cost').waitFor();
  },
  'digital, locked': home('digital', { ...digital, card_status_id: 7 }),
  'digital, being created': async (page, sandbox) => {
    await home('digital', { ...digital, card_status_id: 9 })(page, sandbox);
    await click(page, 'Bloquear');
    await page.getByRole('alertdialog').waitFor();
  },
  physical: home('physical', physical),
  'physical, revealed': async (page, sandbox) => {
    await home('physical', physical)(page, sandbox);
    await click(page, 'Ver información');
    await typePin(page.locator('app-pinkeyboard'));
    await page.getByText('Ocultar información').waitFor();
  },
  'physical, offer': home('physical'),
  'physical, requested': home('physical', { ...physical, card_status_id: 6 }),
  'physical, from a kiosk': home('physical', {
    ...physical,
    card_status_id: 6,
    pb_description: 'Centro Andino, piso 2',
  }),
  failed: async (page, sandbox) => {
    await openSignedIn(page, sandbox, '/dashboard-menu/home/permissions');
    // Queued only after signing in on another page, so that no earlier call can use up the
    // refusal. The move to /visa inside the running app then meets it.
    sandbox.next('debitcards/list', { answer: refuse(500, 'X', 'x') });
    await page.evaluate(() => window.device.go('/visa'));
    await page.locator('app-failure-state').waitFor();
  },
});

pictures('card pages', {
  lock: open('/lock', { type: 'digital', ...cards }),
  'lock, another reason': async (page, sandbox) => {
    await open('/lock', { type: 'digital', ...cards })(page, sandbox);
    await page.getByText('Otra razón').click();
    await click(page, 'BLOQUEAR');
    await page.getByText('Debes ingresar').waitFor();
  },
  'cancel, warned': async (page, sandbox) => {
    await open('/cancel', { type: 'physic', quantityOfCards: 2, ...cards })(page, sandbox);
    await page.getByText('La perdí').click();
    await click(page, 'CANCELAR');
    await page.getByRole('alertdialog').waitFor();
  },
  limits: open('/topes', { operationId: 18 }),
  'limits, refused': async (page, sandbox) => {
    await open('/topes', { operationId: 19 })(page, sandbox);
    await page.getByText('Monto máximo por compra').click();
    await page.getByLabel('Ingresa el valor').fill('2000000');
    await click(page, 'Cambiar');
    await page.getByRole('alertdialog').getByRole('button', { name: 'ok' }).click();
    await page.locator('app-limit-edit').getByRole('alert').waitFor();
  },
  activation: async (page, sandbox) => {
    await open('/active-physic', cards)(page, sandbox);
    await page.getByLabel('Código de activación').fill('tavlo1');
  },
  pin: async (page, sandbox) => {
    await open('/pin-physic', { ...cards, from: 'active-form' })(page, sandbox);
    await page.locator('#PinPhysicalCardInputPin').fill('1234');
    // Differs from the PIN above in its last digit, so the picture shows the form with two entries
    // that do not match.
    await page.locator('#PinPhysicalCardInputConfirmPin').fill('1235');
  },
  terms: async (page, sandbox) => {
    await open('/acept-terms', { addressDelivery: delivery })(page, sandbox);
    await unroll(page);
  },
  costs: async (page, sandbox) => {
    await open('/acept-terms', { addressDelivery: delivery })(page, sandbox);
    await page.locator('#AccepttermsCheckAcceptTermsAndConditions').check();
    await click(page, 'ACEPTO');
    await page.locator('#CostsResumePIva').waitFor();
  },
  'PIN of a payment': async (page, sandbox) => {
    await open('/acept-terms', { addressDelivery: delivery })(page, sandbox);
    await page.locator('#AccepttermsCheckAcceptTermsAndConditions').check();
    await click(page, 'ACEPTO');
    // The costs need no wait of their own here, because click waits until a button with this name
    // is there.
    await click(page, 'CONTINUAR');
    await page.locator('app-pinkeyboard').waitFor();
  },
  request: open('/request-visa'),
  addresses: open('/visa-address-list'),
  help: async (page, sandbox) => {
    await open('/info')(page, sandbox);
    // The price has to be there before unroll, which measures the content once: text that came
    // later would be cut off.
    await page.getByText('Envío (incluye IVA)').waitFor();
    await unroll(page);
  },
});

/** What a customer without a card meets: from the home, and from a link. */
const presentation =
  (index: number, isLink = false) =>
  async (page: Page, sandbox: Sandbox) => {
    sandbox.world.customers[0].cards = [];
    await openSignedIn(page, sandbox, '/dashboard-menu/home/permissions');
    if (isLink) await page.evaluate(() => window.device.open('tavlo://visa'));
    else {
      await page.evaluate(() => window.device.go('/dashboard-menu/home'));
      await click(page, 'Tarjetas');
      await page.locator('#HomeDivActivateCard').click();
    }
    // slideTo needs slides to move, so the text of one is awaited first. Index 1 is the digital
    // card on both ways in, while 3 is used only with the link.
    await page.locator('swiper-slide b, swiper-slide p').first().waitFor();
    await slideTo(page, index);
  };

pictures('card presentation', {
  'both cards': presentation(0),
  digital: presentation(1),
  physical: presentation(2),
  'link, digital': presentation(1, true),
  'link, the choice': presentation(3, true),
});
