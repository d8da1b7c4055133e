import { Component, computed, inject, input } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { VaultRecord } from '@core/backend/savings/pocket.types';
import { sum } from '@core/format/money';
import { MoneyOrders } from '@flows/orders/money-orders';
import { MoneyMoveComponent } from '@flows/vaults/money-move.component';
import { MoveRefusal } from '@flows/vaults/move-refusal';
import { OwnModalDirective } from '@ui/page/own-modal.directive';

export type MoneyWay = 'METER_PLATA' | 'SACAR_PLATA';

/** What the modal closes with once money has moved. */
export interface MovedMoney {
  value: number;
  /** What is available in the pocket or community now. */
  newTotal: number;
}

/** Money from the available balance into a pocket or community, or back. */
@Component({
  selector: 'app-community-put-take-money',
  imports: [MoneyMoveComponent],
  hostDirectives: [OwnModalDirective],
  template: `
    <app-money-move [way]="isIn() ? 'in' : 'out'" (move)="place($event)" (leave)="overlay.dismiss()">
      Recuerda que este valor {{ isIn() ? 'vendrá del' : 'irá al' }} saldo disponible de tu cuenta
    </app-money-move>
  `,
})
export class CommunityPutTakeMoneyPage {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  private readonly orders = inject(MoneyOrders);
  private readonly refusal = inject(MoveRefusal);
  protected readonly overlay = inject(OwnModalDirective);

  readonly action = input.required<MoneyWay>();
  readonly community = input.required<VaultRecord>();

  protected readonly isIn = computed(() => this.action() === 'METER_PLATA');

  protected async place(value: number): Promise<void> {
    const { vault_id: pocket_id, balance = 0 } = this.community();
    const { depositoCofre, retiroCofre } = this.pockets;
    const newTotal = sum(balance, this.isIn() ? value : -value);
    await this.orders.place(
      {
        what: this.isIn() ? 'vaultDeposit' : 'vaultWithdrawal',
        to: pocket_id,
        amount: value,
        list: 'activity',
      },
      {
        where: 'CommunityPutTakeMoneyPage.place',
        send: () => (this.isIn() ? depositoCofre : retiroCofre)({ pocket_id, value }),
        show: async () => this.overlay.dismiss({ value, newTotal }),
        refused: this.refusal.tell,
        advice: 'Mira cuánto hay aquí antes de intentarlo de nuevo.',
        look: async () => this.overlay.dismiss(),
      },
    );
  }
}
