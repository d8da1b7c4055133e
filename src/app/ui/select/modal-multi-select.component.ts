import { Component, inject, input, type WritableSignal } from '@angular/core';
import { CheckboxComponent } from '../choice/checkbox.component';
import { OwnModalDirective } from '../page/own-modal.directive';
import { SheetComponent } from '../page/sheet.component';
import type { SelectOption } from './select-option';

type Value = SelectOption['value'];

/** What is ticked counts at once, however the sheet is closed. */
@Component({
  selector: 'app-modal-multi-select',
  hostDirectives: [OwnModalDirective],
  imports: [CheckboxComponent, SheetComponent],
  template: `
    <app-sheet>
      <h2 class="text-title">{{ title() }}</h2>
      <div class="mt-2 divide-y divide-line">
        @for (option of options(); track option.value) {
          <app-checkbox
            [checked]="chosen()().includes(option.value)"
            (checkedChange)="tick(option.value, $event)"
          >
            {{ option.title }}
          </app-checkbox>
        }
      </div>
      <button type="button" class="mt-4 btn btn-main" (click)="overlay.dismiss()">Listo</button>
    </app-sheet>
  `,
  host: { '[attr.title]': 'null' },
})
export class ModalMultiSelectComponent {
  protected readonly overlay = inject(OwnModalDirective);

  readonly title = input('');
  readonly options = input<SelectOption[]>([]);
  readonly chosen = input.required<WritableSignal<Value[]>>();

  protected tick(value: Value, isTicked: boolean): void {
    this.chosen().update((values) => [
      ...values.filter((one) => one !== value),
      ...(isTicked ? [value] : []),
    ]);
  }
}
