import { Component, computed, type ElementRef, input, model, output, signal, viewChild } from '@angular/core';
import type { FormValueControl } from '@angular/forms/signals';
import { whenComplete } from '@core/overlays/when-complete';

/** How long a digit stays readable in private mode. */
const READABLE = 500;

/** A short numeric code in boxes; a transparent text field behind them takes the keystrokes. */
@Component({
  selector: 'tavlo-code-input',
  host: { class: 'block', '[attr.id]': 'null' },
  templateUrl: './code-input.component.html',
})
export class TavloCodeInputComponent implements FormValueControl<string> {
  readonly id = input('');
  readonly length = input(4);
  readonly label = input('');
  readonly error = input(false);
  readonly private = input(false);
  readonly disabled = input(false);
  readonly value = model('');
  readonly touch = output();
  readonly complete = output<string>();

  private readonly tell = whenComplete(this.complete, this.value);
  private readonly field = viewChild.required<ElementRef<HTMLInputElement>>('field');
  protected readonly focused = signal(false);
  /** The place of the digit that private mode still shows. */
  private readonly readable = signal(-1);
  private masking?: ReturnType<typeof setTimeout>;

  /** What each box shows: a character, "*" or nothing. */
  protected readonly boxes = computed(() =>
    Array.from({ length: this.length() }, (_, place) => {
      const character = this.value()[place] ?? '';
      return character && this.private() && place !== this.readable() ? '*' : character;
    }),
  );
  /** The box that the next digit goes into; the last one when all are filled. */
  protected readonly next = computed(() => Math.min(this.value().length, this.length() - 1));

  setFocus(): void {
    this.field().nativeElement.focus();
  }

  /** Typing goes on where a card has interrupted it: `code.focusAfter(await alerts.fromError(failure))` */
  focusAfter(card: { onDidClose: () => Promise<unknown> }): void {
    void card.onDidClose().then(() => this.setFocus());
  }

  /** Also takes a pasted or automatically filled message apart: only its digits count. */
  protected type(field: HTMLInputElement): void {
    const before = this.value();
    const code = field.value.replace(/\D/g, '').slice(0, this.length());
    field.value = code;
    if (code === before) return;

    clearTimeout(this.masking);
    this.readable.set(this.private() && code.length > before.length ? code.length - 1 : -1);
    this.masking = setTimeout(() => this.readable.set(-1), READABLE);
    this.value.set(code);
    if (code.length === this.length()) void this.tell();
  }
}
