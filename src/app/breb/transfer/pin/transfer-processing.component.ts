import { Component, computed, effect, inject, input, output } from '@angular/core';
import { failureText } from '@core/backend/client/failure';
import { MessageLinks } from '@core/messages/message-links';
import { Countdown } from '@core/time/countdown';
import { environment } from '@environment';
import { knownReason } from '@flows/orders/transaction-error-messages';
import { IonProgressBar } from '@ionic/angular/ion-progress-bar';

/** Seconds that the reason of a refusal can be read. */
const READING = 10;

/** Over the whole page while a transfer runs, and to tell why it was refused. */
@Component({
  selector: 'app-transfer-processing',
  imports: [IonProgressBar],
  templateUrl: './transfer-processing.component.html',
  host: {
    class:
      'own-wait absolute inset-0 z-20 flex flex-col bg-surface px-screen pt-(--ion-safe-area-top) pb-foot text-center',
  },
})
export class TransferProcessingComponent {
  readonly amount = input.required<string>();
  readonly name = input.required<string>();
  readonly refusal = input<unknown>();
  readonly dismissed = output();

  protected readonly links = inject(MessageLinks);
  protected readonly email = environment.supportEmail;
  protected readonly countdown = new Countdown(() => this.dismissed.emit());
  protected readonly reason = computed(() =>
    failureText(
      this.refusal(),
      '',
      knownReason(this.refusal())?.message ?? 'Algo salió mal. Por favor, intenta de nuevo más tarde.',
    ),
  );

  constructor() {
    effect(() => {
      if (this.refusal()) this.countdown.start(READING);
    });
  }
}
