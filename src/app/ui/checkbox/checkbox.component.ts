import { Component, input, model, output } from '@angular/core';
import type { FormCheckboxControl } from '@angular/forms/signals';
import check from '@phosphor-icons/core/bold/check-bold.svg' with { loader: 'text' };
import { IconComponent } from '../icon/icon.component';

/** A consent; its text ticks the box as well, but a button or link inside it does not. */
@Component({
  selector: 'tavlo-checkbox',
  imports: [IconComponent],
  host: { class: 'block', '[attr.id]': 'null' },
  template: `
    <label class="flex min-h-11 gap-3 py-2.5 text-note text-ink-soft">
      <span class="relative size-6 flex-none">
        <input
          #box
          type="checkbox"
          class="peer size-full appearance-none rounded-mark border-2 border-line-strong bg-surface checked:border-brand checked:bg-brand"
          [id]="id()"
          [checked]="checked()"
          (change)="checked.set(box.checked)"
          (blur)="touch.emit()"
        />
        <app-icon
          [svg]="icon"
          class="pointer-events-none absolute inset-1 size-4 text-spark opacity-0 peer-checked:opacity-100"
        />
      </span>
      <span class="min-w-0 flex-1 pt-0.5"><ng-content /></span>
    </label>
  `,
})
export class TavloCheckboxComponent implements FormCheckboxControl {
  readonly id = input('');
  readonly checked = model(false);
  readonly touch = output();

  protected readonly icon = check;
}
