/*
 * Pictures the communities: list, detail page, terms, awards, answers and marketplace. Pages that
 * are normally reached from another one expect data from it, so the entries sign in straight at
 * their address with that data, often built by record. The state of the sandbox, such as a
 * membership from joined or a newer version of the terms, has to be set before signing in. For
 * several long pages a text is awaited first, and unroll then enlarges the window for the picture.
 */
import type { Page } from '@playwright/test';
import { COMMUNITIES } from '../../sandbox/areas/communities/catalogue.ts';
import { communityOf, join } from '../../sandbox/areas/communities/membership.ts';
import type { Sandbox } from '../../sandbox/sandbox.ts';
import { address } from '../address.ts';
import { openSignedIn } from '../signed-in.ts';
import { pictures, unroll } from './gallery.ts';

const HOME = '/dashboard-menu/home';
const LIST = `${HOME}/community-list`;
const DETAIL = `${LIST}/community-details-active`;

/** What the pages hand on of a community. */
const record = (id: number) => {
  // An id that the catalogue lacks makes the destructuring throw, so a wrong number ends the entry
  // at once. The fields are renamed to those handed to the pages: colours[0] becomes first_color
  // and colours[1] second_color.
  const { name, type, colours, summary, features } = COMMUNITIES.find((one) => one.id === id)!;
  return {
    vault_id: id,
    type_vault: type,
    name_vault: name,
    logo: `/outside/comunidades/${id}.svg`,
    first_color: colours[0],
    second_color: colours[1],
    internal_description_vault: summary,
    main_features: features,
    provider_id: 7,
  };
};

/**
 * The provider is the same 7 that record sets as provider_id, so the two agree.
 */
const special = { special: { provider: 7, community: record(21) } };

/** Laura is a member, as if she had joined long ago. */
function joined({ world }: Sandbox, id: number): void {
  const [laura] = world.customers;
  const community = communityOf(id, world);
  // join gets a copy without guests, and the community in the world keeps its own. The new vault
  // has to be added at the end of the list, because the next line sets status and balance on the
  // last one.
  join(laura, { ...community, guests: undefined });
  Object.assign(laura.vaults.at(-1)!, { status: 1, balance: 845_000 });
}

/**
 * Hands over only the id, unlike the full record that the terms get. Waiting for the features lets
 * a following unroll measure a filled page.
 */
async function open(page: Page, sandbox: Sandbox, vault_id: number): Promise<void> {
  await openSignedIn(page, sandbox, address(DETAIL, { community: { vault_id } }));
  await page.getByText('Principales características').waitFor();
}

