import { Component, computed, inject, input, model, output } from '@angular/core';
import type { FormValueControl } from '@angular/forms/signals';
import { fieldDate, formatDate, inBogota } from '@core/format/dates';
import { arriveFrom } from '@core/overlays/arrive-from';
import { ModalProvider } from '@core/overlays/modal.provider';
import { FieldControl } from '../field/field-control';
import { FieldPartDirective } from '../field/field-part.directive';
import { FieldComponent } from '../field/field.component';
import { CalendarModal } from './calendar.modal';
import { firstChoice, type YearOrder } from './day-bounds';

/** A date chosen in a calendar: a text without a zone, the clock of Colombia. Bounds are days, not hours. */
@Component({
  selector: 'tavlo-datetime',
  imports: [FieldComponent, FieldPartDirective],
  host: { '[attr.title]': 'null' },
  template: `
    <app-field [of]="this" [filled]="!!(value() || placeholder())">
      <button type="button" [fieldPart]="this" (click)="open()">
        @if (value()) {
          {{ text() }}
        } @else {
          <span class="text-ink-faint">{{ placeholder() }}</span>
        }
      </button>
      <img
        slot="icon"
        src="assets/icon/tavlo-ui/calendar-outline.svg"
        alt=""
        [class.opacity-40]="disabled()"
        [class.grayscale]="disabled()"
      />
    </app-field>
  `,
})
export class TavloDatetimeComponent extends FieldControl implements FormValueControl<string> {
  private readonly modals = inject(ModalProvider);

  /** 100 years ago when absent. */
  readonly min = input<string>();
  /** Today when absent. */
  readonly max = input<string>();
  readonly displayFormat = input('dd/MMM/yyy');
  readonly doneText = input('Ok');
  readonly cancelText = input('Cancelar');
  readonly title = input('');
  readonly yearOrder = input<YearOrder>('DESC');
  readonly value = model('');

  readonly tavloChange = output();
  readonly tavloCancel = output();

  protected readonly text = computed(() =>
    formatDate(this.value(), this.displayFormat().replace(/d/g, 'D').replace(/y+/, 'YYYY')),
  );

  protected async open(): Promise<void> {
    if (this.focused()) return;
    this.enter();
    const min = fieldDate(this.min() ?? inBogota().subtract(100, 'year'));
    const max = fieldDate(this.max());
    const calendar = await this.modals.present({
      component: CalendarModal,
      componentProps: {
        min,
        max,
        date: this.value() || firstChoice(min, max, this.yearOrder()),
        yearOrder: this.yearOrder(),
        title: this.title(),
        doneText: this.doneText(),
        cancelText: this.cancelText(),
      },
      cssClass: 'calendar-modal',
      htmlAttributes: { 'aria-label': this.title() || this.label() },
      backdropDismiss: false,
      ...arriveFrom('below', 200),
    });
    const { data } = await calendar.onWillDismiss<{ date?: string }>();
    if (data?.date) {
      this.value.set(data.date);
      this.tavloChange.emit();
    } else {
      this.tavloCancel.emit();
    }
    this.leave();
  }
}
