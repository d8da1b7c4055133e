import { Component, input } from '@angular/core';
import type { LoanRecord } from '@core/backend/loans/loans.types';
import { BLANK } from '@core/format/blank';

/** The first line of a loan's card: what it is for, its name and who lent it. */
@Component({
  selector: 'app-loan-name',
  template: `
    <img [src]="loan().category_image_url || blank" alt="" class="size-11 flex-none object-contain" />
    <span class="min-w-24 flex-1">
      <b class="block text-label" [style.color]="colour()">{{ loan().name }}</b>
      <span class="block text-caption text-ink-faint">{{ loan().enterprise_name }}</span>
    </span>
    <ng-content />
  `,
  host: { class: 'flex flex-wrap items-center gap-3' },
})
export class LoanNameComponent {
  readonly loan = input.required<LoanRecord>();
  readonly colour = input<string>();
  protected readonly blank = BLANK;
}
