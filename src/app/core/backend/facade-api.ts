import { Injectable } from '@angular/core';
import { facadeOf } from '../facade';
import { AchProvider } from './ach.provider';
import { AdvertisingProvider } from './advertising.provider';
import { ApiProvider } from './client/api.provider';
import { ApiProviderV2 } from './client/api.provider.v2';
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

/** The one door to the backend providers. */
@Injectable({ providedIn: 'root' })
export class FacadeApi extends facadeOf({
  apiProvider: ApiProvider,
  apiProviderV2: ApiProviderV2,
  optProvider: OptProvider,
  achProvider: AchProvider,
  parametersProvider: ParametersProvider,
  loginProvider: LoginProvider,
  contactsProvider: ContactsProvider,
  moneyProvider: MoneyProvider,
  locationsProvider: LocationsProvider,
  cashProvider: CashProvider,
  deepLinksProvider: DeepLinksProvider,
  goalsProvider: GoalsProvider,
  quibProvider: QuibProvider,
  mapsProvider: MapsProvider,
  prizesProvider: PrizesProvider,
  settingsProvider: SettingsProvider,
  signUpProvider: SignUpProvider,
  events: EventsProvider,
  usersProvider: UsersProvider,
  homeProvider: HomeProvider,
  signUpProviderV2: SignUpProviderV2,
  paygatewayProvider: PaygatewayProvider,
  constansProvider: ConstansProvider,
  visaProvider: VisaProvider,
  pocketProvider: PocketProvider,
  surveyProvider: SurveyProvider,
  thirdpartyProvider: ThirdpartyProvider,
  registerProvider: RegisterProvider,
  appsProvider: AppsProvider,
  creditProvider: CreditsProvider,
  adversing: AdvertisingProvider,
  pseProvider: PseProvider,
  remittancesServices: RemittancesService,
  referralsServicio: ReferralsService,
  TavloExpressService,
  Correspondents: CorrespondentsProvider,
  OTPRetiroProvider,
  CriptoBanexcoinService,
}) {}
