import { Component, computed, type ElementRef, input, model, output, viewChild } from '@angular/core';
import { pesoDigits } from '@core/format/digits';
import { pesos } from '@core/format/money';
import { eraseDigit } from '@ui/field/erase-digit';
import { rewrite } from '@ui/field/rewrite';

/** Whole pesos, typed as text: the one large number of the page. */
@Component({
  selector: 'app-amount-field',
  template: `
    <input
      #field
      type="text"
      inputmode="numeric"
      enterkeyhint="send"
      autocomplete="off"
      placeholder="$0"
      maxlength="12"
      class="w-full rounded-control bg-transparent text-center text-display money outline-none placeholder:text-ink-faint"
      [attr.aria-label]="label()"
      [value]="text()"
      (input)="type($event)"
      (keyup.enter)="send.emit()"
    />
  `,
  host: { class: 'block' },
})
export class AmountFieldComponent {
  readonly label = input('');
  /** Nothing while no digit is typed. */
  readonly amount = model<number | undefined>();
  readonly send = output();

  private readonly field = viewChild.required<ElementRef<HTMLInputElement>>('field');
  protected readonly text = computed(() => pesos(this.amount()));

  focus = (): void => this.field().nativeElement.focus();

  protected type(event: Event): void {
    eraseDigit(event, this.text());
    const field = event.target as HTMLInputElement;
    const digits = pesoDigits(field.value);
    const amount = digits ? Number(digits) : undefined;
    rewrite(field, pesos(amount));
    this.amount.set(amount);
  }
}
