import { booleanAttribute, Component, computed, inject, input, model } from '@angular/core';
import type { Amount } from '@core/format/money';
import { CheckboxComponent } from '@ui/choice/checkbox.component';
import { MoneyComponent } from '@ui/money/money.component';
import { HelpButtonComponent } from './help-button.component';
import { LoanHelp, type LoanHelpKey } from './loan-help';

/**
 * A figure of a loan and what it is: `<app-loan-row label="Intereses" help="interest" [amount]="…" />`.
 * Anything but an amount is its content; with `checked` the customer may do without it.
 */
@Component({
  selector: 'app-loan-row',
  imports: [CheckboxComponent, HelpButtonComponent, MoneyComponent],
  template: `
    <span class="flex flex-1 basis-[min-content] items-center gap-1.5 wrap-break-word text-ink-soft">
      @if (checked() === undefined) {
        {{ name() }}
      } @else {
        <app-checkbox [checked]="!!checked()" (checkedChange)="checked.set($event)">{{
          name()
        }}</app-checkbox>
      }
      @if (help(); as key) {
        <app-help-button [helpOn]="name()" (click)="helps.show(key, rate())" />
      }
      <ng-content select="app-help-button" />
    </span>
    @if (amount() !== undefined) {
      <b class="ms-auto font-semibold" [class.text-danger]="isCost()" [appMoney]="amount()"></b>
    }
    <b class="ms-auto money font-semibold empty:hidden"><ng-content /></b>
  `,
  host: { class: 'flex flex-wrap items-center gap-x-4 py-1.5 text-note' },
})
export class LoanRowComponent {
  protected readonly helps = inject(LoanHelp);

  readonly label = input.required<string>();
  readonly amount = input<Amount>();
  readonly help = input<LoanHelpKey>();
  /** The yearly rate, which stands behind the label; the help on interest names it too. */
  readonly rate = input<string | null>();
  /** Taken from what is paid out. */
  readonly isCost = input(false, { transform: booleanAttribute });
  readonly checked = model<boolean>();

  protected readonly name = computed(() =>
    this.rate() ? this.label().replace(/:?$/, ` (${this.rate()})$&`) : this.label(),
  );
}
