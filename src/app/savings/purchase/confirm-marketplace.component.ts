import { Component, computed, inject, input, signal } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { Costs } from '@core/backend/money/cost-quote';
import type {
  GoalListItem,
  GoalRecord,
  PurchaseResult,
  VaultId,
  VaultRecord,
} from '@core/backend/savings/pocket.types';
import { localPhone } from '@core/format/phone';
import { AlertService } from '@core/messages/alert.service';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';
import { MoneyOrders } from '@flows/orders/money-orders';
import type { Order } from '@flows/orders/open-orders';
import { VoucherProvider } from '@flows/receipt/voucher.provider';
import { MoneyComponent } from '@ui/money/money.component';
import { PinScreenComponent } from '@ui/pad/pin-screen.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { isShared } from '../goals/goal-amounts';
import { GoalWays } from '../goals/goal-ways';

/** The PIN that buys the product of a goal, as often as it takes; it closes with true once it was sent. */
@Component({
  selector: 'app-confirm-marketplace',
  imports: [MoneyComponent, PinScreenComponent],
  hostDirectives: [OwnModalDirective],
  template: `
    <app-pin-screen
      [isSending]="isSending()"
      (back)="overlay.dismiss()"
      (closed)="overlay.dismiss()"
      (pin)="buy($event)"
    >
      <p class="text-balance">
        Ingresa tu PIN para confirmar la compra
        <b class="text-ink">{{ goal().name_goal ?? goal().goal_name }}</b>, en el Marketplace
        @if (community(); as vault) {
          de la comunidad <b class="text-ink">{{ vault.name_vault }}</b>
        }
      </p>
      <p class="mt-3 text-display text-danger short:mt-1" [appMoney]="price()" [brief]="true"></p>
    </app-pin-screen>
  `,
})
export class ConfirmMarketplaceComponent {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  private readonly orders = inject(MoneyOrders);
  private readonly voucher = inject(VoucherProvider);
  private readonly storage = inject(StorageProvider);
  private readonly texts = inject(AlertService);
  private readonly ways = inject(GoalWays);
  protected readonly overlay = inject(OwnModalDirective);

  readonly goal = input.required<GoalRecord & Partial<GoalListItem>>();
  readonly community = input<VaultRecord>();
  readonly costs = input.required<Costs>();
  /** Where the product goes. */
  readonly id_address = input.required<VaultId>();

  protected readonly isSending = signal(false);
  /** Where a partner pays the rest, only what the customer was quoted. */
  protected readonly price = computed(() => {
    const goal = this.goal();
    return (isShared(goal) && this.costs().amount) || goal.value || goal.goal_totalbalance;
  });
  /** The same for every try. */
  private readonly order = computed((): Order => ({
    what: 'goalPurchase',
    to: this.goal().goal_id,
    amount: this.price(),
  }));

  protected async buy(pin: string): Promise<void> {
    if (this.isSending()) return;
    this.isSending.set(true);
    const { goal_id, type_goal } = this.goal();
    const end = await this.orders.place(this.order(), {
      where: 'ConfirmMarketplaceComponent.buy',
      send: () => this.pockets.enjoyGoal({ goal_id, type_goal, pin, id_address: this.id_address() }),
      show: (answer) => this.show(answer),
      refused: this.texts.tellRetry,
      advice: 'Mira en tus metas si la compra se hizo antes de intentarlo de nuevo.',
      look: async () => {
        await this.overlay.dismiss(true);
        await this.ways.toGoals(this.community());
      },
    });
    this.isSending.set(false);
    if (end?.isAccepted) await this.ways.toNext(this.goal(), this.community());
  }

  private async show(answer: PurchaseResult | null): Promise<void> {
    const phone = await this.storage.get(StorageKeys.Phone).catch(() => undefined);
    await this.overlay.dismiss(true);
    await this.voucher.untilClosed({
      title: 'Compra en Marketplace',
      color: 'red',
      date: new Date().toISOString(),
      amount: this.price(),
      numberOperation: answer?.secuences,
      dataContactOrigin: { phoneNumber: phone && localPhone(phone) },
      descriptionVoucher: answer?.corresponsal_name,
      costs: this.costs(),
    });
  }
}
