import { computed, Directive, input, model, output, signal, type Signal } from '@angular/core';
import type { ValidationError } from '@angular/forms/signals';

/** What the frame of a field draws, and the element inside it says to a screen reader. */
export interface Field {
  id: Signal<string>;
  label: Signal<string>;
  placeholder?: Signal<string>;
  prefix?: Signal<string>;
  disabled: Signal<boolean>;
  required?: Signal<boolean>;
  focused: Signal<boolean>;
  /** Something is wrong with the value; `message` may say what. */
  wrong?: Signal<boolean>;
  message?: Signal<string>;
}

/** What text, select and date fields have in common. */
@Directive({ host: { class: 'block', '[attr.id]': 'null' } })
export abstract class FieldControl implements Field {
  readonly id = input('');
  readonly label = input('');
  readonly placeholder = input('');
  readonly prefix = input('');
  /** The error look; a text also takes the label's place. */
  readonly error = input<boolean | string>(false);
  readonly disabled = model(false);
  readonly required = input(false);
  readonly errors = input<readonly ValidationError.WithOptionalFieldTree[]>([]);
  readonly touched = input(false);
  readonly dirty = input(false);
  readonly invalid = input(false);
  /** Stands under a typed value as long as any rule of the form is broken. */
  readonly whenWrong = input('');

  readonly touch = output();
  readonly tavloFocus = output();
  readonly tavloBlur = output();

  readonly focused = signal(false);
  /** What the page says, or the words of a broken rule of the form once the customer has left the field. */
  readonly message = computed(() => {
    const error = this.error();
    if (error) return error === true ? '' : error;
    if (this.whenWrong() && this.dirty() && this.invalid()) return this.whenWrong();
    return (this.touched() && this.errors().find(({ message }) => message)?.message) || '';
  });
  readonly wrong = computed(() => !!this.error() || !!this.message());

  protected enter(): void {
    this.focused.set(true);
    this.tavloFocus.emit();
  }

  protected leave(): void {
    this.focused.set(false);
    this.tavloBlur.emit();
    this.touch.emit();
  }
}
