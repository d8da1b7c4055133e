import { Component, input, output, signal } from '@angular/core';
import { whenComplete } from '@core/overlays/when-complete';
import backspace from '@phosphor-icons/core/regular/backspace.svg' with { loader: 'text' };
import { IconComponent } from '../icon/icon.component';
import { PadKeyDirective } from './pad-key.directive';
import { afterKey } from './typed-digits';

/** The customer's PIN, tapped on keys of its own: given at the fourth digit, and kept nowhere. */
@Component({
  selector: 'app-confirmation-pin',
  imports: [IconComponent, PadKeyDirective],
  host: { class: 'flex min-h-full flex-col justify-between gap-8' },
  template: `
    @if (description()) {
      <p class="text-center text-balance">{{ description() }}</p>
    }
    <div>
      <div class="flex justify-center gap-5" role="status">
        <span class="sr-only">{{ disabled() ? '' : typed().length + ' de 4 dígitos' }}</span>
        @for (count of [1, 2, 3, 4]; track count) {
          <i class="size-4 rounded-full border-2 border-brand" [class.bg-brand]="typed().length >= count"></i>
        }
      </div>
      <div class="mt-6 grid grid-cols-3 gap-1 short:mt-3">
        @for (digit of '1234567890'; track digit) {
          <button
            padKey
            [id]="'PinBtn' + digit"
            [class.col-start-2]="digit === '0'"
            [disabled]="disabled()"
            (click)="press(digit)"
          >
            {{ digit }}
          </button>
        }
        <button padKey id="PinBtnBackspace" aria-label="Borrar" (click)="press('delete')">
          <app-icon [svg]="backspace" class="size-7" />
        </button>
      </div>
    </div>
  `,
})
export class ConfirmationPinComponent {
  readonly description = input('');
  /** While the last PIN is on its way: a screen reader does not say that there are no digits. */
  readonly disabled = input(false);
  readonly pin = output<string>();

  protected readonly typed = signal('');
  protected readonly backspace = backspace;

  private readonly tell = whenComplete(this.pin, this.typed);

  constructor() {
    this.pin.subscribe(() => this.typed.set(''));
  }

  protected press(key: string): void {
    this.typed.update((digits) => afterKey(digits, key, 4));
    if (this.typed().length === 4) void this.tell();
  }
}
