import { inject, Injectable } from '@angular/core';
import type { AchBank } from '../bank/ach.types';
import { ApiProvider } from '../client/api.provider';
import { asList, unlessRefused } from '../client/readers';

/** The banks of the country. */
@Injectable({ providedIn: 'root' })
export class ParametersProvider {
  private readonly api = inject(ApiProvider);

  getListBanks = async (): Promise<AchBank[]> =>
    asList(unlessRefused(await this.api.ask('parameters/banks_list')));
}
