import { Component, computed, input, linkedSignal, model, signal } from '@angular/core';
import { moneyText, pesos } from '@core/format/money';

const digitsOf = (amount: number) => String(amount).length;

/** Whole pesos between two limits, typed or drawn. The value may pass the upper one while it is typed. */
@Component({
  selector: 'app-range-money-selection',
  templateUrl: './range-money-selection.component.html',
  host: { class: 'block' },
})
export class RangeMoneySelectionComponent {
  readonly minLimit = input.required<number>();
  readonly maxLimit = input.required<number>();
  readonly step = input.required<number>();
  readonly value = model(0);

  protected readonly isFocus = signal(false);
  /** Where the slider stands: it follows typed amounts as soon as they are long enough to be meant. */
  protected readonly range = linkedSignal<number, number>({
    source: this.value,
    computation: (value, previous) =>
      digitsOf(value) < digitsOf(this.minLimit()) ? (previous?.value ?? this.minLimit()) : value,
  });
  protected readonly drawn = computed(() => {
    const part = (this.range() - this.minLimit()) / (this.maxLimit() - this.minLimit());
    return Math.min(100, Math.max(0, part * 100));
  });
  protected readonly isTooLittle = computed(() => this.isFocus() && this.value() < this.minLimit());
  protected readonly moneyText = moneyText;
  protected readonly pesos = pesos;

  /** Until then the least amount stands there unasked: the first digit takes its place. */
  private isOwn = false;

  protected type(field: HTMLInputElement, event: Event): void {
    const isUnasked = !this.isOwn && this.value() === this.minLimit();
    const typed = (isUnasked && (event as InputEvent).data) || field.value;
    this.isOwn = true;
    const digits = typed.replace(/\D/g, '').slice(0, digitsOf(this.maxLimit()));
    field.value = digits;
    this.value.set(Number(digits));
  }

  /** The caret is not seen, and stands behind the last digit. */
  protected enter(field: HTMLInputElement): void {
    this.isFocus.set(true);
    field.setSelectionRange(field.value.length, field.value.length);
  }

  protected draw(amount: number): void {
    this.isOwn = true;
    this.value.set(amount);
  }

  protected leave(): void {
    this.isFocus.set(false);
    if (this.value()) return;
    this.isOwn = false;
    this.value.set(this.minLimit());
  }
}
