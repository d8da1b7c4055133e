import { Component, input } from '@angular/core';
import { MoneyComponent } from '@ui/money/money.component';

/** One of the costs of a card. */
export interface CardFee {
  label: string;
  /** Nothing while it is not known. */
  cost?: number;
  /** Stands behind the amount. */
  note?: string;
  /** The element id of the amount. */
  id?: string;
}

/** What a card costs, line by line: `<dl [cardFees]="fees()"></dl>` */
@Component({
  selector: 'dl[cardFees]',
  imports: [MoneyComponent],
  template: `
    @for (fee of cardFees(); track fee.label) {
      <div class="flex items-baseline justify-between gap-4 py-1.5">
        <dt class="whitespace-pre-line text-ink-soft">{{ fee.label }}</dt>
        <dd class="text-end font-semibold text-ink">
          @if (fee.cost === undefined) {
            <span [attr.id]="fee.id">$--</span>
          } @else {
            <span [attr.id]="fee.id" [appMoney]="fee.cost" [brief]="true"></span>
          }
          {{ fee.note }}
        </dd>
      </div>
    }
  `,
  host: { class: 'block text-start text-note' },
})
export class CardFeesComponent {
  readonly cardFees = input.required<CardFee[]>();
}
