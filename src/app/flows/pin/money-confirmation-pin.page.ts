import { Component, computed, inject, input, signal } from '@angular/core';
import { backendError, type FailureText, splitMessage } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import type { Costs } from '@core/backend/money/cost-quote';
import type { PointCodeResult } from '@core/backend/money/money.types';
import { FacadeDevice } from '@core/device/facade-device';
import { localPhone, phoneText } from '@core/format/phone';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import { BANK_ACCOUNTS } from '@core/navigation/pages/bank';
import { LOANS } from '@core/navigation/pages/loans';
import { StorageKeys } from '@core/session/storage.provider';
import { StoredRecord } from '@core/session/stored-record';
import type { ViewDidEnter, ViewWillEnter } from '@ionic/angular';
import { MoneyComponent } from '@ui/money/money.component';
import { PinScreenComponent } from '@ui/pad/pin-screen.component';
import { MoneyOrders } from '../money-orders';
import { VoucherProvider } from '../receipt/voucher.provider';
import {
  MONEY_OPERATIONS,
  type MoneyOperation,
  type OperationReference,
  type Order,
} from './money-operations';
import type { MONEY_PIN } from './money-pin';
import { OpenTransfers } from './open-transfers';
import { TransactionErrorMessages } from './transaction-error-messages';

const TRIES = 3;

const LIMIT_EXCEEDED = {
  title: 'Límite excedido',
  message:
    'Esta transacción supera los límites configurados en tu cuenta para esta operación. Revisa tus límites en Ajustes → Límites y topes.',
};

/** The last step of every operation with money: who gets how much, and the PIN that sends it. */
@Component({
  selector: 'app-money-confirmation-pin',
  imports: [MoneyComponent, PinScreenComponent],
  templateUrl: './money-confirmation-pin.page.html',
})
export class MoneyConfirmationPinPage implements Takes<typeof MONEY_PIN>, ViewDidEnter, ViewWillEnter {
  private readonly api = inject(FacadeApi);
  private readonly device = inject(FacadeDevice);
  private readonly alerts = inject(AlertModalController);
  private readonly voucher = inject(VoucherProvider);
  private readonly orders = inject(MoneyOrders);
  private readonly transfers = inject(OpenTransfers);
  private readonly moves = inject(Moves);

  readonly reference = input<OperationReference>();
  readonly data = input({}, { transform: (text?: string) => json<Order['data']>(text) ?? {} });
  readonly costs = input(undefined, { transform: json<Costs> });
  readonly pocket = input(undefined, { transform: json<NonNullable<Order['pocket']>[]> });
  readonly account = input(undefined, { transform: json<NonNullable<Order['account']>> });
  /** The amount of a bank transfer. */
  readonly value = input<string>();
  /** The amount of a loan payment. */
  readonly amount = input<string>();
  readonly subject = input('');

  protected readonly loan = signal<Order['loan']>({});
  /** From the fourth digit until the customer has read what became of it. */
  protected readonly isSending = signal(false);

  protected readonly name = computed(() =>
    phoneText(this.data().displayName ?? this.data().applicant_name ?? ''),
  );
  protected readonly total = computed(() => this.value() ?? this.amount() ?? String(this.data().amount ?? 0));

  private failures = 0;
  /** The same for every try of a visit. */
  private transferId?: string;

  async ionViewWillEnter(): Promise<void> {
    this.transferId = undefined;
    this.loan.set(await new StoredRecord<Order['loan']>(this.device.storageProvider, 'credit').read());
  }

  ionViewDidEnter(): void {
    void this.device.analytics.trackScreen('EnvioSolicitudConfirmacion');
  }

  protected async sendTransaccion(pin: string): Promise<void> {
    const operation: MoneyOperation | undefined = MONEY_OPERATIONS[this.reference()!];
    if (!operation || this.isSending()) return;
    this.isSending.set(true);
    const order = await this.order();
    const send = () => operation.send(this.api, order, pin);
    const accepted = await (operation.isRepeatable
      ? this.sendOnce(order, send)
      : this.orders.place(send, { refused: this.explain }));
    if (accepted) await this.finish(operation, order, accepted.answer);
    else this.isSending.set(false);
  }

  private async sendOnce(order: Order, send: () => Promise<unknown>) {
    const transfer = JSON.stringify([order.phoneNumber, order.data.recipients, order.data.amount]);
    const id = (this.transferId ??= await this.transfers.identify(transfer));
    if (!id) return undefined;
    order.transferId = id;
    return this.orders.place(() => this.transfers.send(transfer, id, send), {
      refused: this.explain,
      isRepeatable: true,
      advice: 'Puedes repetir el mismo envío: si ya se hizo, no se cobrará de nuevo.',
    });
  }

  /** The order was accepted: whatever happens to its receipt, this page does not stay. */
  private async finish({ inProcess, receipt }: MoneyOperation, order: Order, answer: unknown): Promise<void> {
    const { otp_type, message } = (answer ?? {}) as PointCodeResult;
    const { storageProvider, analytics } = this.device;
    if (this.reference() === 'sendMoney') void storageProvider.remove('send');
    if (this.reference() === 'withdrawals') void analytics.logEvent('Third_party_Correspondant_Withdrawal');
    if (inProcess && otp_type === inProcess.otpType) {
      const words = message?.includes('|') ? splitMessage(message, inProcess.title) : inProcess;
      await this.alerts.confirm({ title: words.title, message: words.message, actions: 'CONTINUAR' });
      return void this.moves.goHome();
    }
    const isLoan = this.reference() === 'credit';
    const shown = await this.voucher.showVoucher(receipt(order, answer), !isLoan);
    if (isLoan && (await shown.onWillDismiss()).role === 'closed') void this.moves.returnTo(LOANS);
  }

  private explain = async (failure: unknown): Promise<void> => {
    if (this.reference() === 'credit') return this.device.errorProvider.present(failure);

    const { code = '', message } = backendError(failure);
    if (this.reference() === 'transferencia' && message?.includes('ACCOUNT_LIMIT_AMOUNTPO_EXCEEDED')) {
      await this.alerts.confirm({ ...LIMIT_EXCEEDED, type: 'error', actions: 'Entendido' });
      return void this.moves.returnTo(BANK_ACCOUNTS);
    }
    await this.handleTransactionError(failure, TransactionErrorMessages[code]);
  };

  private async handleTransactionError(failure: unknown, words?: FailureText): Promise<void> {
    if (words) await this.alerts.confirm({ ...words, type: 'error', actions: 'Volver' });
    else await (await this.alerts.fromError(failure)).onDidClose();
    this.failures += 1;
    if (this.failures >= TRIES) await this.moves.goHome();
  }

  protected dismiss(): void {
    if (this.reference() === 'transferencia') void this.moves.returnTo(BANK_ACCOUNTS, { carga: false });
    else void this.moves.goHome('back');
  }

  private async order(): Promise<Order> {
    const storage = this.device.storageProvider;
    const text = (key: string) => storage.get(key).catch(() => undefined);
    const [phone, ip] = await Promise.all([text(StorageKeys.Phone), text('IP')]);
    return {
      data: this.data(),
      costs: this.costs(),
      pocket: this.pocket()?.[0],
      account: this.account(),
      amount: this.total(),
      subject: this.subject(),
      loan: this.loan(),
      phoneNumber: phone && localPhone(phone),
      userIp: ip === 'NOT_FOUND_IP' ? undefined : ip,
    };
  }
}
