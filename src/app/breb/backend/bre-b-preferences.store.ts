import { inject, Injectable } from '@angular/core';
import { AccountQueries } from '@core/query/account.queries';
import { QUERY_CLIENT } from '@core/query/query';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';

/** What the device knows of each customer who has been here. */
@Injectable({ providedIn: 'root' })
export class BreBPreferencesStore {
  private readonly storage = inject(StorageProvider);
  private readonly queries = inject(QUERY_CLIENT);
  private readonly account = inject(AccountQueries);

  /** Whether the introduction is still to be read. A text that nobody can read was written after it. */
  async isFirstTime(): Promise<boolean> {
    const key = await this.key(StorageKeys.BreBIntroduced);
    const stored = await this.storage.get(key).catch(() => '{}');
    try {
      return (JSON.parse(stored) as { firstTime?: boolean } | null)?.firstTime ?? true;
    } catch {
      return false;
    }
  }
  setFirstTime = async (): Promise<void> =>
    this.storage.set(await this.key(StorageKeys.BreBIntroduced), { firstTime: false });

  /** When the documents were accepted, on the backend's clock; empty when they were not. */
  getConsented = async (): Promise<string> =>
    this.key(StorageKeys.BreBConsented)
      .then((key) => this.storage.get(key))
      .catch(() => '');
  setConsented = async (timestamp: string): Promise<void> =>
    this.storage.set(await this.key(StorageKeys.BreBConsented), timestamp);

  private async key(name: string): Promise<string> {
    const { phone_number } = await this.queries.ensureQueryData(this.account.userInfo());
    return `${name}:${phone_number}`;
  }
}
