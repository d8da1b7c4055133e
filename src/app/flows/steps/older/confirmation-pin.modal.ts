import { Component, inject, input, type OnInit, signal } from '@angular/core';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { ReadableError } from '@core/messages/readable-error';
import { PinScreenComponent } from '@ui/pad/pin-screen.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { answersTo } from '../answers-to';
import type { PinStrategy } from '../operation-strategy';
import { ConfirmationPinController } from '../step.controllers';

/** Takes a PIN for the pending strategy, which says whether it is right. */
@Component({
  selector: 'app-confirmation-pin-modal',
  hostDirectives: [OwnModalDirective],
  imports: [PinScreenComponent],
  template: `
    <app-pin-screen
      backId="HeaderDivBack"
      closeId="HeaderDivClose"
      [title]="pageTitle()"
      [isSending]="isChecking()"
      (back)="answer('onBack')"
      (closed)="answer('onCancel')"
      (pin)="confirm($event)"
    >
      <p>{{ description() }}</p>
    </app-pin-screen>
  `,
})
export class ConfirmationPinModal implements OnInit {
  private readonly alerts = inject(AlertModalController);
  private readonly strategy: PinStrategy = inject(ConfirmationPinController).getStrategy()!;
  protected readonly answer = answersTo(this.strategy);

  readonly pageTitle = input('');
  readonly description = input('');
  readonly customProps = input<Record<string, unknown>>();

  protected readonly isChecking = signal(false);

  ngOnInit(): void {
    this.strategy.getCustomProps?.(this.customProps() ?? {});
  }

  protected async confirm(pin: string): Promise<void> {
    this.isChecking.set(true);
    try {
      if (await this.isRight(pin)) await this.answer('onContinue', pin);
    } finally {
      this.isChecking.set(false);
    }
  }

  private async isRight(pin: string): Promise<boolean> {
    try {
      const { validatePin } = this.strategy;
      if (validatePin && (await validatePin.call(this.strategy, pin))?.valid !== true)
        throw new ReadableError('PIN incorrecto. Verifica e ingresalo nuevamente.');
      return true;
    } catch (failure) {
      if (this.strategy.onError) this.strategy.onError(failure);
      else await this.alerts.fromError(failure);
      return false;
    }
  }
}
