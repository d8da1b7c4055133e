import { Component, computed, inject, signal } from '@angular/core';
import { isRefusal } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import spinner from '@phosphor-icons/core/bold/circle-notch-bold.svg' with { loader: 'text' };
import { OnlyNumbersLettersDirective } from '@ui/code-input/only-numbers-letters.directive';
import { IconComponent } from '@ui/icon/icon.component';
import { TavloInputComponent } from '@ui/input/input.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { SignUpEvents } from '../sign-up-events';
import { setReferalcode } from '../store/register.state';
import { RegisterStore } from '../store/register.store';

/** Asks for the code of an invitation or a promotion; what is accepted waits in the store for the new account. */
@Component({
  selector: 'app-referral-code',
  imports: [IconComponent, OnlyNumbersLettersDirective, TavloInputComponent],
  templateUrl: './referral-code.modal.html',
  hostDirectives: [OwnModalDirective],
})
export class ReferralCodeModal {
  private readonly referrals = inject(FacadeApi).referralsServicio;
  private readonly register = inject(RegisterStore);
  private readonly events = inject(SignUpEvents);
  private readonly alerts = inject(AlertModalController);
  private readonly overlay = inject(OwnModalDirective);

  protected readonly spinner = spinner;
  protected readonly code = signal('');
  protected readonly isTouched = signal(false);
  protected readonly loadingRefereal = signal(false);
  private readonly invalidCode = signal('');

  protected readonly referalCodeError = computed(() => {
    if (!this.isTouched()) return '';
    if (!this.code()) return 'Ingresa el código';
    return this.code().length < 5 || this.code() === this.invalidCode() ? 'Código invalido' : '';
  });

  protected handleCancelRefera = () => this.overlay.dismiss();

  protected async handleSaveReferal(): Promise<void> {
    this.isTouched.set(true);
    if (this.referalCodeError() || this.loadingRefereal()) return;
    const code = this.code();
    this.loadingRefereal.set(true);
    try {
      if (!(await this.validateReferalCode(code))) return this.invalidCode.set(code);
    } catch (failure) {
      // Nobody has judged the code: it can be sent again.
      return void (await this.alerts.fromError(failure));
    } finally {
      this.loadingRefereal.set(false);
    }
    this.events.log('Insert Promotional Code', { Code: code });
    this.register.dispatch(setReferalcode({ referalCode: code }));
    await this.overlay.dismiss();
  }

  private async validateReferalCode(code: string): Promise<boolean> {
    try {
      return (await this.referrals.checkCode(code)).valid;
    } catch (failure) {
      if (isRefusal(failure)) return false;
      throw failure;
    }
  }
}
