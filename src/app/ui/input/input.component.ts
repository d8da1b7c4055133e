import {
  afterNextRender,
  booleanAttribute,
  Component,
  computed,
  type ElementRef,
  input,
  model,
  output,
  viewChild,
} from '@angular/core';
import type { FormValueControl } from '@angular/forms/signals';
import { inSight } from '@core/time/in-sight';
import right from '@phosphor-icons/core/fill/check-circle-fill.svg' with { loader: 'text' };
import warning from '@phosphor-icons/core/fill/warning-circle-fill.svg' with { loader: 'text' };
import cross from '@phosphor-icons/core/fill/x-circle-fill.svg' with { loader: 'text' };
import lock from '@phosphor-icons/core/regular/lock-simple.svg' with { loader: 'text' };
import { FieldControl } from '../field/field-control';
import { FieldPartDirective } from '../field/field-part.directive';
import { FieldComponent } from '../field/field.component';
import { rewrite } from '../field/rewrite';
import { IconComponent } from '../icon/icon.component';

/** A labelled text field of one line. What carries `slot="icon"` stands at its right end. */
@Component({
  selector: 'tavlo-input',
  imports: [FieldComponent, FieldPartDirective, IconComponent],
  template: `
    <app-field [of]="this" [filled]="!!(value() || placeholder() || prefix())">
      <input
        #field
        autocomplete="off"
        [fieldPart]="this"
        [type]="type()"
        [placeholder]="placeholder()"
        [attr.inputmode]="inputmode()"
        [attr.autocapitalize]="autocapitalize()"
        [attr.maxlength]="maxlength()"
        [attr.minlength]="minlength()"
        [value]="value()"
        (input)="typed($event)"
        (focus)="enter()"
        (blur)="leave()"
        (keyup.enter)="field.blur()"
      />
      <ng-content select="[slot=icon]" ngProjectAs="[slot=icon]">
        @if (disabled()) {
          <app-icon [svg]="icons.lock" class="size-5 text-ink-off" />
        } @else if (marked()) {
          <app-icon [svg]="mark().icon" [class]="mark().tone" />
        } @else if (wrong()) {
          <app-icon [svg]="icons.warning" class="text-danger" />
        }
      </ng-content>
    </app-field>
  `,
})
export class TavloInputComponent extends FieldControl implements FormValueControl<string> {
  readonly type = input('text');
  readonly inputmode = input('text');
  /** Which letters the phone's keyboard begins with: "characters" for capitals throughout. */
  readonly autocapitalize = input<string>();
  readonly maxlength = input<number | string>();
  readonly minlength = input<number | string>();
  readonly autofocus = input(false);
  /** A check while the text keeps the rules of its form, and a cross otherwise. */
  readonly marked = input(false, { transform: booleanAttribute });
  /** Milliseconds after the last key until the text counts as typed. */
  readonly debounce = input(0);
  readonly value = model('');
  readonly tavloChange = output<Event>();

  protected readonly icons = { lock, warning };
  protected readonly mark = computed(() => {
    if (!this.invalid()) return { icon: right, tone: 'text-success' };
    return { icon: cross, tone: this.value() ? 'text-danger' : 'text-ink-off' };
  });
  private readonly field = viewChild.required<ElementRef<HTMLInputElement>>('field');
  private waiting?: ReturnType<typeof setTimeout>;

  constructor() {
    super();
    afterNextRender(async () => {
      if (!this.autofocus()) return;
      // Nothing has the focus in a modal that is not shown yet.
      await inSight(this.field().nativeElement);
      this.setFocus();
    });
  }

  setFocus(): void {
    this.field().nativeElement.focus();
  }

  protected typed(event: Event): void {
    clearTimeout(this.waiting);
    if (this.debounce()) this.waiting = setTimeout(() => this.take(event), this.debounce());
    else this.take(event);
  }

  private take(event: Event): void {
    const field = this.field().nativeElement;
    this.value.set(field.value);
    this.tavloChange.emit(event);
    // Whoever listens may have written the text anew: a phone number in groups, for one.
    if (field.value !== this.value()) rewrite(field, this.value());
  }
}
