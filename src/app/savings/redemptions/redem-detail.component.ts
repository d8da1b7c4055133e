/*
 * Shows a reward's picture, price in points and details in a modal and asks for a yes. The reward
 * comes in through the redem input, and the answer goes out through the dismissal of the modal:
 * the button passes true, the back arrow passes nothing. Whoever opens it must therefore compare
 * the result with true and not expect a false. Nothing is paid here.
 */
import { Component, inject, input } from '@angular/core';
import type { RedemptionRecord } from '@core/backend/savings/quib.types';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { NumeroPipe } from '@ui/pipes/numero.pipe';
import { SafeHtmlDirective } from '@ui/rich-text/safe-html.directive';

/** What to know of a reward before it is redeemed; it closes with true when the customer wants it. */
@Component({
  selector: 'app-detail',
  imports: [ContentComponent, FooterComponent, NumeroPipe, SafeHtmlDirective, TavloHeaderComponent],
  hostDirectives: [OwnModalDirective],
  template: `
    <tavlo-header title="CONFIRMACIÓN" (back)="overlay.dismiss()" />
    <app-content>
      <div class="text-center">
        @if (redem().imageurl; as picture) {
          <img [src]="picture" alt="" class="mx-auto mb-4 size-40 animate-pop object-contain short:size-28" />
        }
        <h2 class="text-h1 text-balance"><span [safeHtml]="redem().description"></span></h2>
        <p class="mt-4 text-figure money">{{ redem().value | numero }} <small>Pts</small></p>
        <p class="text-note text-ink-soft">Puntos a redimir</p>
      </div>
      <section class="mt-8 card p-5">
        <h3 class="text-title">Detalles de tu premio</h3>
        <ul class="mt-3 list-disc space-y-2 ps-5 text-ink-soft marker:text-brand">
          @for (text of redem().detail; track $index) {
            <li><span [safeHtml]="text"></span></li>
          }
        </ul>
      </section>
    </app-content>
    <app-footer>
      <button class="btn btn-main" (click)="overlay.dismiss(true)">Redimir</button>
    </app-footer>
  `,
})
export class RedemDetailComponent {
  /**
   * The directive sits on this component's own host through hostDirectives, which is why it can be
   * injected here. Taking it out of that list would break the injection.
   */
  protected readonly overlay = inject(OwnModalDirective);
  /**
   * Filled by name from the componentProps that Redemption passes, so renaming it here means
   * renaming it there too.
   */
  readonly redem = input.required<RedemptionRecord>();
}
