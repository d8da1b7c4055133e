import { inject, Injectable } from '@angular/core';
import { AccountQueries } from '@core/query/account.queries';
import { QUERY_CLIENT } from '@core/query/query';
import { StorageProvider } from '@core/session/storage.provider';
import { StoredRecord } from '@core/session/stored-record';

/** What the device knows of each customer who has been here. */
@Injectable({ providedIn: 'root' })
export class BreBPreferencesStore {
  private readonly storage = inject(StorageProvider);
  private readonly queries = inject(QUERY_CLIENT);
  private readonly account = inject(AccountQueries);

  /** Whether the introduction is still to be read. */
  isFirstTime = async (): Promise<boolean> => (await (await this.introduction()).read()).firstTime ?? true;
  setFirstTime = async (): Promise<void> => (await this.introduction()).write({ firstTime: false });

  /** When the documents were accepted, on the backend's clock; empty when they were not. */
  getConsented = async (): Promise<string> =>
    this.key('bre-b-consented')
      .then((key) => this.storage.get(key))
      .catch(() => '');
  setConsented = async (timestamp: string): Promise<void> =>
    this.storage.set(await this.key('bre-b-consented'), timestamp);

  private introduction = async () =>
    new StoredRecord<{ firstTime: boolean }>(this.storage, await this.key('bre-b-first-time'));

  private async key(name: string): Promise<string> {
    const { phone_number } = await this.queries.ensureQueryData(this.account.userInfo());
    return `${name}:${phone_number}`;
  }
}
