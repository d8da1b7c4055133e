import { inject, Injectable } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';
import { StoredRecord } from '@core/session/stored-record';

type Purpose = 'newDevice' | 'forgottenPin';

interface MailedCode {
  id: string;
  phone: string;
  date: number;
}

const VALID = 10 * 60_000;

/**
 * Codes that prove to whom an account belongs, by their ids. The system may end the application while the customer
 * looks up such a code in the mail: another one would make it worthless, and after three within an hour none is sent.
 */
@Injectable({ providedIn: 'root' })
export class MailedCodes {
  private readonly api = inject(FacadeApi);
  private readonly kept = new StoredRecord<Record<Purpose, MailedCode>>(
    inject(StorageProvider),
    StorageKeys.MailedCodes,
  );
  /** Those of before this start; within it every visit of a page gets a new one. */
  private readonly earlier = this.kept.read();

  /** The code that may still be in the customer's hands; only once, as it may also be lost. */
  async takeUp(purpose: Purpose, phone: string): Promise<string | undefined> {
    const earlier = await this.earlier;
    const code = earlier[purpose];
    delete earlier[purpose];
    return code?.phone === phone && Math.abs(Date.now() - code.date) < VALID ? code.id : undefined;
  }

  async send(purpose: Purpose, phone: string): Promise<string> {
    const id = await this.order(purpose, phone);
    this.keep(purpose, { id, phone, date: Date.now() });
    return id;
  }

  /** It has served, and does so only once. */
  forget = (purpose: Purpose): void => this.keep(purpose);

  private keep(purpose: Purpose, code?: MailedCode): void {
    void this.kept.merge({ [purpose]: code }).catch(() => undefined);
  }

  private async order(purpose: Purpose, phone: string): Promise<string> {
    const { loginProvider, settingsProvider } = this.api;
    if (purpose === 'forgottenPin') return settingsProvider.sendVerificationNumberForgottenPin(phone);
    return (await loginProvider.sendVerificationNumberImei(phone)).verification_id;
  }
}
