import {
  Component,
  computed,
  effect,
  type ElementRef,
  input,
  model,
  output,
  signal,
  viewChild,
} from '@angular/core';

/** How long a digit stays readable in private mode. */
const READABLE = 400;

/** A short code in slots, which tells each time it is complete: `<app-code-input [length]="4" [private]="true" … />` */
@Component({
  selector: 'app-code-input',
  template: `
    <label class="relative flex justify-center gap-3">
      <input
        #field
        id="otp-code"
        name="otp-code"
        inputmode="numeric"
        autocomplete="off"
        class="absolute inset-0 size-full opacity-0"
        [type]="private() ? 'password' : 'text'"
        [maxLength]="length()"
        [attr.aria-label]="(private() ? 'PIN' : 'Código') + ' de ' + length() + ' dígitos'"
        [value]="value()"
        (input)="value.set(field.value)"
        (focus)="isFocused.set(true)"
        (blur)="isFocused.set(false)"
      />
      @for (slot of slots(); track $index) {
        <span
          aria-hidden="true"
          class="grid h-14 max-w-12 flex-1 place-items-center rounded-control border-2 bg-surface text-h1"
          [class]="
            $index < value().length
              ? 'border-brand text-brand'
              : isFocused() && $index === value().length
                ? 'border-brand text-brand *:animate-shimmer'
                : 'border-line text-ink-off'
          "
          ><i class="not-italic">{{ slot }}</i></span
        >
      }
    </label>
  `,
  host: { class: 'block' },
})
export class CodeInputComponent {
  readonly length = input(5);
  readonly private = input(false);
  readonly value = model('');
  readonly completed = output<string>();

  protected readonly isFocused = signal(false);
  /** The place of the digit that private mode still shows. */
  private readonly revealed = signal(-1);
  private readonly field = viewChild.required<ElementRef<HTMLInputElement>>('field');

  protected readonly slots = computed(() =>
    Array.from({ length: this.length() }, (_, place) => {
      const typed = this.value()[place];
      return typed ? (this.private() && place !== this.revealed() ? '●' : typed) : '•';
    }),
  );

  constructor() {
    let before = 0;
    effect((onCleanup) => {
      const { length } = this.value();
      this.revealed.set(length > before ? length - 1 : -1);
      before = length;
      const masking = setTimeout(() => this.revealed.set(-1), READABLE);
      onCleanup(() => clearTimeout(masking));
    });
    effect(() => {
      if (this.value().length === this.length()) this.completed.emit(this.value());
    });
  }

  reset(): void {
    this.value.set('');
  }

  /** Raises the keyboard. */
  focus(): void {
    setTimeout(() => this.field().nativeElement.focus());
  }
}
