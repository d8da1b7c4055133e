import { Component, input, model, output } from '@angular/core';
import type { FormCheckboxControl } from '@angular/forms/signals';
import check from '@phosphor-icons/core/bold/check-bold.svg' with { loader: 'text' };
import { IconComponent } from '../icon/icon.component';

/** A box beside its text. A tap on the text ticks it too, a tap on a link in the text does not. */
@Component({
  selector: 'app-checkbox',
  imports: [IconComponent],
  host: { class: 'block', '[attr.id]': 'null' },
  template: `
    <label class="relative flex min-h-11 gap-3 py-2">
      <input
        #box
        type="checkbox"
        class="peer size-6 flex-none appearance-none rounded-mark border-2 border-line-strong checked:border-brand checked:bg-brand disabled:border-line disabled:bg-sunken"
        [id]="id()"
        [checked]="checked()"
        [disabled]="disabled()"
        (change)="checked.set(box.checked)"
        (blur)="touch.emit()"
      />
      <app-icon
        class="pointer-events-none absolute m-1 hidden size-4 text-spark peer-checked:block"
        [svg]="check"
      />
      <span class="text-note text-ink-soft"><ng-content /></span>
    </label>
  `,
})
export class CheckboxComponent implements FormCheckboxControl {
  readonly id = input('');
  readonly disabled = input(false);
  readonly checked = model(false);
  readonly touch = output();

  protected readonly check = check;
}
