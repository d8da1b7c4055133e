/*
 * Draws one achieved goal as a card with its name, category, date and money. The stripe at the
 * bottom takes the `--first` colour when an element around the card sets it, and the spark colour
 * otherwise, so the same card fits inside and outside of vaults.
 */
import { Component, computed, input } from '@angular/core';
import type { AchievedGoal } from '@core/backend/savings/pocket.types';
import { formatDate } from '@core/format/dates';
import { MoneyComponent } from '@ui/money/money.component';
import { JoinedPipe } from '@ui/pipes/joined.pipe';

/** A goal that was achieved. */
@Component({
  selector: 'app-item-meta-cumplida',
  imports: [JoinedPipe, MoneyComponent],
  template: `
    <div class="flex items-center gap-4 p-5 pb-4">
      <div class="min-w-0 flex-1">
        <b class="block text-title">{{ goal().name_goal }}</b>
        <span class="block text-note text-ink-soft">{{
          [goal().category_name, goal().subcategory] | joined: ' / '
        }}</span>
        <span class="block text-caption text-ink-faint">{{ date() }}</span>
      </div>
      <div class="flex-none text-end">
        <img alt="" class="ml-auto size-12 object-contain" [src]="goal().category_image" />
        <b class="mt-1 block text-label" [appMoney]="goal().balance" [brief]="true"></b>
      </div>
    </div>
    <i class="block h-1.5 bg-(--first,var(--color-spark))"></i>
  `,
  host: { class: 'card block overflow-hidden' },
})
export class ItemMetaCumplidaComponent {
  /**
   * Required, because the template reads its fields without checking for a missing goal.
   */
  readonly goal = input.required<AchievedGoal>();
  /**
   * Worked out on first reading, when the input is set, and again only if another goal is given.
   */
  protected readonly date = computed(() => formatDate(this.goal().balance_date, 'DD MMM YYYY'));
}
