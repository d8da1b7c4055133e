import { Component, computed, inject, input, linkedSignal, signal, viewChild } from '@angular/core';
import type { UserInfo } from '@core/backend/account/account.types';
import { backendError, BareFailure, failureText } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { FacadeDevice } from '@core/device/facade-device';
import { fullPhone } from '@core/format/phone';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Changes } from '@core/messages/changes';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { PROFILE, type VERIFY_NUMBER } from '@core/navigation/pages/account';
import { QUERY_CLIENT } from '@core/query/query';
import { QueryKeys } from '@core/query/query-keys';
import { StorageKeys } from '@core/session/storage.provider';
import type { ViewDidEnter } from '@ionic/angular';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { UnderKeyboardDirective } from '@ui/page/under-keyboard.directive';
import { SentCodeComponent } from '@ui/sent-code/sent-code.component';
import { NumberUpdated } from './number-updated';

const TITLE = 'Se ha presentado un inconveniente';
const WRONG_CODE =
  'El código que ingresaste está errado o ya se venció. Por favor solicita uno nuevo e intenta de nuevo.';
const ALREADY_YOURS = {
  title: 'Este ya es tu número',
  message: 'Escribe el código que recibiste para terminar el cambio.',
};

const isWrongCode = (failure: unknown): boolean =>
  failure instanceof BareFailure || backendError(failure).message === 'WRONG_OTP';

/** The code that went to the new phone number changes it. */
@Component({
  selector: 'app-account-verify-pin',
  imports: [ContentComponent, FooterComponent, SentCodeComponent, TavloHeaderComponent],
  templateUrl: './account-verify-pin.page.html',
  hostDirectives: [UnderKeyboardDirective],
})
export class AccountVerifyPinPage implements Takes<typeof VERIFY_NUMBER>, ViewDidEnter {
  private readonly settings = inject(FacadeApi).settingsProvider;
  private readonly device = inject(FacadeDevice);
  private readonly alerts = inject(AlertModalController);
  private readonly changes = inject(Changes);
  private readonly numberUpdated = inject(NumberUpdated);
  private readonly queries = inject(QUERY_CLIENT);
  protected readonly moves = inject(Moves);

  readonly phoneNumber = input('');
  readonly countryCode = input('');
  readonly countryCodeId = input('');
  readonly verificationId = input('');

  /** Only the latest code counts. */
  private readonly sentId = linkedSignal(() => this.verificationId());
  private readonly fullNumber = computed(() => this.countryCode() + this.phoneNumber());
  protected readonly number = computed(() => fullPhone(this.fullNumber()));
  private readonly boxes = viewChild.required(SentCodeComponent);
  protected readonly code = signal('');

  ionViewDidEnter(): void {
    this.boxes().begin();
    this.boxes().focus();
  }

  protected resend = async (): Promise<void> => {
    const phone = { country_code: this.countryCode(), phone_number: this.phoneNumber() };
    this.sentId.set(await this.settings.changePhoneNumber(phone));
  };
  protected explain = (failure: unknown) => {
    // The number is taken, but by this account: only the answer to its change was lost.
    const user = this.queries.getQueryData<UserInfo>([QueryKeys.UserInfo]);
    return user?.phone_number === this.fullNumber() ? ALREADY_YOURS : failureText(failure, TITLE);
  };

  protected async onEditPhoneNumber(): Promise<void> {
    const changed = await this.changes.make(() => this.change(), {
      where: 'AccountVerifyPinPage.onEditPhoneNumber',
      advice: 'Mira en tu cuenta cuál es tu número antes de intentarlo de nuevo.',
      // Whoever looks there does not find the one of before; whoever stays can send the code again.
      look: () => void this.queries.resetQueries({ queryKey: [QueryKeys.UserInfo] }),
      refused: async (failure) => {
        void this.device.tapticEngine.error();
        const words = failureText(failure, TITLE);
        if (isWrongCode(failure)) words.message = WRONG_CODE;
        this.boxes().focusAfter(await this.alerts.fromError(failure, words));
      },
    });
    this.code.set('');
    if (!changed) return;
    void this.device.analytics.logEvent('Change_Number');
    // Whoever closes the application now finds the new number at the next start.
    await this.device.storageProvider.set(StorageKeys.Phone, this.fullNumber());
    await this.numberUpdated.note();
    await this.moves.returnTo(PROFILE);
  }

  /** When the answer was lost, a code that was right is refused from then on: the profile knows better. */
  private async change(): Promise<void> {
    await this.device.storageProvider.forgetOwner(this.fullNumber());
    try {
      await this.settings.editPhoneNumber(this.sentId(), this.code(), Number(this.countryCodeId()));
    } catch (failure) {
      // Where that does not come either, nobody knows.
      const { phone_number } = await this.settings.getUser();
      if (phone_number !== this.fullNumber()) throw failure;
    }
  }
}
