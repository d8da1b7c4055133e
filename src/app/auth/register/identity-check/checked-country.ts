import { inject, Injectable } from '@angular/core';
import type { CountryRecord } from '@core/backend/sign-up/sign-up.types';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';
import { StoredRecord } from '@core/session/stored-record';

const COLOMBIA = '57';

/** The country of the number that an identity check is about: the check itself does not know it, and a restart forgets it. */
@Injectable({ providedIn: 'root' })
export class CheckedCountry {
  /** By check: several people may register on one phone, and wait for a decision. */
  private readonly kept = new StoredRecord<Record<string, CountryRecord>>(
    inject(StorageProvider),
    StorageKeys.IdentityCheck,
  );

  keep = (serial_id: string, country: CountryRecord): Promise<void> =>
    this.kept.merge({ [serial_id]: country });

  /**
   * Whether a check is about a number of this country. The backend finds checks by the digits alone, which
   * another country has given to somebody else: outside Colombia only this phone can know it.
   */
  async isOf(country: CountryRecord | null, serial_id: string): Promise<boolean> {
    const checked = await this.find(serial_id);
    return (checked?.idd_root ?? COLOMBIA) === country?.idd_root;
  }

  find = async (serial_id: string): Promise<CountryRecord | undefined> => (await this.kept.read())[serial_id];
}
