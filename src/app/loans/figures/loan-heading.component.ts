import { booleanAttribute, Component, computed, input } from '@angular/core';
import type { LoanRecord } from '@core/backend/loans/loans.types';
import { BLANK } from '@core/format/blank';
import { daysInArrears, isArrear } from '@flows/loans/loan-standing';
import { joined } from '@ui/pipes/joined.pipe';

/** The card that begins the pages of one loan: its picture in a ring of paid instalments, its name, and what follows. */
@Component({
  selector: 'app-loan-heading',
  template: `
    <span
      class="absolute -top-11 left-1/2 grid size-22 -translate-x-1/2 place-items-center rounded-full bg-surface ring-4 ring-canvas"
    >
      <svg
        viewBox="0 0 88 88"
        fill="none"
        stroke-width="4"
        class="absolute inset-0 size-full -rotate-90"
        aria-hidden="true"
      >
        <circle cx="44" cy="44" r="42" class="stroke-sunken" />
        @if (paid(); as paid) {
          <circle
            cx="44"
            cy="44"
            r="42"
            pathLength="100"
            stroke-linecap="round"
            stroke-dasharray="100"
            class="animate-fill stroke-sun"
            [attr.stroke-dashoffset]="100 - paid"
          />
        }
      </svg>
      <img [src]="loan().category_image_url || blank" alt="" class="size-14 object-contain" />
    </span>
    <h2 class="text-title" [style.color]="colour()">{{ loan().name }}</h2>
    <p class="text-note text-ink-soft">{{ about() }}</p>
    @if (withState()) {
      <span
        class="mt-2 inline-flex min-h-7 items-center gap-2 rounded-full px-3 text-caption font-semibold"
        [class]="isArrear() ? 'bg-danger-soft text-danger' : 'bg-success-soft text-success'"
      >
        <i class="size-2 rounded-full bg-current"></i>Estado: {{ loan().loan_status_desc }}
      </span>
      @if (isArrear()) {
        <p class="mt-1 text-caption text-danger">{{ days() }}</p>
      }
    }
    <ng-content />
  `,
  host: { class: 'relative mt-14 block card px-5 pt-14 pb-5 text-center' },
})
export class LoanHeadingComponent {
  readonly loan = input.required<LoanRecord>();
  /** In place of what the loan is for. */
  readonly line = input<string>();
  readonly colour = input<string>();
  readonly withState = input(true);
  /** A finished loan is no longer late, whatever its state is called. */
  readonly isFinished = input(false, { transform: booleanAttribute });

  protected readonly blank = BLANK;
  protected readonly paid = computed(() =>
    this.isFinished() ? 100 : (100 * this.loan().paid_steps) / this.loan().total_steps,
  );
  protected readonly about = computed(() => {
    const { category_desc, subcategory_desc } = this.loan();
    const purpose = joined([category_desc, subcategory_desc]);
    return this.line() ?? (this.isFinished() ? purpose : joined(['Préstamo', purpose], ' / '));
  });
  protected readonly isArrear = computed(() => !this.isFinished() && isArrear(this.loan()));
  protected readonly days = computed(() => daysInArrears(this.loan()));
}
