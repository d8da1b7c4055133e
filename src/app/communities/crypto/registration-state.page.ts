import { Component, inject, input } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { CRYPTO } from '@core/navigation/pages/communities';
import { environment } from '@environment';
import { StatusPageComponent } from '@ui/page/status-page.component';
import type { CryptoState } from './crypto-states';

/** How the registration with the crypto partner stands. */
@Component({
  selector: 'app-registration-state',
  imports: [StatusPageComponent],
  template: `
    <app-status-page
      title="BANEXCOIN"
      [picture]="state().picture"
      [heading]="state().heading"
      (understood)="leave()"
    >
      @if (state().points; as points) {
        <ul>
          @for (point of points; track point) {
            <li>{{ point }}</li>
          }
        </ul>
      }
      {{ state().text }}
      @if (state().hasSupport) {
        <a class="font-semibold text-brand underline" href="mailto:{{ support }}">{{ support }}</a>
      }
    </app-status-page>
  `,
})
export class RegistrationStatePage {
  private readonly moves = inject(Moves);

  readonly state = input.required<CryptoState>();
  protected readonly support = environment.supportEmail;

  protected leave = () => (this.state().leadsHome ? this.moves.goHome() : this.moves.back(CRYPTO));
}
