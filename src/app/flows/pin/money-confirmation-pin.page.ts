import { Component, computed, inject, input, signal } from '@angular/core';
import { splitMessage } from '@core/backend/client/failure';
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
import { tellBack } from '@core/query/when-back';
import { StorageKeys } from '@core/session/storage.provider';
import { StoredRecord } from '@core/session/stored-record';
import type { ViewDidEnter, ViewWillEnter } from '@ionic/angular';
import { MoneyComponent } from '@ui/money/money.component';
import { PinScreenComponent } from '@ui/pad/pin-screen.component';
import { LoanVisits } from '../loans/loan-visits';
import { MoneyOrders } from '../orders/money-orders';
import { knownReason, LIMIT_EXCEEDED } from '../orders/transaction-error-messages';
import { VoucherProvider } from '../receipt/voucher.provider';
import {
  MONEY_OPERATIONS,
  type MoneyOperation,
  type OperationReference,
  type PinOrder,
} from './money-operations';
import type { MONEY_PIN } from './money-pin';

const TRIES = 3;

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
  private readonly moves = inject(Moves);
  private readonly loans = inject(LoanVisits);

  readonly reference = input<OperationReference>();
  readonly data = input({}, { transform: (text?: string) => json<PinOrder['data']>(text) ?? {} });
  readonly name = input<string>();
  readonly costs = input(undefined, { transform: json<Costs> });
  readonly pocket = input(undefined, { transform: json<NonNullable<PinOrder['pocket']>[]> });
  readonly account = input(undefined, { transform: json<NonNullable<PinOrder['account']>> });
  /** The amount of a bank transfer. */
  readonly value = input<string>();
  /** The amount of a loan payment. */
  readonly amount = input<string>();
  readonly subject = input('');

  protected readonly loan = signal<PinOrder['loan']>({});
  /** From the fourth digit until the customer has read what became of it. */
  protected readonly isSending = signal(false);

  protected readonly payee = computed(() =>
    phoneText(this.name() ?? this.data().displayName ?? this.data().applicant_name ?? ''),
  );
  protected readonly total = computed(() => this.value() ?? this.amount() ?? String(this.data().amount ?? 0));

  private readonly isLoan = computed(() => this.reference() === 'credit');
  private failures = 0;
  /** The same for every try of a visit. */
  private order?: PinOrder;

  async ionViewWillEnter(): Promise<void> {
    this.order = undefined;
    this.loan.set(
      await new StoredRecord<PinOrder['loan']>(this.device.storageProvider, StorageKeys.Loan).read(),
    );
  }

  ionViewDidEnter(): void {
    void this.device.analytics.trackScreen('EnvioSolicitudConfirmacion');
  }

  protected async sendTransaccion(pin: string): Promise<void> {
    const operation: MoneyOperation | undefined = MONEY_OPERATIONS[this.reference()!];
    if (!operation || this.isSending()) return;
    this.isSending.set(true);
    const order = (this.order ??= await this.describe(operation));
    const placed = () => ({ ...order, ...order.terms });
    const end = await this.orders.place(order, {
      where: 'MoneyConfirmationPinPage.sendTransaccion',
      send: () => operation.send(this.api, placed(), pin),
      show: (answer) => this.show(operation, placed(), answer),
      refused: (failure) => this.explain(failure),
    });
    if (end?.isAccepted)
      return void (this.isLoan() ? this.moves.returnTo(await this.loans.overview()) : this.moves.goHome());
    this.isSending.set(false);
    if (end) await this.goOnAfter(end.failure);
  }

  private async show(
    { inProcess, receipt }: MoneyOperation,
    order: PinOrder,
    answer: unknown,
  ): Promise<unknown> {
    const { otp_type, message } = (answer ?? {}) as PointCodeResult;
    const { storageProvider, analytics } = this.device;
    if (this.reference() === 'sendMoney') void storageProvider.remove(StorageKeys.SendFrom);
    if (this.reference() === 'withdrawals') void analytics.logEvent('Third_party_Correspondant_Withdrawal');
    if (!inProcess || otp_type !== inProcess.otpType) return this.voucher.untilClosed(receipt(order, answer));
    const words = message?.includes('|') ? splitMessage(message, inProcess.title) : inProcess;
    await this.alerts.confirm({ title: words.title, message: words.message, actions: 'CONTINUAR' });
    // The correspondent may have finished meanwhile.
    return tellBack();
  }

  private async explain(failure: unknown): Promise<unknown> {
    const words = knownReason(failure);
    if (this.isLoan()) return this.alerts.fromLender(failure, words?.message);
    if (!words) return (await this.alerts.fromError(failure)).onDidClose();
    const actions = words === LIMIT_EXCEEDED ? 'Entendido' : 'Volver';
    return this.alerts.confirm({ ...words, type: 'error', actions });
  }

  private async goOnAfter(failure: unknown): Promise<void> {
    if (this.isLoan()) return;
    if (this.reference() === 'transferencia' && knownReason(failure) === LIMIT_EXCEEDED)
      await this.showAccounts();
    else if (++this.failures >= TRIES) await this.moves.goHome();
  }

  protected dismiss(): void {
    if (this.reference() === 'transferencia') void this.showAccounts();
    else void this.moves.goHome('back');
  }

  /** The list learns the name that the account may have got on the way here. */
  private showAccounts = () => this.moves.returnTo(BANK_ACCOUNTS, { achAccount: this.account() });

  private async describe({ to, isRepeatable }: MoneyOperation): Promise<PinOrder> {
    const storage = this.device.storageProvider;
    const text = (key: string) => storage.get(key).catch(() => undefined);
    const [phone, ip] = await Promise.all([text(StorageKeys.Phone), text(StorageKeys.IpAddress)]);
    const pocket = this.pocket()?.[0];
    const subject = this.data().subject ?? this.subject();
    const order = {
      what: this.reference()!,
      amount: this.total(),
      data: this.data(),
      costs: this.costs(),
      pocket,
      account: this.account(),
      subject,
      loan: this.loan(),
      phoneNumber: phone && localPhone(phone),
      userIp: ip === 'NOT_FOUND_IP' ? undefined : ip,
    };
    const terms = { pocket: pocket ?? null, subject, costs: order.costs };
    return { ...order, to: to(order), terms: isRepeatable ? terms : undefined };
  }
}
