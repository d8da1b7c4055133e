import { Component, computed, input, type OnInit, output } from '@angular/core';
import backspace from '@phosphor-icons/core/regular/backspace.svg' with { loader: 'text' };
import { IconComponent } from '../icon/icon.component';
import { PadKeyDirective } from './pad-key.directive';

const DIGIT_NAMES = ['One', 'Two', 'Three', 'Four', 'Five', 'Six', 'Seven', 'Eigth', 'Nine'];

const CHECKS: Record<string, string> = {
  '': 'check',
  meter: 'check-meter-plata',
  sacar: 'check-sacar-plata',
};

/** Keypad of the amount and code screens. It keeps no number: the page builds one with `amountAfterKey` or `afterKey`. */
@Component({
  selector: 'app-pad',
  imports: [IconComponent, PadKeyDirective],
  template: `
    <div
      class="grid grid-cols-3"
      [class]="tipoPad() ? 'gap-px border border-line bg-line *:rounded-none *:bg-surface' : 'gap-1'"
    >
      @for (name of digitNames; track name) {
        <button padKey [id]="'PadBtn' + name" [disabled]="canSubmit()" (click)="padClick('' + ($index + 1))">
          {{ $index + 1 }}
        </button>
      }
      <button padKey id="PadBtnBackspace" aria-label="Borrar" (click)="padClick('delete')">
        <app-icon [svg]="backspace" class="size-7" />
      </button>
      <button padKey id="PadBtnCero" [disabled]="canSubmit()" (click)="padClick('0')">0</button>
      @if (showSubmit()) {
        <button
          padKey="last"
          id="PadBtnCheck"
          [attr.aria-label]="checkLabel()"
          [attr.aria-disabled]="!desabledButton()"
          (click)="handleTap()"
        >
          @if (checkPicture(); as picture) {
            <img alt="OK" class="size-14 short:size-11" [src]="picture" />
          }
        </button>
      } @else {
        <span></span>
      }
    </div>
  `,
})
export class PadComponent implements OnInit {
  /** Sent back once when the keypad starts. */
  readonly text = input('');
  /** The text is complete: no more digits, only corrections. */
  readonly canSubmit = input(false);
  /** Despite its name: the check key answers. */
  readonly desabledButton = input(true);
  readonly showSubmit = input(true);
  /** "meter" for money put in, "sacar" for money taken out. */
  readonly check = input('');
  /** What a screen reader calls the check key. */
  readonly checkLabel = input('ok');
  /** Any value draws a line around every key. */
  readonly tipoPad = input<unknown>();

  /** "0" to "9" or "delete": a key, not the text. */
  readonly textChange = output<string>();
  readonly next = output<'tap'>();

  protected readonly digitNames = DIGIT_NAMES;
  protected readonly backspace = backspace;
  protected readonly checkPicture = computed(() => {
    const name = this.canSubmit() || this.desabledButton() ? CHECKS[this.check()] : 'check-desabled';
    return name && `assets/icon/${name}.svg`;
  });

  private initialText = '';

  ngOnInit(): void {
    this.initialText = this.text();
    this.cleanAll();
  }

  cleanAll(): void {
    this.textChange.emit(this.initialText);
  }

  protected padClick(key: string): void {
    this.textChange.emit(key);
  }

  protected handleTap(): void {
    if (this.desabledButton()) this.next.emit('tap');
  }
}
