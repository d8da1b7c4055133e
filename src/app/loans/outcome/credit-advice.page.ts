import { Component, inject, input, ViewEncapsulation } from '@angular/core';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import type { LOAN_ADVICE } from '@core/navigation/pages/loans';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { SafeHtmlDirective } from '@ui/rich-text/safe-html.directive';

/** What a customer can do who may not apply yet, as the lender writes it. */
@Component({
  selector: 'app-credit-advice',
  imports: [ContentComponent, FooterComponent, SafeHtmlDirective],
  // The markup of the lender counts on these classes.
  encapsulation: ViewEncapsulation.None,
  styleUrl: './credit-advice.page.css',
  template: `
    <img src="assets/images/credit/background-blob.svg" alt="" class="absolute inset-x-0 top-0 w-full" />
    <header class="relative z-10 flex flex-none justify-end px-2 pt-(--ion-safe-area-top)">
      <button aria-label="Cerrar" class="grid size-14 place-items-center" (click)="dismiss()">
        <img src="assets/images/credit/close.svg" alt="" />
      </button>
    </header>
    <app-content class="[--content-top:0px] [&>ion-content]:[--background:transparent]">
      <div [safeHtml]="stringHtml()"></div>
    </app-content>
    @if (stringHtml()) {
      <app-footer>
        <button class="btn btn-main" (click)="dismiss()">Entendido</button>
      </app-footer>
    }
  `,
  host: { class: 'bg-canvas' },
})
export class CreditAdvicePage implements Takes<typeof LOAN_ADVICE> {
  private readonly moves = inject(Moves);
  readonly stringHtml = input<string>();

  constructor() {
    onPageBack(() => this.dismiss());
  }

  protected dismiss = () => this.moves.goHome('back');
}
