import { Component, inject } from '@angular/core';
import { MessageLinks } from '@core/messages/message-links';
import { environment } from '@environment';
import { AlertInfoComponent } from './alert-info.component';

/** Who guarantees a loan, and their terms where an address of them is known. */
@Component({
  selector: 'app-guarantee-terms',
  imports: [AlertInfoComponent],
  template: `
    <app-alert-info info>
      Si deseas conocer más sobre tu garantía con nuestro aliado FGA, podrás acceder a los
      @if (address) {
        <a class="font-bold underline" [href]="address">términos y condiciones.</a>
      } @else {
        <b>términos y condiciones.</b>
      }
    </app-alert-info>
  `,
  host: { class: 'block', '(click)': 'links.follow($event)' },
})
export class GuaranteeTermsComponent {
  protected readonly links = inject(MessageLinks);
  protected readonly address: string = environment.lender.guaranteeTerms;
}
