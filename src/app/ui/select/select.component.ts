import { Component, computed, inject, input, model, output } from '@angular/core';
import type { FormValueControl } from '@angular/forms/signals';
import { arriveFrom } from '@core/overlays/arrive-from';
import { ModalProvider } from '@core/overlays/modal.provider';
import caret from '@phosphor-icons/core/bold/caret-down-bold.svg' with { loader: 'text' };
import { FieldControl } from '../field/field-control';
import { FieldPartDirective } from '../field/field-part.directive';
import { FieldComponent } from '../field/field.component';
import { IconComponent } from '../icon/icon.component';
import { ModalSelectComponent } from './modal-select.component';
import type { SelectOption } from './select-option';

/** A field whose value is chosen from a sheet of options. */
@Component({
  selector: 'tavlo-select',
  imports: [FieldComponent, FieldPartDirective, IconComponent],
  host: { '[attr.title]': 'null' },
  template: `
    <app-field [of]="this" [filled]="value() !== '' || !!(placeholder() || prefix())">
      <button type="button" [fieldPart]="this" (click)="open()">
        @if (selected(); as option) {
          @if (displayType() === 'image') {
            <img class="size-4 rounded-full object-cover" [src]="option.image" [alt]="option.title" />
          } @else {
            {{ option.title }}
          }
        } @else if (value() === '') {
          <span class="text-ink-faint">{{ placeholder() }}</span>
        }
      </button>
      <app-icon
        slot="icon"
        [class]="disabled() ? 'size-5 text-ink-off' : 'size-5 text-brand'"
        [svg]="caret"
      />
    </app-field>
  `,
})
export class TavloSelectComponent<Value extends string | number = string | number>
  extends FieldControl
  implements FormValueControl<Value | ''>
{
  private readonly modals = inject(ModalProvider);

  readonly title = input('');
  readonly options = input<SelectOption<Value>[]>([]);
  readonly displayType = input<'title' | 'image'>('title');
  readonly withSearch = input(false);
  readonly value = model<Value | ''>('');

  readonly openSelect = output();
  /** The sheet has closed, also without a new choice. */
  readonly tavloChange = output<Value | ''>();

  protected readonly caret = caret;
  protected readonly selected = computed(() => this.options().find(({ value }) => value === this.value()));

  protected async open(): Promise<void> {
    if (this.focused()) return;
    this.enter();
    const title = this.title() || this.label();
    this.openSelect.emit();
    const sheet = await this.modals.present({
      component: ModalSelectComponent,
      componentProps: {
        options: this.options,
        selected: this.value(),
        title,
        withSearch: this.withSearch(),
      },
      cssClass: ['sheet', 'tavlo-select-options-modal'],
      htmlAttributes: { 'aria-label': title },
      ...arriveFrom('below'),
    });
    const { data } = await sheet.onWillDismiss<{ selection?: Value }>();
    if (data?.selection !== undefined) this.value.set(data.selection);
    this.leave();
    this.tavloChange.emit(this.value());
  }
}
