import { inject, Injectable, Injector, type ProviderToken } from '@angular/core';
import { AchProvider } from './ach.provider';
import { AdvertisingProvider } from './advertising.provider';
import { ApiProvider } from './api.provider';
import { ApiProviderV2 } from './api.provider.v2';
import { AppsProvider } from './apps.provider';
import { CashProvider } from './cash.provider';
import { ConstansProvider } from './constans.provider';
import { ContactsProvider } from './contacts.provider';
import { CorrespondentsProvider } from './correspondents.provider';
import { CreditsProvider } from './credits.provider';
import { CriptoBanexcoinService } from './cripto-banexcoin.service';
import { DeepLinksProvider } from './deep-links.provider';
import { EventsProvider } from './events.provider';
import { GoalsProvider } from './goals.provider';
import { HomeProvider } from './home.provider';
import { LocationsProvider } from './locations.provider';
import { LoginProvider } from './login.provider';
import { MapsProvider } from './maps.provider';
import { MoneyProvider } from './money.provider';
import { OptProvider } from './opt.provider';
import { OTPRetiroProvider } from './otp-retiro.provider';
import { ParametersProvider } from './parameters.provider';
import { PaygatewayProvider } from './paygateway.provider';
import { PocketProvider } from './pocket.provider';
import { PrizesProvider } from './prizes.provider';
import { PseProvider } from './pse.provider';
import { QuibProvider } from './quib.provider';
import { ReferralsService } from './referrals.service';
import { RegisterProvider } from './register.provider';
import { RemittancesService } from './remittances.service';
import { SettingsProvider } from './settings.provider';
import { SignUpProvider } from './sign-up.provider';
import { SignUpProviderV2 } from './sign-up.provider.v2';
import { SurveyProvider } from './survey.provider';
import { TavloExpressService } from './tavlo-express.service';
import { ThirdpartyProvider } from './thirdparty.provider';
import { UsersProvider } from './users.provider';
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
  get optProvider() {
    return this.of(OptProvider);
  }
  get achProvider() {
    return this.of(AchProvider);
  }
  get parametersProvider() {
    return this.of(ParametersProvider);
  }
  get loginProvider() {
    return this.of(LoginProvider);
  }
  get contactsProvider() {
    return this.of(ContactsProvider);
  }
  get moneyProvider() {
    return this.of(MoneyProvider);
  }
  get locationsProvider() {
    return this.of(LocationsProvider);
  }
  get cashProvider() {
    return this.of(CashProvider);
  }
  get deepLinksProvider() {
    return this.of(DeepLinksProvider);
  }
  get goalsProvider() {
    return this.of(GoalsProvider);
  }
  get quibProvider() {
    return this.of(QuibProvider);
  }
  get mapsProvider() {
    return this.of(MapsProvider);
  }
  get prizesProvider() {
    return this.of(PrizesProvider);
  }
  get settingsProvider() {
    return this.of(SettingsProvider);
  }
  get signUpProvider() {
    return this.of(SignUpProvider);
  }
  get events() {
    return this.of(EventsProvider);
  }
  get usersProvider() {
    return this.of(UsersProvider);
  }
  get homeProvider() {
    return this.of(HomeProvider);
  }
  get signUpProviderV2() {
    return this.of(SignUpProviderV2);
  }
  get paygatewayProvider() {
    return this.of(PaygatewayProvider);
  }
  get constansProvider() {
    return this.of(ConstansProvider);
  }
  get visaProvider() {
    return this.of(VisaProvider);
  }
  get pocketProvider() {
    return this.of(PocketProvider);
  }
  get surveyProvider() {
    return this.of(SurveyProvider);
  }
  get thirdpartyProvider() {
    return this.of(ThirdpartyProvider);
  }
  get registerProvider() {
    return this.of(RegisterProvider);
  }
  get appsProvider() {
    return this.of(AppsProvider);
  }
  get creditProvider() {
    return this.of(CreditsProvider);
  }
  get adversing() {
    return this.of(AdvertisingProvider);
  }
  get pseProvider() {
    return this.of(PseProvider);
  }
  get remittancesServices() {
    return this.of(RemittancesService);
  }
  get referralsServicio() {
    return this.of(ReferralsService);
  }
  get TavloExpressService() {
    return this.of(TavloExpressService);
  }
  get Correspondents() {
    return this.of(CorrespondentsProvider);
  }
  get OTPRetiroProvider() {
    return this.of(OTPRetiroProvider);
  }
  get CriptoBanexcoinService() {
    return this.of(CriptoBanexcoinService);
  }
}
