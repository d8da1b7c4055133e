import type { Page } from '@playwright/test';
import type { Sandbox } from '../../sandbox/sandbox.ts';
import { openSignedIn, startSignedIn } from '../signed-in.ts';
import { pictures, unroll } from './gallery.ts';

const HOME = '/dashboard-menu/home';

const withoutLoans = ({ world }: Sandbox) => (world.customers[0]!.loans = []);

async function openList(page: Page, sandbox: Sandbox): Promise<void> {
  await openSignedIn(page, sandbox, `${HOME}/credit-list`);
  await page.getByText('Mis préstamos').waitFor();
}

const slideTo = (page: Page, at: number) =>
  page
    .locator('swiper-container')
    .evaluate(
      (one: Element & { swiper?: { slideTo(at: number, ms: number): void } }, to) =>
        one.swiper!.slideTo(to, 0),
      at,
    );

/** By the menu, as who has never borrowed. */
async function openIntroduction(page: Page, sandbox: Sandbox): Promise<void> {
  withoutLoans(sandbox);
  await startSignedIn(page, sandbox);
  await page.locator('#HomeDivMenu').click();
  await page.locator('#MenuDivLoans').click();
}

pictures('loans', {
  list: openList,
  'list, whole': async (page, sandbox) => {
    await openList(page, sandbox);
    await page.getByText('Vitrina').waitFor();
    // The second page comes when the first has been seen.
    await unroll(page);
    await page.getByText('Viaje a Leticia').waitFor();
    await unroll(page);
  },
  'list, finished': async (page, sandbox) => {
    await openList(page, sandbox);
    await page.getByRole('tab', { name: 'Historial' }).click();
  },
  'list, empty': async (page, sandbox) => {
    withoutLoans(sandbox);
    await openList(page, sandbox);
  },
  introduction: async (page, sandbox) => {
    await openIntroduction(page, sandbox);
    await page.getByText('$2.000.000').waitFor();
  },
  'introduction, requirements': async (page, sandbox) => {
    await openIntroduction(page, sandbox);
    await page.getByText('$2.000.000').waitFor();
    await slideTo(page, 1);
  },
  'introduction, steps': async (page, sandbox) => {
    await openIntroduction(page, sandbox);
    await page.getByText('$2.000.000').waitFor();
    await slideTo(page, 2);
  },
  'not available': async (page, sandbox) => {
    sandbox.world.customers[0]!.lender.isAvailable = false;
    await openIntroduction(page, sandbox);
    await page.getByText('Aún no cuentas').waitFor();
  },
});
