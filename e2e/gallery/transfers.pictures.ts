import { address } from '../address.ts';
import { typeDigits, typePin } from '../keypads.ts';
import { openSignedIn } from '../signed-in.ts';
import { answer, refuse } from '../test.ts';
import { pictures } from './gallery.ts';

const home = '/dashboard-menu/home';
const contact = { userId: 'x', shownName: 'Andrés Rojas', contactNumber: '573123456789' };
const request = {
  amount: '50000',
  pin: '',
  recipients: 'x',
  subject: '',
  phone: '573123456789',
  displayName: 'Andrés Rojas',
};

const list = `${home}/my-money/list-contact?action=send`;
const amount = address(`${home}/send-money-transaction`, { contact, action: 'send' });
const subject = address(`${home}/send-money-confirm`, {
  request,
  name: contact.shownName,
  action: 'send',
});
const pin = address(`${home}/money-confirmation-pin`, {
  data: { ...request, subject: 'Almuerzo' },
  reference: 'sendMoney',
  costs: { commission: 0, gmf: 200 },
});

pictures('transfers', {
  recipients: (page, sandbox) => openSignedIn(page, sandbox, list),
  'recipients, failed': async (page, sandbox) => {
    sandbox.next('quib/getAvatarInfo', { answer: refuse(409, 'X', 'x') });
    await openSignedIn(page, sandbox, list);
  },
  'recipients, none': async (page, sandbox) => {
    sandbox.next('quib/getAvatarInfo', { answer: answer([]) });
    await openSignedIn(page, sandbox, list);
  },
  'recipients, not found': async (page, sandbox) => {
    await openSignedIn(page, sandbox, list);
    await page.locator('#ListContactInputSearch').fill('zoe');
  },
  'typed number': async (page, sandbox) => {
    await openSignedIn(page, sandbox, list);
    await page.locator('#ListContactButtonAddNumber').click();
    await page.locator('app-add-number #PadBtnThree').click();
  },
  amount: async (page, sandbox) => {
    await openSignedIn(page, sandbox, amount);
    await typeDigits(page, '150000');
  },
  subject: (page, sandbox) => openSignedIn(page, sandbox, subject),
  costs: async (page, sandbox) => {
    await openSignedIn(page, sandbox, subject);
    await page.locator('#SendMoneySubjectInputSubject').fill('Almuerzo');
    await page.locator('#SendMoneySubjectBtnContinue').click();
    await page.locator('#CostsResumeBtnContinue:enabled').waitFor();
  },
  'costs, too high': async (page, sandbox) => {
    sandbox.world.customers[0].balance = 50_000;
    await openSignedIn(page, sandbox, subject);
    await page.locator('#SendMoneySubjectInputSubject').fill('Almuerzo');
    await page.locator('#SendMoneySubjectBtnContinue').click();
    await page.locator('#CostsResumePNotCredit').waitFor();
  },
  pin: (page, sandbox) => openSignedIn(page, sandbox, pin),
  'pin, wrong': async (page, sandbox) => {
    sandbox.next('money/send', { answer: refuse(401, 'UNAUTHORIZED', 'x') });
    await openSignedIn(page, sandbox, pin);
    await typePin(page);
    await page.locator('app-alert').waitFor();
  },
  'pin, no answer': async (page, sandbox) => {
    sandbox.next('money/send', { lost: 'before' });
    await openSignedIn(page, sandbox, pin);
    await typePin(page);
    await page.locator('app-alert').waitFor();
  },
  'pin, repeated': async (page, sandbox) => {
    sandbox.next('money/send', { lost: 'before' });
    await openSignedIn(page, sandbox, pin);
    await typePin(page);
    await page.locator('#ModalAlertButtonEntendido').click();
    await page.locator('#PinDivHeaderClose').click();
    await page.locator('app-money-confirmation-pin').waitFor({ state: 'detached' });
    await page.evaluate((address) => window.device.go(address), pin);
    await typePin(page);
    await page.locator('app-alert').waitFor();
  },
  'order, repeated': async (page, sandbox) => {
    const order = address(`${home}/money-confirmation-pin`, {
      reference: 'transferencia',
      account: { ach_account_id: 5, ach_account_alias: 'Cuenta mamá' },
      value: '80000',
    });
    sandbox.next('cash/ach_transfer', { lost: 'before' });
    await openSignedIn(page, sandbox, order);
    await typePin(page);
    await page.locator('#ModalAlertButtonEntendido').click();
    await page.locator('app-money-confirmation-pin').waitFor({ state: 'detached' });
    await page.evaluate((address) => window.device.go(address), order);
    await typePin(page);
    await page.locator('app-alert').waitFor();
  },
  'receipt of a request': async (page, sandbox) => {
    sandbox.next('money/request', { answer: answer({ request_id: 'x' }) });
    await openSignedIn(page, sandbox, subject.replace('action=send', 'action=new-request'));
    await page.locator('#SendMoneySubjectInputSubject').fill('Almuerzo');
    await page.locator('#button-send').click();
    await page.locator('app-voucher-v2').waitFor();
  },
  receipt: async (page, sandbox) => {
    sandbox.next('money/send', { answer: answer({ sequence: 20481739 }) });
    await openSignedIn(page, sandbox, pin);
    await typePin(page);
    await page.locator('app-voucher-v2').waitFor();
  },
});