pictures('communities', {
  list: async (page, sandbox) => {
    await openSignedIn(page, sandbox, LIST);
    await page.getByText('Manos Unidas').waitFor();
  },
  'list, to join': async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${LIST}?addCommunity=true`);
    await page.getByText('Fondo Raíces').waitFor();
  },
  'list, failed': async (page, sandbox) => {
    // Queues four losses for the same path, so that a page that repeats the call up to three times
    // still gets nothing and shows its failure.
    for (let call = 0; call < 4; call++) sandbox.next('pockets/v1/getvaultstouser', { lost: 'before' });
    await openSignedIn(page, sandbox, LIST);
    await page.getByText('No pudimos').waitFor();
  },
  'to join': async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${LIST}?addCommunity=true`);
    // Looks for the button inside the row with this name, since other rows have buttons too.
    await page.locator('app-cofres-lista', { hasText: 'Familia Aurora' }).getByRole('button').click();
    await page.getByText('ACTIVAR').waitFor();
  },
  'to join, closed': async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${LIST}?addCommunity=true`);
    await page.getByText('Club Cóndor').scrollIntoViewIfNeeded();
    await page.locator('app-cofres-lista', { hasText: 'El Faro' }).getByRole('button').click();
    await page.getByText('ACTIVAR').waitFor();
  },
  community: async (page, sandbox) => {
    await open(page, sandbox, 21);
    await unroll(page);
  },
  'community, without goals': async (page, sandbox) => {
    sandbox.world.customers[0].goals = [];
    await open(page, sandbox, 21);
    await unroll(page);
  },
  'community, no way out': async (page, sandbox) => {
    // 25 and 26 are joined first, whereas 21 and 11 are opened as the sandbox has them.
    joined(sandbox, 25);
    await open(page, sandbox, 25);
  },
  'community, crypto': async (page, sandbox) => {
    joined(sandbox, 26);
    await open(page, sandbox, 26);
  },
  pocket: async (page, sandbox) => {
    await open(page, sandbox, 11);
    await unroll(page);
  },
  'community, options': async (page, sandbox) => {
    await open(page, sandbox, 21);
    await page.getByRole('button', { name: 'Más opciones' }).click();
    await page.getByText('Abandonar').waitFor();
  },
  'community, leaving': async (page, sandbox) => {
    await open(page, sandbox, 21);
    await page.getByRole('button', { name: 'Más opciones' }).click();
    await page.getByText('Abandonar').click();
    await page.locator('ion-alert').waitFor();
  },
  'community, new terms': async (page, sandbox) => {
    // Raised before the page opens, so that the customer meets terms newer than the known ones.
    // The first community of the world has to be number 21, the one opened next.
    sandbox.world.communities[0].termsVersion++;
    await open(page, sandbox, 21);
    await page.locator('ion-alert').waitFor();
  },
  'community, money in': async (page, sandbox) => {
    await open(page, sandbox, 21);
    await page.getByRole('button', { name: 'Meter dinero' }).click();
    await page.locator('#PadBtnFive').click();
  },
  'community, money out': async (page, sandbox) => {
    await open(page, sandbox, 21);
    await page.getByRole('button', { name: 'Sacar dinero' }).click();
    // The pad is only awaited here, so no digit is typed, while the entry above presses the 5.
    await page.locator('#PadBtnFive').waitFor();
  },
  'terms, to join': async (page, sandbox) => {
    const given = { community: record(26), action: 'NO_TIENE_COFRES', isBanexCoin: true };
    await openSignedIn(page, sandbox, address(`${DETAIL}/community-terms`, given));
    await page.getByText('reglas de ahorro').waitFor();
    await unroll(page);
  },
  'terms, changed': async (page, sandbox) => {
    const given = { community: record(21), action: 'CAMBIO_TERMINOS' };
    await openSignedIn(page, sandbox, address(`${DETAIL}/community-terms`, given));
    await page.getByText('reglas de ahorro').waitFor();
    await unroll(page);
  },
  'terms, refused': async (page, sandbox) => {
    const given = { community: record(21), action: 'CAMBIO_TERMINOS' };
    await openSignedIn(page, sandbox, address(`${DETAIL}/community-terms`, given));
    await page.getByText('NO acepto').click();
    await page.locator('ion-alert').waitFor();
  },
  awards: async (page, sandbox) => {
    await openSignedIn(page, sandbox, address(`${DETAIL}/community-awards`, { community: record(21) }));
    await page.getByText('Reclamado el').first().waitFor();
  },
  answers: async (page, sandbox) => {
    await openSignedIn(page, sandbox, address(`${DETAIL}/community-faq`, { community: record(21) }));
    await page.getByText('¿Quién cuida mi dinero?').click();
  },
  'inscription, under way': (page, sandbox) =>
    openSignedIn(page, sandbox, `${HOME}/community-response-webview?status=1`),
  'inscription, failed': (page, sandbox) =>
    openSignedIn(page, sandbox, `${HOME}/community-response-webview?status=2`),
  'marketplace, address': (page, sandbox) =>
    openSignedIn(page, sandbox, address(`${HOME}/community-add-address`, special)),
  'marketplace, main address': (page, sandbox) =>
    openSignedIn(page, sandbox, address(`${HOME}/community-confirm-pin`, special)),
  marketplace: async (page, sandbox) => {
    await openSignedIn(page, sandbox, address(`${HOME}/community-marketplace`, special));
    await page.frameLocator('iframe').getByText('Licuadora').waitFor();
  },
  'marketplace, goal': async (page, sandbox) => {
    await openSignedIn(page, sandbox, address(`${HOME}/community-marketplace`, special));
    // Locators of the page do not look into an iframe, hence frameLocator for the click. The field
    // awaited next belongs to the app's own page around the frame.
    await page.frameLocator('iframe').getByText('Curso de inglés').click();
    await page.getByLabel('Valor').waitFor();
  },
});
