import { Component, inject, input, model, viewChild } from '@angular/core';
import {
  AlertModalController,
  type AlertModalHandle,
  type AlertModalProps,
} from '@core/messages/alert-modal.controller';
import { Busy } from '@core/overlays/busy';
import { Countdown } from '@core/time/countdown';
import { TavloCodeInputComponent } from '../code-input/code-input.component';

/** Seconds until the customer may ask for another code. */
const PAUSE = 30;

const SENT_AGAIN: AlertModalProps = {
  title: 'Código Reenviado',
  message: 'Se ha enviado de nuevo tu código de verificación.',
  actions: 'volver',
};

/**
 * Takes a code that was sent to the customer, and has another one sent:
 * `<app-sent-code id="…" resendId="…" [resend]="resend" [explain]="explain" [(value)]="code" />`
 */
@Component({
  selector: 'app-sent-code',
  imports: [TavloCodeInputComponent],
  host: { class: 'block', '[attr.id]': 'null' },
  template: `
    <tavlo-code-input class="mx-auto max-w-80" [id]="id()" [(value)]="value" />
    <div class="mt-8 text-center text-note text-ink-soft">
      ¿No recibiste el código?
      <p class="flex items-center justify-center">
        <button
          type="button"
          class="btn btn-quiet disabled:bg-transparent"
          [id]="resendId()"
          [disabled]="pause.isRunning()"
          (click)="sendAgain()"
        >
          Reenviar código
        </button>
        @if (pause.isRunning()) {
          <span class="money">{{ pause.text() }}</span>
        }
      </p>
    </div>
  `,
})
export class SentCodeComponent {
  private readonly alerts = inject(AlertModalController);
  private readonly busy = inject(Busy);
  private readonly boxes = viewChild.required(TavloCodeInputComponent);

  readonly id = input.required<string>();
  readonly resendId = input.required<string>();
  readonly resend = input.required<() => Promise<unknown>>();
  /** What the customer reads when that fails. */
  readonly explain = input.required<(failure: unknown) => AlertModalProps>();
  readonly value = model('');

  protected readonly pause = new Countdown();

  constructor() {
    // The page is on its way, and the code too.
    this.begin();
  }

  /** Whenever the page comes in sight. */
  begin = (): void => this.pause.start(PAUSE);
  focus = (): void => this.boxes().setFocus();
  focusAfter = (card: AlertModalHandle): void => this.boxes().focusAfter(card);

  protected sendAgain = () =>
    this.busy.run(async () => {
      try {
        await this.resend()();
        this.focusAfter(await this.alerts.open(SENT_AGAIN));
      } catch (failure) {
        this.focusAfter(await this.alerts.fromError(failure, this.explain()(failure)));
      } finally {
        this.begin();
      }
    });
}
