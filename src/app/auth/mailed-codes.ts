import { inject, Injectable } from '@angular/core';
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
 * Android may end the application while the customer looks up the code in the mail. Another one would make that
 * code worthless, and after three within an hour none is sent.
 */
@Injectable({ providedIn: 'root' })
export class MailedCodes {
  private readonly kept = new StoredRecord<Record<Purpose, MailedCode>>(
    inject(StorageProvider),
    StorageKeys.MailedCodes,
  );
  /** Only those of before this start: whoever comes back to a page in the same one gets a new code. */
  private readonly earlier = this.kept.read();

  /** Once, the id of a code that may still be in the customer's hands. */
  async takeUp(purpose: Purpose, phone: string): Promise<string | undefined> {
    const earlier = await this.earlier;
    const code = earlier[purpose];
    delete earlier[purpose];
    return code?.phone === phone && Math.abs(Date.now() - code.date) < VALID ? code.id : undefined;
  }

  keep(purpose: Purpose, phone: string, id: string): string {
    void this.kept.merge({ [purpose]: { id, phone, date: Date.now() } }).catch(() => undefined);
    return id;
  }
}
