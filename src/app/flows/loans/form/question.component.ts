import { Component, computed, input, output } from '@angular/core';
import type { QuestionBase } from '@core/backend/loans/questions';
import { fieldDate, inBogota } from '@core/format/dates';
import { CheckboxComponent } from '@ui/choice/checkbox.component';
import { TavloDatetimeComponent } from '@ui/datetime/datetime.component';
import { FieldFaultComponent } from '@ui/field/field-fault.component';
import { TavloInputComponent } from '@ui/input/input.component';
import { MultiSelectComponent } from '@ui/select/multi-select.component';
import { TavloSelectComponent } from '@ui/select/select.component';
import { faultOf } from './dynamic-form';

const KEYBOARDS: Partial<Record<QuestionBase['controlType'], string>> = {
  numberbox: 'decimal',
  phonebox: 'tel',
  emailbox: 'email',
};

/** One question of the backend in the field that its kind asks for. */
@Component({
  selector: 'app-question',
  imports: [
    CheckboxComponent,
    FieldFaultComponent,
    MultiSelectComponent,
    TavloDatetimeComponent,
    TavloInputComponent,
    TavloSelectComponent,
  ],
  templateUrl: './question.component.html',
  host: { class: 'block' },
})
export class QuestionComponent {
  readonly question = input.required<QuestionBase>();
  /** The customer has tried to go on: from then on the field says what is wrong. */
  readonly isChecked = input(false);
  readonly answered = output<unknown>();

  protected readonly fault = computed(() => (this.isChecked() ? faultOf(this.question()) : undefined));
  protected readonly keyboard = computed(() => KEYBOARDS[this.question().controlType] ?? 'text');
  protected readonly text = computed(() => (this.question().value ?? '') as string);
  protected readonly keys = computed(() => (this.question().value ?? []) as QuestionBase['key'][]);
  protected readonly options = computed(() =>
    this.question().options.map(({ key, value }) => ({ value: key, title: value ?? '' })),
  );
  /** A day to come may be asked for as well. */
  protected readonly lastDay = fieldDate(inBogota().add(100, 'year'));
}
