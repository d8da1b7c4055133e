import { Component, computed, inject } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { Contract } from '@core/browser/contract';
import { FacadeDevice } from '@core/device/facade-device';
import { groupDigits } from '@core/format/digits';
import { fullPhone } from '@core/format/phone';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Moves } from '@core/navigation/moves';
import { CHANGE_NUMBER } from '@core/navigation/pages/account';
import { AccountQueries } from '@core/query/account.queries';
import { Loaded } from '@core/query/loaded';
import { injectQuery, QUERY_CLIENT } from '@core/query/query';
import { invalidate, QueryKeys } from '@core/query/query-keys';
import { SignupQueries } from '@core/query/signup.queries';
import { environment } from '@environment';
import type { ViewDidEnter, ViewWillEnter } from '@ionic/angular';
import contract from '@phosphor-icons/core/regular/file-text.svg' with { loader: 'text' };
import info from '@phosphor-icons/core/regular/info.svg' with { loader: 'text' };
import pencil from '@phosphor-icons/core/regular/pencil-simple.svg' with { loader: 'text' };
import policy from '@phosphor-icons/core/regular/shield-check.svg' with { loader: 'text' };
import cancel from '@phosphor-icons/core/regular/user-minus.svg' with { loader: 'text' };
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { ContentComponent } from '@ui/page/content.component';
import { FactComponent } from '@ui/page/fact.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { AccountCancellation } from './account-cancellation';
import { GenderChange } from './gender-change';
import { NumberUpdated } from './number-updated';

/** The backend writes ids as numbers or as texts. */
const hasId =
  (id: unknown) =>
  (record: { id: number }): boolean =>
    record.id === Number(id);

/** Who the customer is, and the door to the few changes of that. */
@Component({
  selector: 'app-my-account',
  imports: [ContentComponent, FactComponent, IconComponent, TavloHeaderComponent, WaitingComponent],
  templateUrl: './my-account.page.html',
})
export class MyAccountPage implements ViewDidEnter, ViewWillEnter {
  private readonly api = inject(FacadeApi);
  private readonly device = inject(FacadeDevice);
  private readonly alerts = inject(AlertModalController);
  private readonly account = inject(AccountQueries);
  private readonly queries = inject(QUERY_CLIENT);
  private readonly contract = inject(Contract);
  private readonly numberUpdated = inject(NumberUpdated);
  protected readonly genderChange = inject(GenderChange);
  protected readonly cancellation = inject(AccountCancellation);
  protected readonly moves = inject(Moves);

  protected readonly icons = { cancel, contract, info, pencil, policy };

  private readonly profile = injectQuery(this.account.userInfo);
  private readonly signup = inject(SignupQueries);
  private readonly countries = injectQuery(this.signup.countries);
  /** The words for what the profile holds as ids. */
  protected readonly words = new Loaded('MyAccountPage.words', async () => {
    const { constansProvider } = this.api;
    const [genders, documentTypes] = await Promise.all([
      constansProvider.getGendersSignUp(),
      constansProvider.getDocumentTypes(),
      this.queries.ensureQueryData(this.signup.countries()),
      this.queries.ensureQueryData(this.account.userInfo()),
    ]);
    return { genders, documentTypes };
  });

  protected readonly user = computed(() => this.profile().data);
  protected readonly country = computed(() =>
    this.countries().data?.find(({ list_id }) => list_id === String(this.user()?.id_country)),
  );
  /** Of the country, unless the number has another one. */
  protected readonly callingCode = computed(() => {
    const code = this.country()?.idd_root;
    return code && this.user()?.phone_number?.startsWith(code) ? code : '';
  });
  /** Without the calling code, if that stands before it. */
  protected readonly phone = computed(() => {
    const [digits, code] = [this.user()?.phone_number ?? '', this.callingCode()];
    return code ? groupDigits(digits.slice(code.length), 3, 2, ' ') : fullPhone(digits);
  });
  protected readonly documentType = computed(
    () => this.words.value()?.documentTypes.find(hasId(this.user()?.document_type))?.description,
  );
  protected readonly gender = computed(
    () => this.words.value()?.genders.find(hasId(this.user()?.gender_id))?.name,
  );

  async ionViewWillEnter(): Promise<void> {
    void invalidate(this.queries, QueryKeys.UserInfo);
    await this.words.load();
    await this.numberUpdated.tell();
  }

  ionViewDidEnter(): void {
    void this.device.analytics.trackScreen('MiCuenta');
  }

  protected infoAccountNumber = (accountNumber: string) =>
    this.alerts.open({
      type: 'info',
      title: 'Número de cuenta Tavlo',
      message: `Tu número de cuenta Tavlo es el que debes dar a otras instituciones financieras, como bancos, para que puedas mandarle dinero a tu cuenta Tavlo desde cuentas que estén fuera del sistema Tavlo.\n\nTu Número de cuenta Tavlo\n\n##${accountNumber}##`,
      actions: 'OK',
    });

  protected editPhone = () =>
    this.moves.open(CHANGE_NUMBER, {
      phoneNumber: this.phone(),
      countryCode: this.country()?.list_id,
      countryCodeLetters: this.country()?.code,
      countryCodeValue: this.callingCode(),
    });

  protected async readContract(): Promise<void> {
    void this.device.analytics.logEvent('Select_Terms_And_Conditions');
    await this.contract.open().catch((failure: unknown) => this.alerts.fromError(failure));
  }

  protected politicaDatos(): void {
    void this.device.analytics.logEvent('Select_Use_And_Protection_Policy');
    void this.device.webviewContoller.open(environment.pages.policy);
  }
}
