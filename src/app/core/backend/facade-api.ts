import { inject, Injectable, Injector, type ProviderToken } from '@angular/core';
import { ApiProvider } from './api.provider';
import { ApiProviderV2 } from './api.provider.v2';
import { AppsProvider } from './apps.provider';
import { CashProvider } from './cash.provider';
import { CorrespondentsProvider } from './correspondents.provider';
import { CreditsProvider } from './credits.provider';
import { HomeProvider } from './home.provider';
import { LoginProvider } from './login.provider';
import { MoneyProvider } from './money.provider';
import { PocketProvider } from './pocket.provider';
import { PseProvider } from './pse.provider';
import { QuibProvider } from './quib.provider';
import { RemittancesService } from './remittances.service';
import { VisaProvider } from './visa.provider';

/** The one door to the backend providers; each is created when first reached. */
@Injectable({ providedIn: 'root' })
export class FacadeApi {
  private readonly injector = inject(Injector);
  private readonly of = <Provider>(token: ProviderToken<Provider>): Provider => this.injector.get(token);

  get apiProvider() {
    return this.of(ApiProvider);
  }
  get apiProviderV2() {
    return this.of(ApiProviderV2);
  }
  get loginProvider() {
    return this.of(LoginProvider);
  }
  get moneyProvider() {
    return this.of(MoneyProvider);
  }
  get cashProvider() {
    return this.of(CashProvider);
  }
  get homeProvider() {
    return this.of(HomeProvider);
  }
  get appsProvider() {
    return this.of(AppsProvider);
  }
  get Correspondents() {
    return this.of(CorrespondentsProvider);
  }
  get creditProvider() {
    return this.of(CreditsProvider);
  }
  get pocketProvider() {
    return this.of(PocketProvider);
  }
  get pseProvider() {
    return this.of(PseProvider);
  }
  get quibProvider() {
    return this.of(QuibProvider);
  }
  get remittancesServices() {
    return this.of(RemittancesService);
  }
  get visaProvider() {
    return this.of(VisaProvider);
  }
}
