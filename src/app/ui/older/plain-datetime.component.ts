import { Component, input, model, output } from '@angular/core';
import type { FormValueControl } from '@angular/forms/signals';
import { TavloDatetimeComponent } from '../datetime/datetime.component';
import type { YearOrder } from '../datetime/day-bounds';

/** The date field under other names. */
@Component({
  selector: 'app-datetime',
  imports: [TavloDatetimeComponent],
  host: { class: 'block', '[attr.title]': 'null' },
  template: `
    <tavlo-datetime
      [label]="lable()"
      [placeholder]="placeholder()"
      [min]="min()"
      [max]="max()"
      [displayFormat]="displayFormat()"
      [doneText]="doneText()"
      [cancelText]="cancelText()"
      [title]="title()"
      [yearOrder]="yearOrder()"
      [disabled]="disabled()"
      [(value)]="value"
      (touch)="touch.emit()"
      (tavloChange)="ionChange.emit()"
      (tavloCancel)="ionCancel.emit()"
    />
  `,
})
export class DatetimeComponent implements FormValueControl<string> {
  readonly lable = input('');
  readonly placeholder = input('');
  readonly min = input<string>();
  readonly max = input<string>();
  readonly displayFormat = input('dd/MMM/yyy');
  readonly doneText = input('Ok');
  readonly cancelText = input('Cancelar');
  readonly title = input('');
  readonly yearOrder = input<YearOrder>('DESC');
  readonly disabled = input(false);
  readonly value = model('');

  readonly touch = output();
  readonly ionChange = output();
  readonly ionCancel = output();
}
