import { inject, Injectable } from '@angular/core';
import { asList } from '../backend/client/readers';
import { SignUpProvider } from '../backend/sign-up/sign-up.provider';
import type { CountryRecord } from '../backend/sign-up/sign-up.types';
import type { QueryDefinition } from './query';
import { QueryKeys } from './query-keys';

/** What the pages before the first session share. */
@Injectable({ providedIn: 'root' })
export class SignupQueries {
  private readonly signUp = inject(SignUpProvider);

  countries = (): QueryDefinition<CountryRecord[]> => ({
    queryKey: [QueryKeys.Countries],
    queryFn: async () =>
      asList<CountryRecord>(await this.signUp.listCountries()).map((country) => ({
        ...country,
        // Fields choose by the text; the backend may write a number.
        list_id: String(country.list_id),
      })),
    staleTime: Infinity,
  });
}
