import type { Page } from '@playwright/test';

/** What the identity provider has read from a document. */
export const PERSON = {
  first_name: 'VALENTINA',
  last_name: 'RUIZ',
  document_number: '1105550000',
  date_of_birth: '1995-04-12',
  date_of_issue: '2013-05-02',
  gender: 'F',
};

/** The steps of a registration, from the first start on; the number 300 555 0000 is free. */
export const register = (page: Page) => {
  return {
    async phone(phone = '3005550000', { code = '', country = '' } = {}) {
      await page.goto('/');
      await page.getByText('REGISTRARME').click();
      if (code) {
        await page.locator('#GuestCodeInputCode').fill(code);
        await page.locator('#GuestCodeBtnContinue').click();
      } else await page.getByText('NO TENGO CÓDIGO').click();
      // Until then it keeps the focus to itself.
      await page.locator('app-referral-code').waitFor({ state: 'detached' });
      if (country) {
        await page.locator('#RegisterSlctCountry').click();
        await page.getByText(country).click();
      }
      // Its text ticks the box too, as far as the link in it.
      await page.getByText('He leído y acepto la').click({ position: { x: 60, y: 12 } });
      await this.number(phone);
    },

    async number(phone: string) {
      await page.locator('#RegisterInputPhone').fill('');
      await page.locator('#RegisterInputPhone').pressSequentially(phone);
      // Some tap twice.
      await page.locator('#RegisterBtnSendCode').dblclick({ delay: 60 });
    },

    async code(code = '1234') {
      await page.locator('#VerifyPinInputCode').fill(code);
      await page.locator('#VerifyPinBtnContinue').click();
    },

    async email(age: 'mayor' | 'menor' = 'mayor', email = 'valentina@correo.co') {
      await page.locator('#EmailInputEmail').fill(email);
      await page.locator('#EmailInputEmailConfirm').fill(email);
      await page.getByText(`Soy ${age} de edad`).click();
      await page.getByRole('checkbox', { name: 'Autorizo a Tavlo' }).check();
      await page.locator('#EmailBtnContinue').click();
    },

    /** On the provider's page. */
    async identity(outcome: 'Aprobar' | 'Dejar en revisión' | 'Rechazar' | 'Salir sin terminar') {
      await page.locator('#RedirectScanDocBtn').click();
      await page.frameLocator('iframe').getByText(outcome).click();
    },

    summary: () => page.locator('#resumenConfirmBtn').click(),

    async pin(pin = '2580') {
      await page.locator('#PinInsertInputPin').fill(pin);
      await page.locator('#PinInsertInputPinVerify').fill(pin);
      await page.locator('#PinInsertBtnContinue').click();
    },

    async contract() {
      await page.getByRole('checkbox', { name: 'He leído y acepto el contrato' }).check();
      await page.locator('#AcceptTermsBtnFinish').click();
    },
  };
};
