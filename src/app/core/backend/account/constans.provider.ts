import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { StorageKeys, StorageProvider } from '../../session/storage.provider';
import { StoredRecord } from '../../session/stored-record';
import { ApiProvider } from '../client/api.provider';
import { ApiContext } from '../client/http-payload.interceptors';
import { asList } from '../client/readers';
import type { DocumentTypeRecord, GenderRecord } from '../sign-up/sign-up.types';

type Catalogues = Record<string, unknown[]>;

/** The catalogues of the forms, and the feed of the home page. */
@Injectable({ providedIn: 'root' })
export class ConstansProvider {
  private readonly api = inject(ApiProvider);
  private readonly http = inject(HttpClient);
  private readonly stored = new StoredRecord<Catalogues>(inject(StorageProvider), StorageKeys.Catalogues);
  private readonly catalogues = this.stored.read();

  getGendersSignUp = async (): Promise<GenderRecord[]> => asList(await this.api.ask('signup/genders'));
  getDocumentTypesSignUp = async (): Promise<DocumentTypeRecord[]> =>
    asList(await this.api.ask('signup/documentTypes'));

  getGenders = () => this.getConstant<GenderRecord>('genders');
  getDocumentTypes = () => this.getConstant<DocumentTypeRecord>('documentTypes');

  /** A catalogue that the device keeps once it has it. */
  async getConstant<Item>(name: string): Promise<Item[]> {
    const catalogues = await this.catalogues;
    if (!catalogues[name]?.length) {
      catalogues[name] = asList(await this.api.ask(`signup/${name}`));
      await this.stored.write(catalogues);
    }
    return catalogues[name] as Item[];
  }

  getHome = <Item>(page_number = 1, items_per_page = 7): Promise<{ items: Item[] }> =>
    firstValueFrom(
      this.http.post<{ items: Item[] }>(
        '/home/feed',
        { page_number, items_per_page },
        { context: ApiContext },
      ),
    );
}
