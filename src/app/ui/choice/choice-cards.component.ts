import { Component, input, model, output } from '@angular/core';
import type { FormValueControl } from '@angular/forms/signals';
import check from '@phosphor-icons/core/bold/check-bold.svg' with { loader: 'text' };
import { IconComponent } from '../icon/icon.component';
import { MoneyComponent } from '../money/money.component';
import type { SelectOption } from '../select/select-option';

export interface ChoiceCard<Value extends string | number> extends SelectOption<Value> {
  /** Beside the title; there is nothing to choose where it is 0. */
  amount?: number;
}

let groups = 0;

/** One of a few options, each a card with its title and helper. */
@Component({
  selector: 'app-choice-cards',
  imports: [IconComponent, MoneyComponent],
  host: { class: 'block space-y-3', role: 'radiogroup', '[attr.aria-label]': 'label()' },
  template: `
    @for (option of options(); track option.value) {
      <label
        [attr.id]="option.id"
        class="flex items-center gap-4 rounded-card bg-surface p-4 shadow-card ring-brand has-checked:ring-2 has-focus-visible:outline-3 has-focus-visible:outline-offset-4 has-focus-visible:outline-brand"
      >
        <input
          type="radio"
          class="peer pointer-events-none absolute opacity-0"
          [name]="group"
          [checked]="option.value === value()"
          [disabled]="'amount' in option && !option.amount"
          (change)="value.set(option.value)"
          (blur)="touch.emit()"
        />
        <span class="min-w-0 flex-1">
          <span class="flex flex-wrap items-baseline justify-between gap-x-3">
            <b class="text-label">{{ option.title }}</b>
            @if (option.amount !== undefined) {
              <b class="text-title" [appMoney]="option.amount"></b>
            }
          </span>
          <span class="text-note whitespace-pre-line text-ink-soft">{{ option.helper }}</span>
        </span>
        <span
          class="grid size-6 flex-none place-items-center rounded-full border-2 border-line-strong text-transparent peer-checked:border-brand peer-checked:bg-brand peer-checked:text-spark peer-disabled:border-line peer-disabled:bg-sunken"
        >
          <app-icon class="size-4" [svg]="check" />
        </span>
      </label>
    }
  `,
})
export class ChoiceCardsComponent<
  Value extends string | number = string | number,
> implements FormValueControl<Value | ''> {
  readonly label = input('');
  readonly options = input<ChoiceCard<Value>[]>([]);
  readonly value = model<Value | ''>('');
  readonly touch = output();

  protected readonly check = check;
  protected readonly group = `choice-cards-${groups++}`;
}
