import { Component, input, output } from '@angular/core';
import type { Countdown } from '@core/time/countdown';

/** Asks for another code, once the countdown is over: `<app-resend-code id="…" [countDown]="countDown" (resend)="…" />` */
@Component({
  selector: 'app-resend-code',
  host: { class: 'block text-center text-note text-ink-soft', '[attr.id]': 'null' },
  template: `
    ¿No recibiste el código?
    <p class="flex items-center justify-center">
      <button
        type="button"
        class="btn btn-quiet disabled:bg-transparent"
        [id]="id()"
        [disabled]="countDown().isRunning()"
        (click)="resend.emit()"
      >
        Reenviar código
      </button>
      @if (countDown().isRunning()) {
        <span class="money">{{ countDown().text() }}</span>
      }
    </p>
  `,
})
export class ResendCodeComponent {
  readonly id = input('');
  readonly countDown = input.required<Countdown>();
  readonly resend = output();
}
