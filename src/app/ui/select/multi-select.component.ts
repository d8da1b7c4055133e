import { Component, computed, inject, input, model } from '@angular/core';
import type { FormValueControl } from '@angular/forms/signals';
import { ModalProvider } from '@core/overlays/modal.provider';
import { SHEET } from '@core/overlays/sheet';
import caret from '@phosphor-icons/core/bold/caret-down-bold.svg' with { loader: 'text' };
import { FieldControl } from '../field/field-control';
import { FieldPartDirective } from '../field/field-part.directive';
import { FieldComponent } from '../field/field.component';
import { IconComponent } from '../icon/icon.component';
import { ModalMultiSelectComponent } from './modal-multi-select.component';
import type { SelectOption } from './select-option';

/** A field for which any number of options is ticked on a sheet. */
@Component({
  selector: 'tavlo-multi-select',
  imports: [FieldComponent, FieldPartDirective, IconComponent],
  template: `
    <app-field [of]="this" [filled]="!!(text() || placeholder())">
      <button type="button" [fieldPart]="this" (click)="open()">
        @if (text()) {
          {{ text() }}
        } @else {
          <span class="text-ink-faint">{{ placeholder() }}</span>
        }
      </button>
      <app-icon slot="icon" class="size-5 text-brand" [svg]="caret" />
    </app-field>
  `,
})
export class MultiSelectComponent<Value extends string | number = string | number>
  extends FieldControl
  implements FormValueControl<Value[]>
{
  private readonly modals = inject(ModalProvider);

  readonly options = input<SelectOption<Value>[]>([]);
  readonly value = model<Value[]>([]);

  protected readonly caret = caret;
  protected readonly text = computed(() =>
    this.options()
      .filter(({ value }) => this.value().includes(value))
      .map(({ title }) => title)
      .join(', '),
  );

  protected async open(): Promise<void> {
    if (this.focused()) return;
    this.enter();
    const sheet = await this.modals.present({
      component: ModalMultiSelectComponent,
      componentProps: { title: this.label(), options: this.options(), chosen: this.value },
      htmlAttributes: { 'aria-label': this.label() },
      ...SHEET,
    });
    await sheet.onWillDismiss();
    this.leave();
  }
}
