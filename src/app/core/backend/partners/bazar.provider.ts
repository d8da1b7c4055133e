import { inject, Injectable } from '@angular/core';
import { ApiProvider, TOKEN } from '../client/api.provider';
import { asList, unlessRefused, withText } from '../client/readers';

/** Where the service of a partner opens; a deep link names one that the application leads to itself. */
export const LandingType = {
  NOT_DEFINED: 0,
  BROWSER: 1,
  WEBVIEW: 2,
  DEEPLINK_WEBVIEW: 3,
  DEEPLINK_BROWSER: 4,
} as const;

/** A service of a partner, in the store. */
export interface BazarLanding {
  bazar_landing_id: number;
  /** One of `LandingType`. */
  landing_type_id: number;
  url: string;
  /** Otherwise it is only announced. */
  is_available: boolean;
  /** "BANEXCOIN" marks the crypto partner's. */
  global_vars: string;
  list: {
    title: string;
    description: string;
    /** An address. */
    image: string;
  };
}

/** The partner store. */
@Injectable({ providedIn: 'root' })
export class BazarProvider {
  private readonly api = inject(ApiProvider);

  getLandings = async (): Promise<BazarLanding[]> =>
    asList(unlessRefused(await this.api.ask('home/bazar/getLandings', TOKEN)));

  /** Lets the crypto partner know the customer's data; answers the address of its page. */
  aceptTerms = async (): Promise<{ url: string }> => {
    const terms = { enum: 'HABEAS_DATA_BANEXCOIN', content: 'html content agreement' };
    return withText(await this.api.POST('agreements/acceptAgreement', terms, TOKEN), 'url');
  };
}
