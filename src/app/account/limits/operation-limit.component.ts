import { Component, input, linkedSignal, output } from '@angular/core';
import type { OperationLimit, OperationLimitChange } from '@core/backend/money/money.types';
import caret from '@phosphor-icons/core/bold/caret-down-bold.svg' with { loader: 'text' };
import question from '@phosphor-icons/core/regular/question.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { TavloInputEditableComponent } from './input-editable.component';

/** What the customer allows one operation, folded under its name. */
@Component({
  selector: 'app-operation-limit',
  imports: [IconComponent, TavloInputEditableComponent],
  template: `
    <h3 class="flex min-h-14 items-center gap-3 text-label">
      <button
        class="flex min-h-14 flex-1 items-center gap-3 text-start"
        [attr.aria-expanded]="open()"
        (click)="open.set(!open())"
      >
        <span class="flex-1">{{ limit().operation_description }}</span>
        <app-icon
          class="order-last size-5 text-brand transition-transform duration-200"
          [class.rotate-180]="open()"
          [svg]="icons.caret"
        />
      </button>
      @if (open()) {
        <button
          class="hit text-brand"
          [attr.aria-label]="'Más sobre ' + limit().operation_description"
          (click)="explain.emit()"
        >
          <app-icon [svg]="icons.question" />
        </button>
      }
    </h3>
    @if (open()) {
      <div class="space-y-4 pt-1 pb-5">
        <tavlo-input-editable
          labelText="Monto máximo por transacción"
          type="money"
          [identifier]="'op-' + limit().operation_id"
          [minLimit]="0"
          [maxLimit]="cap() ?? 999999999"
          [maxValue]="cap() ?? 0"
          [initValue]="limit().max_amount_per_op"
          (willSave)="changed.emit({ max_amount_per_op: +$event })"
        />
        <tavlo-input-editable
          labelText="Número de transacciones al día"
          [identifier]="'day-' + limit().operation_id"
          [minLimit]="0"
          [maxLimit]="99"
          [initValue]="limit().max_times_in_interval"
          (willSave)="changed.emit({ max_times_in_interval: +$event })"
        />
      </div>
    }
  `,
  host: { class: 'block card px-5' },
})
export class OperationLimitComponent {
  readonly limit = input.required<OperationLimit>();
  /** The most that the law lets a simplified account move. */
  readonly cap = input<number>();
  readonly startsOpen = input(false);
  readonly explain = output();
  readonly changed = output<Partial<OperationLimitChange>>();

  protected readonly icons = { caret, question };
  protected readonly open = linkedSignal({ source: this.limit, computation: () => this.startsOpen() });
}
