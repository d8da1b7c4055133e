import { openSignedIn, startSignedIn } from '../signed-in.ts';
import { refuse } from '../test.ts';
import { pictures } from './gallery.ts';

const home = '/dashboard-menu/home';

pictures('bank', {
  'top-up, first time': async (page, sandbox) => {
    sandbox.world.customers[0].topUps = [];
    await startSignedIn(page, sandbox);
    await page.locator('#HomeDivPutMoney').click();
    await page.getByRole('button', { name: 'Recargar' }).click();
    await page.getByRole('heading', { name: 'Recarga tu cuenta' }).waitFor();
  },
  'top-ups': (page, sandbox) => openSignedIn(page, sandbox, `${home}/my-money/pse/historic-pse`),
  'top-ups, none': async (page, sandbox) => {
    sandbox.world.customers[0].topUps = [];
    await openSignedIn(page, sandbox, `${home}/my-money/pse/historic-pse`);
  },
  'top-ups, failed': async (page, sandbox) => {
    sandbox.next('pse/historic', { answer: refuse(500, 'X', 'x') });
    await openSignedIn(page, sandbox, `${home}/my-money/pse/historic-pse`);
  },
  'top-up, one pending': async (page, sandbox) => {
    sandbox.world.customers[0].topUps[0]!.state = 'pending';
    await openSignedIn(page, sandbox, `${home}/my-money/pse/historic-pse`);
    await page.getByRole('button', { name: 'Recargar' }).click();
    await page.getByRole('alertdialog').waitFor();
  },
  favourites: (page, sandbox) => openSignedIn(page, sandbox, `${home}/my-money/pse/favorites-pse`),
  'favourite, deleted': async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${home}/my-money/pse/favorites-pse`);
    await page.getByRole('button', { name: 'Eliminar Café del Parque' }).click();
    await page.getByRole('alertdialog').waitFor();
  },
});
