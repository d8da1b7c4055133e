import { Component, inject } from '@angular/core';
import { MessageLinks } from '@core/messages/message-links';
import { Moves } from '@core/navigation/moves';
import { environment } from '@environment';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';

/** Where the terms of the lender can be read. */
@Component({
  selector: 'app-credit-terms-all',
  imports: [ContentComponent, TavloHeaderComponent],
  template: `
    <tavlo-header title="TÉRMINOS Y CONDICIONES" (back)="moves.back()" />
    <app-content>
      <img src="assets/images/credit/logo-zudu-vt.svg" alt="Zudu" class="mx-auto h-14" />
      <h2 class="mt-6 text-h2 text-balance">Términos y condiciones de Zudu préstamos</h2>
      <p class="mt-3 text-ink-soft">
        Antes de solicitar un préstamo te mostramos los términos que aceptas con él. También puedes
        consultarlos en
        <a class="font-semibold text-brand underline" [href]="lender.site">{{ lender.host }}</a>.
      </p>
    </app-content>
  `,
  host: { '(click)': 'links.follow($event)' },
})
export class CreditTermsAllPage {
  protected readonly moves = inject(Moves);
  protected readonly links = inject(MessageLinks);
  protected readonly lender = environment.lender;
}
