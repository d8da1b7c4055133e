import { Component, input, model, output } from '@angular/core';
import type { FormValueControl } from '@angular/forms/signals';
import check from '@phosphor-icons/core/bold/check-bold.svg' with { loader: 'text' };
import { IconComponent } from '../icon/icon.component';
import type { SelectOption } from '../select/select-option';

/** A choice among two or three, all in view. */
@Component({
  selector: 'app-option-cards',
  imports: [IconComponent],
  host: { class: 'block space-y-3', role: 'radiogroup', '[attr.aria-label]': 'label()' },
  template: `
    <p class="text-label">{{ label() }}</p>
    @for (option of options(); track option.value) {
      @let chosen = option.value === value();
      <button
        type="button"
        role="radio"
        class="flex w-full items-center gap-4 rounded-card bg-surface p-4 text-start shadow-card"
        [class.ring-2]="chosen"
        [class.ring-brand]="chosen"
        [attr.aria-checked]="chosen"
        (click)="value.set(option.value); touch.emit()"
      >
        <span class="flex-1">
          <b class="block text-label">{{ option.title }}</b>
          <span class="text-note text-ink-soft">{{ option.helper }}</span>
        </span>
        @if (chosen) {
          <span class="grid size-6 place-items-center rounded-full bg-brand text-spark">
            <app-icon [svg]="icon" class="size-4" />
          </span>
        } @else {
          <span class="size-6 rounded-full border-2 border-line-strong"></span>
        }
      </button>
    }
  `,
})
export class OptionCardsComponent<Value extends string | number> implements FormValueControl<Value> {
  readonly label = input.required<string>();
  readonly options = input.required<SelectOption<Value>[]>();
  readonly value = model.required<Value>();
  readonly touch = output();

  protected readonly icon = check;
}
