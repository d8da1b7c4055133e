import { Component, computed, effect, input, linkedSignal, model, output, signal } from '@angular/core';
import type { FormValueControl } from '@angular/forms/signals';
import { pesoDigits } from '@core/format/digits';
import { moneyText } from '@core/format/money';
import check from '@phosphor-icons/core/bold/check-bold.svg' with { loader: 'text' };
import pencil from '@phosphor-icons/core/regular/pencil-simple.svg' with { loader: 'text' };
import { OnlyNumbersDirective } from '@ui/code-input/only-numbers.directive';
import { eraseDigit } from '@ui/field/erase-digit';
import type { Field } from '@ui/field/field-control';
import { FieldFaultComponent } from '@ui/field/field-fault.component';
import { FieldPartDirective } from '@ui/field/field-part.directive';
import { FieldComponent } from '@ui/field/field.component';
import { rewrite } from '@ui/field/rewrite';
import { IconComponent } from '@ui/icon/icon.component';

/** A stored amount or count that is retyped in place, and asks to be saved when the customer leaves it. */
@Component({
  selector: 'tavlo-input-editable',
  imports: [FieldComponent, FieldFaultComponent, FieldPartDirective, IconComponent, OnlyNumbersDirective],
  host: { class: 'block' },
  template: `
    <app-field [of]="this" [filled]="true">
      <input
        #field
        onlyNumbers
        class="money font-bold"
        inputmode="numeric"
        autocomplete="off"
        [fieldPart]="this"
        [value]="text()"
        (input)="typed($event, field)"
        (focus)="focused.set(true)"
        (blur)="leave()"
        (keyup.enter)="field.blur()"
      />
      <app-icon slot="icon" class="text-brand" [svg]="focused() ? icons.check : icons.pencil" />
    </app-field>
    <app-field-fault [text]="fault()" />
  `,
})
export class TavloInputEditableComponent implements Field, FormValueControl<number> {
  readonly identifier = input('');
  readonly labelText = input('');
  readonly type = input<'number' | 'money'>('number');
  readonly initValue = input.required<number>();
  readonly minLimit = input.required<number>();
  /** As many digits as this number has may be typed. */
  readonly maxLimit = input.required<number>();
  /** A higher amount is offered for saving, but does not count as stored; 0 means no bound. */
  readonly maxValue = input(0);
  readonly disabled = input(false);
  readonly value = model(0);

  readonly touch = output();
  readonly whenChange = output<string>();
  readonly whenChangeOnce = output();
  readonly willSave = output<string>();

  readonly id = this.identifier;
  readonly label = this.labelText;
  readonly focused = signal(false);

  protected readonly icons = { check, pencil };
  protected readonly text = computed(() => this.spell(this.value()));
  protected readonly fault = computed(() =>
    this.focused() && this.value() < this.minLimit()
      ? `El valor debe ser mayor o igual a ${this.spell(this.minLimit())}`
      : '',
  );
  private readonly stored = linkedSignal(() => this.initValue());

  constructor() {
    effect(() => this.value.set(this.initValue() || this.minLimit()));
    effect(() => this.whenChange.emit(String(this.value())));
  }

  protected typed(event: Event, field: HTMLInputElement): void {
    eraseDigit(event, this.text());
    const digits = pesoDigits(field.value).replace(/^0+/, '');
    // An amount that is too long already can still be made shorter.
    const most = Math.max(String(Math.trunc(this.maxLimit())).length, String(this.value()).length - 1);
    if (digits.length <= most) this.value.set(Number(digits));
    rewrite(field, this.text());
  }

  protected leave(): void {
    this.focused.set(false);
    // What is saved has to be what the customer then sees.
    this.value.update((amount) => amount || this.minLimit());
    this.touch.emit();
    this.whenChangeOnce.emit();
    const amount = this.value();
    if (amount === this.stored()) return;
    if (!this.maxValue() || amount <= this.maxValue()) this.stored.set(amount);
    this.willSave.emit(String(amount));
  }

  private spell(amount: number): string {
    return (this.type() === 'money' ? '$' : '') + moneyText(amount);
  }
}
