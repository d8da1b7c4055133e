import { Component, inject, input } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { BREB } from '@core/navigation/pages/breb';
import { TavloHeaderComponent } from '@ui/header/header.component';

/** The dark header of a step; its ground goes on behind the card with which the page begins. */
@Component({
  selector: 'app-transfer-head',
  imports: [TavloHeaderComponent],
  template: `
    <tavlo-header
      class="night [--header-background:var(--color-brand)] [--shadow:none] [--title-color:var(--color-spark)]"
      [title]="title()"
      (back)="moves.back(zone)"
    />
  `,
  host: {
    // The card stands half on it.
    class: 'relative z-10 block [&~*]:[--content-top:0.25rem]',
    '[attr.title]': 'null',
  },
})
export class TransferHeadComponent {
  protected readonly moves = inject(Moves);
  protected readonly zone = BREB;

  readonly title = input.required<string>();
}
