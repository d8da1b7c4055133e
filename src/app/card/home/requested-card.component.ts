import { Component, inject, input, output } from '@angular/core';
import type { CardRecord } from '@core/backend/card/card.types';
import { WebviewController } from '@core/browser/webview.controller';
import { writtenAddress } from '@core/format/written-address';
import { environment } from '@environment';

/** A physical card that is on its way, or in the customer's hands and not yet active. */
@Component({
  selector: 'app-requested-card',
  template: `
    @let kiosk = card()?.pb_description;
    @if (kiosk !== undefined) {
      <p>
        Vimos que sacaste tu tarjeta Física Tavlo en el Quib
        @if (kiosk) {
          que está ubicado en <b class="text-ink">"{{ kiosk }}"</b>
        }
      </p>
      <p class="mt-3">
        Para empezar a usar tu tarjeta actívala en dos sencillos pasos y estará lista para lo que necesites.
      </p>
    } @else {
      <p>
        Solicitaste tu tarjeta física Tavlo y pronto llegará
        @if (card()?.address; as address) {
          a <b class="text-ink">"{{ address }}"</b>
        }
      </p>
      <p class="mt-3">
        Cuando la tengas en tus manos debes activarla en dos sencillos pasos y estará lista para lo que
        necesites.
      </p>
    }
    <p class="mt-3 text-note">
      Si tu no solicitaste la tarjeta física Tavlo contáctate inmediatamente con nuestro
      <button type="button" class="hit font-semibold text-brand underline" (click)="openHelp()">
        equipo de servicio al cliente
      </button>
      o escríbenos en
      <button type="button" class="hit font-semibold text-brand underline" (click)="openHelp()">
        {{ address }}
      </button>
    </p>
    <button type="button" id="VisaBtnActivate" class="mt-5 btn btn-main" (click)="activate.emit()">
      ACTIVAR
    </button>
  `,
  host: { class: 'card block p-5 text-ink-soft' },
})
export class RequestedCardComponent {
  private readonly webview = inject(WebviewController);

  /** Absent while the backend does not list it yet. */
  readonly card = input<CardRecord>();
  readonly activate = output();

  protected readonly address = writtenAddress(environment.pages.help);
  protected openHelp = () => this.webview.open(environment.pages.help);
}
