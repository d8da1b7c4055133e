import { Component, computed, inject, input, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { NavController } from '@ionic/angular/nav-controller';
import type { Costs } from '@core/backend/cost-quote';
import { FacadeApi } from '@core/backend/facade-api';
import { backendError, type FailureText, isRefusal, SessionEnded, splitMessage } from '@core/backend/failure';
import type { PointCodeResult } from '@core/backend/money.types';
import { AlertModalController, type AlertModalProps } from '@core/device/alert-modal.controller';
import { Busy } from '@core/device/busy';
import { FacadeDevice } from '@core/device/facade-device';
import { moneyText } from '@core/format/money';
import { localPhone, phoneText } from '@core/format/phone';
import { Moves } from '@core/navigation/moves';
import { json } from '@core/navigation/page-params';
import { QUERY_CLIENT } from '@core/query/query';
import { moneyMoved } from '@core/query/query-keys';
import { StorageKeys } from '@core/session/storage.provider';
import { ConfirmationPinComponent } from '@ui/pad/confirmation-pin.component';
import { TavloHeaderV2Component } from '@ui/header/header-v2.component';
import { VoucherProvider } from '../receipt/voucher.provider';
import { unknownOutcome } from '../unknown-outcome';
import {
  MONEY_OPERATIONS,
  type MoneyOperation,
  type OperationReference,
  type Order,
} from './money-operations';
import { TransactionErrorMessages } from './transaction-error-messages';
import { TransferIds } from './transfer-ids';

const ACCOUNTS = '/dashboard-menu/home/ach/ach-cuentas-inscritas';
const LOANS = '/dashboard-menu/home/credit-list';
const TRIES = 3;

const LIMIT_EXCEEDED = {
  title: 'Límite excedido',
  message:
    'Esta transacción supera los límites configurados en tu cuenta para esta operación. Revisa tus límites en Ajustes → Límites y topes.',
};

interface Success {
  order: Order;
  answer: unknown;
}
interface Failure {
  failure: unknown;
}

/** The last step of every operation with money: who gets how much, and the PIN that sends it. */
@Component({
  selector: 'app-money-confirmation-pin',
  imports: [ConfirmationPinComponent, IonContent, TavloHeaderV2Component],
  templateUrl: './money-confirmation-pin.page.html',
})
export class MoneyConfirmationPinPage {
  private readonly api = inject(FacadeApi);
  private readonly device = inject(FacadeDevice);
  private readonly busy = inject(Busy);
  private readonly alerts = inject(AlertModalController);
  private readonly voucher = inject(VoucherProvider);
  private readonly transfers = inject(TransferIds);
  private readonly queries = inject(QUERY_CLIENT);
  private readonly moves = inject(Moves);
  private readonly nav = inject(NavController);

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

  protected readonly loan = signal<Order['loan']>(undefined);
  /** From the fourth digit until the customer has read what became of it. */
  protected readonly isSending = signal(false);

  protected readonly name = computed(() =>
    phoneText(this.data().displayName ?? this.data().applicant_name ?? ''),
  );
  protected readonly total = computed(() => this.value() ?? this.amount() ?? String(this.data().amount ?? 0));
  protected readonly money = computed(() => `$${moneyText(this.total())}`);

  private failures = 0;

  async ionViewWillEnter(): Promise<void> {
    this.loan.set(await this.stored('credit'));
  }

  ionViewDidEnter(): void {
    void this.device.analytics.trackScreen('EnvioSolicitudConfirmacion');
  }

  protected async sendTransaccion(pin: string): Promise<void> {
    const operation: MoneyOperation | undefined = MONEY_OPERATIONS[this.reference()!];
    if (!operation || this.isSending()) return;
    this.isSending.set(true);
    const outcome = await this.carryOut(operation, pin);
    if (outcome && 'answer' in outcome) return this.finish(operation, outcome);
    if (outcome) await this.explain(operation, outcome.failure);
    this.isSending.set(false);
  }

  /** Nothing when other work is under way. Only the request itself can fail the operation. */
  private async carryOut(operation: MoneyOperation, pin: string): Promise<Success | Failure | undefined> {
    let outcome: Success | Failure | undefined;
    await this.busy.run(async () => {
      const order = await this.order();
      const transfer = JSON.stringify([order.phoneNumber, order.origin?.vault_id, order.data]);
      try {
        if (operation.isRepeatable) order.transferId = await this.transfers.take(transfer);
        outcome = { order, answer: await operation.send(this.api, order, pin) };
      } catch (failure) {
        outcome = { failure };
      }
      if (operation.isRepeatable && 'answer' in outcome) void this.transfers.settle(transfer);
      void moneyMoved(this.queries);
    });
    return outcome;
  }

  /** The order was accepted: whatever happens to its receipt, this page does not stay. */
  private async finish({ inProcess, receipt }: MoneyOperation, { order, answer }: Success): Promise<void> {
    const { otp_type, message } = (answer ?? {}) as PointCodeResult;
    const { storageProvider, analytics } = this.device;
    if (this.reference() === 'sendMoney') void storageProvider.remove('send');
    if (this.reference() === 'withdrawals') void analytics.logEvent('Third_party_Correspondant_Withdrawal');
    if (inProcess && otp_type === inProcess.otpType) {
      const words = message?.includes('|') ? splitMessage(message, inProcess.title) : inProcess;
      await this.tell({ title: words.title, message: words.message, actions: 'CONTINUAR' });
      return void this.moves.goHome();
    }
    const isLoan = this.reference() === 'credit';
    const shown = await this.voucher.showVoucher(receipt(order, answer), !isLoan);
    if (isLoan && (await shown.onDidDismiss()).role === 'closed') void this.nav.navigateBack(LOANS);
  }

  private async explain(operation: MoneyOperation, failure: unknown): Promise<void> {
    if (failure instanceof SessionEnded) return;
    if (!isRefusal(failure)) return this.tellUnknown(operation);
    if (this.reference() === 'credit') return this.device.errorProvider.present(failure);

    const { code = '', message } = backendError(failure);
    if (this.reference() === 'transferencia' && message?.includes('ACCOUNT_LIMIT_AMOUNTPO_EXCEEDED')) {
      await this.tell({ ...LIMIT_EXCEEDED, type: 'error', actions: 'Entendido' });
      return void this.nav.navigateBack(ACCOUNTS);
    }
    await this.handleTransactionError(failure, TransactionErrorMessages[code]);
  }

  private async handleTransactionError(failure: unknown, words?: FailureText): Promise<void> {
    if (words) await this.tell({ ...words, type: 'error', actions: 'Volver' });
    else await (await this.alerts.fromError(failure))?.onDidClose();
    this.failures += 1;
    if (this.failures >= TRIES) void this.moves.goHome();
  }

  /** Neither success nor failure: the order may have been carried out. */
  private async tellUnknown({ isRepeatable }: MoneyOperation): Promise<void> {
    const advice = isRepeatable
      ? 'Puedes ingresar tu PIN otra vez: si el envío ya se hizo, no se cobrará de nuevo.'
      : 'Revisa tus movimientos antes de intentarlo de nuevo.';
    await this.tell(unknownOutcome(advice));
    if (!isRepeatable) void this.moves.goHome();
  }

  private async tell(words: AlertModalProps): Promise<void> {
    await (await this.alerts.open(words)).onDidClose();
  }

  protected dismiss(): void {
    if (this.reference() === 'transferencia')
      void this.nav.navigateBack(ACCOUNTS, { queryParams: { carga: false } });
    else void this.moves.goHome('back');
  }

  private async order(): Promise<Order> {
    const storage = this.device.storageProvider;
    const text = (key: string) => storage.get(key).catch(() => undefined);
    const phone = await text(StorageKeys.Phone);
    return {
      data: this.data(),
      costs: this.costs(),
      pocket: this.pocket()?.[0],
      account: this.account(),
      amount: this.total(),
      subject: this.subject(),
      origin: await this.stored('send'),
      loan: this.loan(),
      phoneNumber: phone && localPhone(phone),
      userIp: await text('IP'),
    };
  }

  private stored = async <Value>(key: string): Promise<Value | undefined> =>
    this.device.storageProvider
      .get(key)
      .then((text) => JSON.parse(text) as Value)
      .catch(() => undefined);
}
