import { Component, computed, inject, input } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { GoalRecord, VaultRecord } from '@core/backend/savings/pocket.types';
import { MoneyOrders } from '@flows/orders/money-orders';
import { MoneyMoveComponent } from '@flows/vaults/money-move.component';
import { MoveRefusal } from '@flows/vaults/move-refusal';
import { MoneyComponent } from '@ui/money/money.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';

/** What the customer has read of the money: that it has moved, or that nobody knows. */
export type GoalMove = 'made' | 'unknown';

/** Money into a goal or out of it; it closes once some may have moved. What the goal holds then stands below. */
@Component({
  selector: 'app-goal-put-take-money',
  imports: [MoneyComponent, MoneyMoveComponent],
  hostDirectives: [OwnModalDirective],
  template: `
    <app-money-move [way]="isIn() ? 'in' : 'out'" (move)="place($event)" (leave)="overlay.dismiss()">
      {{ isIn() ? 'Te faltan' : 'Solo te faltan' }}
      <b [appMoney]="value_to_goal()" [brief]="true"></b>
      para completar tu meta <b>{{ goal().name_goal }}</b>
    </app-money-move>
  `,
})
export class GoalPutTakeMoneyPage {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  private readonly orders = inject(MoneyOrders);
  private readonly refusal = inject(MoveRefusal);
  protected readonly overlay = inject(OwnModalDirective);

  readonly action = input.required<'METER_PLATA' | 'SACAR_PLATA'>();
  readonly goal = input.required<GoalRecord>();
  readonly community = input<VaultRecord>();
  /** What is still missing. */
  readonly value_to_goal = input.required<number>();

  protected readonly isIn = computed(() => this.action() === 'METER_PLATA');

  protected async place(value: number): Promise<void> {
    const { goal_id } = this.goal();
    const money = { goal_id, pocket_id: this.community()?.vault_id ?? null, value };
    const { depositGoal, withdrawalGoal } = this.pockets;
    const close = async (end: GoalMove) => this.overlay.dismiss(end);
    await this.orders.place(
      { what: this.isIn() ? 'goalDeposit' : 'goalWithdrawal', to: goal_id, amount: value, list: 'activity' },
      {
        where: 'GoalPutTakeMoneyPage.place',
        send: () => (this.isIn() ? depositGoal(money) : withdrawalGoal(money)),
        show: () => close('made'),
        refused: this.refusal.tell,
        advice: 'Mira cuánto hay en tu meta antes de intentarlo de nuevo.',
        look: () => close('unknown'),
      },
    );
  }
}
