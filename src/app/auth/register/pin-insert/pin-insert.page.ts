import { Component, computed, inject, signal } from '@angular/core';
import { AnalyticsProvider } from '@core/device/analytics.provider';
import { consecutiveDigits, sameDigits } from '@core/forms/pin-rules';
import { Moves } from '@core/navigation/moves';
import type { ViewWillEnter } from '@ionic/angular';
import { TavloButtonComponent } from '@ui/button/button.component';
import { TavloCodeInputComponent } from '@ui/code-input/code-input.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { UnderKeyboardDirective } from '@ui/page/under-keyboard.directive';
import { CONTRACT } from '../pages';
import { RegisterHeaderComponent } from '../register-header.component';
import { SignUpEvents } from '../sign-up-events';
import { setPin } from '../store/register.state';
import { RegisterStore } from '../store/register.store';

/** The PIN of the new account, typed twice. */
@Component({
  selector: 'app-pin-insert',
  imports: [
    ContentComponent,
    FooterComponent,
    RegisterHeaderComponent,
    TavloButtonComponent,
    TavloCodeInputComponent,
  ],
  templateUrl: './pin-insert.page.html',
  hostDirectives: [UnderKeyboardDirective],
})
export class RegisterPinInsertPage implements ViewWillEnter {
  private readonly analytics = inject(AnalyticsProvider);
  private readonly register = inject(RegisterStore);
  private readonly events = inject(SignUpEvents);
  private readonly moves = inject(Moves);

  protected readonly pin = signal('');
  protected readonly verifyPin = signal('');
  protected readonly isPrvate = signal(true);
  protected readonly isPrivateValidate = signal(true);

  protected readonly rules = computed(() => [
    { text: 'PIN de 4 Digitos', isBroken: this.pin().length < 4 },
    {
      text: 'No uses hasta 3 digitos repetidos (Ej.111, 222, 333 etc)',
      isBroken: sameDigits(this.pin()),
    },
    {
      text: 'No uses hasta 3 digitos consecutivos (Ej.123, 456, 789 etc)',
      isBroken: consecutiveDigits(this.pin()),
    },
  ]);
  protected readonly verifyPinError = computed(() => this.pin() !== this.verifyPin());
  private readonly isAllowed = computed(() => !this.rules().some(({ isBroken }) => isBroken));
  /** Complete, and still not allowed. */
  protected readonly isWeak = computed(() => this.pin().length === 4 && !this.isAllowed());
  protected readonly isValid = computed(() => this.isAllowed() && !this.verifyPinError());

  ionViewWillEnter(): void {
    void this.analytics.trackScreen('RegistroPinSeguridad');
  }

  protected eye = (isPrivate: boolean) =>
    `assets/icon/onboarding/bi_eye-fill${isPrivate ? '' : '-close'}.svg`;

  protected onContinue(): Promise<boolean> {
    this.events.log('Enter pin', {}, 'Enter Pin');
    this.register.dispatch(setPin({ pin: this.pin() }));
    return this.moves.open(CONTRACT);
  }
}
