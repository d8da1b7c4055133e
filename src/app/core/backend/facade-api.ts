import { Injectable } from '@angular/core';
import { facadeOf } from '../facade';
import { AdvertisingProvider } from './account/advertising.provider';
import { AppsProvider } from './account/apps.provider';
import { ConstansProvider } from './account/constans.provider';
import { ContactsProvider } from './account/contacts.provider';
import { DeepLinksProvider } from './account/deep-links.provider';
import { EventsProvider } from './account/events.provider';
import { HomeProvider } from './account/home.provider';
import { LocationsProvider } from './account/locations.provider';
import { OptProvider } from './account/opt.provider';
import { ParametersProvider } from './account/parameters.provider';
import { SettingsProvider } from './account/settings.provider';
import { UsersProvider } from './account/users.provider';
import { AchProvider } from './bank/ach.provider';
import { PaygatewayProvider } from './bank/paygateway.provider';
import { PseFavoritesService } from './bank/pse-favorites.service';
import { PseProvider } from './bank/pse.provider';
import { RemittancesService } from './bank/remittances.service';
import { VisaProvider } from './card/visa.provider';
import { ApiProvider } from './client/api.provider';
import { ApiProviderV2 } from './client/api.provider.v2';
import { CreditsProvider } from './loans/credits.provider';
import { CashProvider } from './money/cash.provider';
import { CorrespondentsProvider } from './money/correspondents.provider';
import { MapsProvider } from './money/maps.provider';
import { MoneyProvider } from './money/money.provider';
import { OTPRetiroProvider } from './money/otp-retiro.provider';
import { TavloExpressService } from './money/tavlo-express.service';
import { BazarProvider } from './partners/bazar.provider';
import { CriptoBanexcoinService } from './partners/cripto-banexcoin.service';
import { PublicIpProvider } from './partners/public-ip.provider';
import { SurveyProvider } from './partners/survey.provider';
import { ThirdpartyProvider } from './partners/thirdparty.provider';
import { GoalsProvider } from './savings/goals.provider';
import { PocketProvider } from './savings/pocket.provider';
import { PrizesProvider } from './savings/prizes.provider';
import { QuibProvider } from './savings/quib.provider';
import { ReferralsService } from './savings/referrals.service';
import { DiditService } from './sign-up/didit.service';
import { LoginProvider } from './sign-up/login.provider';
import { RegisterProvider } from './sign-up/register.provider';
import { SignUpProvider } from './sign-up/sign-up.provider';
import { SignUpProviderV2 } from './sign-up/sign-up.provider.v2';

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
  bazarProvider: BazarProvider,
  diditService: DiditService,
  pseFavorites: PseFavoritesService,
  publicIp: PublicIpProvider,
}) {}
