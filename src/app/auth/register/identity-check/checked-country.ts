import { inject, Injectable } from '@angular/core';
import type { CountryRecord } from '@core/backend/sign-up/sign-up.types';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';
import { StoredRecord } from '@core/session/stored-record';

const COLOMBIA = '57';

interface Kept {
  serial_id: string;
  country: CountryRecord;
}

/** The country of the number that an identity check is about: the check itself does not know it, and a restart forgets it. */
@Injectable({ providedIn: 'root' })
export class CheckedCountry {
  private readonly kept = new StoredRecord<Kept>(inject(StorageProvider), StorageKeys.IdentityCheck);

  keep = (serial_id: string, country: CountryRecord): Promise<void> =>
    this.kept.write({ serial_id, country });

  /**
   * Whether a check is about a number of this country. The backend finds checks by the digits alone, which
   * another country has given to somebody else: outside Colombia only this phone can know it.
   */
  async isOf(country: CountryRecord | null, serial_id: string): Promise<boolean> {
    const checked = await this.find(serial_id);
    return (checked?.idd_root ?? COLOMBIA) === country?.idd_root;
  }

  async find(serial_id: string): Promise<CountryRecord | undefined> {
    const kept = await this.kept.read();
    return String(kept.serial_id) === serial_id ? kept.country : undefined;
  }
}
