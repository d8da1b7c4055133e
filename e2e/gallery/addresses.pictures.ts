import { address } from '../address.ts';
import { openSignedIn } from '../signed-in.ts';
import { refuse } from '../test.ts';
import { pictures, unroll } from './gallery.ts';

const LIST = '/dashboard-menu/home/list-direction';
const EMAILS = '/dashboard-menu/home/list-email';

pictures('addresses', {
  list: async (page, sandbox) => {
    await openSignedIn(page, sandbox, LIST);
    await page.getByText('Dirección principal').waitFor();
  },
  'list, empty': async (page, sandbox) => {
    sandbox.world.customers[0].addresses = [];
    await openSignedIn(page, sandbox, LIST);
    await page.getByText('Aún no tienes').waitFor();
  },
  'list, failed': async (page, sandbox) => {
    sandbox.next('users/getaddress', { lost: 'before' });
    await openSignedIn(page, sandbox, LIST);
    await page.getByText('No encontramos').waitFor();
  },
  'delete the main one': async (page, sandbox) => {
    await openSignedIn(page, sandbox, LIST);
    await page.getByRole('button', { name: 'Eliminar Casa' }).click();
    await page.getByText('¿Estás seguro').waitFor();
  },
  'new address': async (page, sandbox) => {
    await openSignedIn(page, sandbox, LIST);
    await page.getByRole('button', { name: 'AGREGAR DIRECCIÓN' }).click();
    await page.locator('#CreateEditDirectionInputName').fill('Casa #2');
    await page.locator('#CreateEditDirectionInputName').blur();
    await unroll(page);
  },
  'change an address': async (page, sandbox) => {
    await openSignedIn(page, sandbox, LIST);
    await page.getByRole('button', { name: 'Editar Oficina' }).click();
    await page.getByText('Medellín').waitFor();
    await unroll(page);
  },
  'for a card': async (page, sandbox) => {
    const given = { special: { flowType: 'create' }, origin: 'visa', visaNewAddress: true };
    await openSignedIn(page, sandbox, address(`${LIST}/create-edit-direction`, given));
    await page.getByText('¿A dónde llegará').waitFor();
  },
  'PIN for the main one': async (page, sandbox) => {
    await openSignedIn(page, sandbox, LIST);
    await page.getByRole('button', { name: 'Eliminar Casa' }).click();
    await page.getByRole('button', { name: 'ELIMINAR' }).click();
    await page.locator('#PinBtn1').waitFor();
  },
  'PIN on a page of its own': async (page, sandbox) => {
    await openSignedIn(page, sandbox, `${EMAILS}/confirmation-pin-email`);
    await page.locator('#PinBtn1').waitFor();
  },
  'e-mails': async (page, sandbox) => {
    await openSignedIn(page, sandbox, EMAILS);
    await page.getByText('laura@correo.co').waitFor();
  },
  'new e-mail, refused': async (page, sandbox) => {
    await openSignedIn(page, sandbox, EMAILS);
    await page.getByRole('button', { name: 'Agregar' }).click();
    await page.getByLabel('Nombre personalizado').fill('Trabajo');
    await page.getByLabel('Correo electrónico').fill('laura@otro.co');
    sandbox.next('users/createaddress', {
      answer: refuse(409, 'CONFLICT', 'Correo repetido|Ya tienes este correo en tu lista.'),
    });
    await page.getByRole('button', { name: 'GUARDAR' }).click();
    await page.getByText('Correo repetido').waitFor();
  },
});
