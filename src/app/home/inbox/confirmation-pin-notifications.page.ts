import { Component, computed, inject, input, signal } from '@angular/core';
import { InboxStatus, type InboxStatusId } from '@core/backend/account/home.types';
import { failureText, SessionEnded } from '@core/backend/client/failure';
import { unlessRefused } from '@core/backend/client/readers';
import { FacadeApi } from '@core/backend/facade-api';
import { localPhone } from '@core/format/phone';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Changes } from '@core/messages/changes';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import type { INBOX_PIN } from '@core/navigation/pages/home';
import { QUERY_CLIENT } from '@core/query/query';
import { invalidate, QueryKeys } from '@core/query/query-keys';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';
import { MoneyOrders } from '@flows/orders/money-orders';
import { knownReason } from '@flows/orders/transaction-error-messages';
import { MONEY_OPERATIONS, type PinOrder } from '@flows/pin/money-operations';
import { VoucherProvider } from '@flows/receipt/voucher.provider';
import { MoneyComponent } from '@ui/money/money.component';
import { PinScreenComponent } from '@ui/pad/pin-screen.component';
import { Inbox } from './inbox';

/** The PIN that pays what another customer asks for, or rejects it. */
@Component({
  selector: 'app-confirmation-pin-notifications',
  imports: [MoneyComponent, PinScreenComponent],
  template: `
    <app-pin-screen
      [isSending]="isSending()"
      (back)="backHome()"
      (closed)="backHome()"
      (pin)="answer($event)"
    >
      @if (notification(); as asked) {
        <p>
          Ingresa tu PIN para {{ isAccepted() ? 'confirmar' : 'rechazar' }} la solicitud a
          <b class="text-ink">{{ asked.metadata.user_name }}</b> por
        </p>
        <p
          class="mt-3 text-display text-ink short:mt-1"
          [appMoney]="asked.metadata.amount"
          [brief]="true"
        ></p>
      }
    </app-pin-screen>
  `,
})
export class ConfirmationPinNotificationsPage implements Takes<typeof INBOX_PIN> {
  private readonly money = inject(FacadeApi).moneyProvider;
  private readonly inbox = inject(Inbox);
  private readonly orders = inject(MoneyOrders);
  private readonly changes = inject(Changes);
  private readonly voucher = inject(VoucherProvider);
  private readonly alerts = inject(AlertModalController);
  private readonly storage = inject(StorageProvider);
  private readonly moves = inject(Moves);
  private readonly queries = inject(QUERY_CLIENT);

  readonly special = input(undefined, {
    transform: json<NonNullable<(typeof INBOX_PIN)['given']>['special']>,
  });
  protected readonly notification = computed(() => this.special()?.notification);
  protected readonly isAccepted = computed(() => this.special()?.flowType === 'accept');
  /** From the fourth digit until the customer has read what became of it. */
  protected readonly isSending = signal(false);

  /** The same for every try. */
  private readonly order = computed((): PinOrder => {
    const { request_id, amount = '', phone_number, message = '' } = this.notification()?.metadata ?? {};
    const data = { phone: String(phone_number ?? ''), amount };
    const costs = this.special()?.costs;
    return { what: 'payRequest', to: request_id, amount, data, costs, subject: message, loan: {} };
  });

  protected backHome = () => this.moves.goHome('back');

  protected async answer(pin: string): Promise<void> {
    if (!this.notification() || this.isSending()) return;
    this.isSending.set(true);
    await (this.isAccepted() ? this.acceptNotification(pin) : this.cancelNotification(pin));
    this.isSending.set(false);
  }

  private async acceptNotification(pin: string): Promise<void> {
    const order = this.order();
    await this.orders.place(order, {
      where: 'ConfirmationPinNotificationsPage.acceptNotification',
      send: () => {
        const answer = { pin, request_id: order.to, subject: '', accepted: true };
        return this.settled(this.money.putRequest(answer), InboxStatus.paid);
      },
      show: async (paid) => {
        const phone = await this.storage.get(StorageKeys.Phone).catch(() => '');
        const receipt = MONEY_OPERATIONS.sendMoney.receipt(
          { ...order, phoneNumber: localPhone(phone) },
          paid,
        );
        await this.moves.goHome();
        return this.voucher.untilClosed(receipt);
      },
      refused: this.explain,
    });
  }

  private async cancelNotification(pin: string): Promise<void> {
    const { request_id } = this.notification()!.metadata;
    const refusal = { pin, request_id, subject: '', accepted: false };
    const rejected = await this.changes.make(
      () => this.settled(this.money.cancelRequest(refusal), InboxStatus.rejected),
      {
        where: 'ConfirmationPinNotificationsPage.cancelNotification',
        advice: 'Revisa en tus notificaciones si la solicitud sigue pendiente.',
        refused: this.explain,
        look: () => this.moves.goHome(),
      },
    );
    if (!rejected) return;
    void invalidate(this.queries, QueryKeys.HomeFeed);
    await this.moves.goHome();
  }

  /** The inbox hears of the answer even when the session ends before the customer does. */
  private async settled<Answer>(answer: Promise<Answer>, status: InboxStatusId): Promise<Answer> {
    const item = this.notification()!;
    try {
      const given = unlessRefused(await answer);
      void this.inbox.settle(item, status);
      return given;
    } catch (failure) {
      if (failure instanceof SessionEnded && failure.isMade) await this.inbox.remember(item, status);
      throw failure;
    }
  }

  private explain = (failure: unknown): Promise<unknown> => {
    const words = failureText(failure, 'Hubo un problema', knownReason(failure)?.message);
    return this.alerts.confirm({ ...words, type: 'error', actions: 'Volver a intentarlo' });
  };
}
