import { Component, inject, signal, viewChild } from '@angular/core';
import { failureText } from '@core/backend/client/failure';
import { BiometricController } from '@core/device/biometric.controller';
import { captureException } from '@core/native/error-tracking';
import { Busy } from '@core/overlays/busy';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { QUERY_CLIENT } from '@core/query/query';
import { Countdown } from '@core/time/countdown';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { SheetComponent } from '@ui/page/sheet.component';
import { BreBQueryKeys } from '../backend/bre-b.queries';
import { BreBService } from '../backend/bre-b.service';
import type { OtpChallenge } from '../backend/bre-b.types';
import { CodeInputComponent } from '../code-input/code-input.component';
import { obfuscateEmail } from './obfuscate-email';
import type { CheckResult } from './otp-verification.service';

/** Seconds in which no other code is sent. */
const PAUSE = 30;
const NO_ADDRESS = 'Agrega un correo electrónico a tu perfil para recibirlo.';
const queryKey = [BreBQueryKeys.otpSend];

/** Recognises the customer by finger or face, otherwise by a code that goes out by e-mail. */
@Component({
  selector: 'app-otp-modal',
  hostDirectives: [OwnModalDirective],
  imports: [CodeInputComponent, SheetComponent, TavloHeaderComponent],
  templateUrl: './otp.modal.html',
})
export class OtpModalComponent {
  private readonly overlay = inject(OwnModalDirective);
  private readonly service = inject(BreBService);
  private readonly biometrics = inject(BiometricController);
  private readonly queries = inject(QUERY_CLIENT);
  private readonly loading = inject(LoadingProvider);
  private readonly busy = inject(Busy);

  protected readonly way = signal<'biometrics' | 'code' | undefined>(undefined);
  /** The finger or face was not recognised, or the customer has closed the question for it. */
  protected readonly isUnrecognised = signal(false);
  /** The code that is on its way to the customer. */
  protected readonly challenge = signal<OtpChallenge | undefined>(undefined);
  /** Why no code is on its way. */
  protected readonly unsent = signal('');
  protected readonly countdown = new Countdown();
  private readonly code = viewChild(CodeInputComponent);

  protected readonly obfuscateEmail = obfuscateEmail;

  constructor() {
    void this.begin();
  }

  protected close = (result?: CheckResult) => this.overlay.dismiss(result);

  private async recognise(): Promise<void> {
    this.isUnrecognised.set(false);
    const result = await this.check(this.biometrics.authenticate);
    if (result && 'failure' in result && this.biometrics.isUnrecognised(result.failure))
      this.isUnrecognised.set(true);
    else if (result) await this.close(result);
  }

  /** A code that was sent a moment ago counts for the next check too, unless the customer wants another. */
  protected async sendCode(isFresh = false): Promise<void> {
    this.way.set('code');
    this.unsent.set('');
    const sending = {
      queryKey,
      queryFn: this.service.sendOtp,
      staleTime: isFresh ? 0 : PAUSE * 1000,
    };
    try {
      const challenge = await this.loading.during(() => this.queries.fetchQuery(sending));
      this.challenge.set(challenge);
      if (!challenge.email) return this.unsent.set(NO_ADDRESS);
      this.countdown.start(PAUSE);
      this.code()?.focus();
    } catch (failure) {
      this.unsent.set(failureText(failure).message);
    }
  }

  protected async verify(otp: string): Promise<void> {
    const challenge = this.challenge();
    if (!challenge) return captureException('OtpModalComponent.verify', 'No OTP data available');
    const result = await this.check(() => this.service.verifyOtp(challenge, otp));
    if (result && 'isProven' in result) this.queries.removeQueries({ queryKey });
    if (result) await this.close(result);
  }

  /** Nothing while another check runs. */
  private check = (prove: () => Promise<void>): Promise<CheckResult | undefined> =>
    this.busy.run(async () => {
      try {
        await prove();
        return { isProven: true };
      } catch (failure) {
        return { failure };
      }
    });

  /** Also for another try: after too many an iPhone has no fingers to ask for, and the code is left. */
  protected async begin(): Promise<void> {
    const [isAvailable, isWanted] = await Promise.all([
      this.biometrics.isAvailable().catch(() => false),
      this.biometrics.getBiometricFlag(),
    ]);
    if (!isAvailable || !isWanted) return this.sendCode();
    this.way.set('biometrics');
    await this.recognise();
  }
}
