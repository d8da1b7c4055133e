import { Component, inject, signal, viewChild } from '@angular/core';
import { VisaProvider } from '@core/backend/card/visa.provider';
import { BareFailure, isFailure, isRefusal, SessionEnded } from '@core/backend/client/failure';
import type { TransactionRecord } from '@core/backend/money/transaction.types';
import { wholePesos } from '@core/format/money';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { captureException } from '@core/native/error-tracking';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import { BREB } from '@core/navigation/pages/breb';
import { AccountQueries } from '@core/query/account.queries';
import { QUERY_CLIENT } from '@core/query/query';
import { StorageProvider } from '@core/session/storage.provider';
import { MoneyOrders } from '@flows/orders/money-orders';
import type { Order } from '@flows/orders/open-orders';
import { VoucherModalController } from '@flows/receipt/voucher-modal/voucher-modal.controller';
import type { ViewDidEnter } from '@ionic/angular';
import lock from '@phosphor-icons/core/duotone/lock-key-duotone.svg' with { loader: 'text' };
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { BreBService } from '../../backend/bre-b.service';
import { CodeInputComponent } from '../../code-input/code-input.component';
import { BreBTransferStore } from '../bre-b-transfer.store';
import { shownName } from '../holder';
import { SafeTransferComponent } from '../safe-transfer.component';
import { TransferProcessingComponent } from './transfer-processing.component';

const TRIES = 3;

/** What goes wrong before the transfer begins: certainly nothing is paid. */
class NotSent extends BareFailure {
  constructor(readonly reason: unknown) {
    // A wrong PIN and an ended session are refused alike: who places the order finds out which it is.
    super(isRefusal(reason) && isFailure(reason) ? reason.status : 409);
  }
}

/** The PIN, and with it the transfer. */
@Component({
  selector: 'app-transfer-pin',
  imports: [
    CodeInputComponent,
    ContentComponent,
    FooterComponent,
    IconComponent,
    SafeTransferComponent,
    TavloHeaderComponent,
    TransferProcessingComponent,
  ],
  templateUrl: './transfer-pin.page.html',
})
export class TransferPinComponent implements ViewDidEnter {
  private readonly service = inject(BreBService);
  private readonly visa = inject(VisaProvider);
  private readonly account = inject(AccountQueries);
  private readonly queries = inject(QUERY_CLIENT);
  private readonly storage = inject(StorageProvider);
  private readonly orders = inject(MoneyOrders);
  private readonly vouchers = inject(VoucherModalController);
  private readonly alerts = inject(AlertModalController);
  private readonly store = inject(BreBTransferStore);
  private readonly moves = inject(Moves);

  // What is read here is what is sent, whatever becomes of the store.
  private readonly pesos = this.store.amount();
  private readonly key = this.store.key();
  protected readonly amount = wholePesos(this.pesos);
  protected readonly name = shownName(this.key);

  protected readonly lock = lock;

  protected readonly pin = signal('');
  /** From the right PIN until the end is known, and told when it is a refusal. */
  protected readonly isTransferring = signal(false);
  protected readonly refusal = signal<unknown>(undefined);
  private readonly code = viewChild.required(CodeInputComponent);
  private attempts = 0;
  /** The same for every try. */
  private readonly order: Order = { what: 'breB', to: this.key.alias, amount: this.pesos };

  constructor() {
    onPageBack(() => this.back());
  }

  ionViewDidEnter(): void {
    this.code().focus();
  }

  protected back = () => (this.refusal() ? this.leave() : this.moves.back(BREB));

  protected async leave(): Promise<void> {
    await this.moves.returnTo(BREB);
    this.store.reset();
  }

  protected async confirm(): Promise<void> {
    const end = await this.orders.place(this.order, {
      send: () => this.send(),
      show: ({ receipt }) => this.show(receipt),
      refused: (failure) => (failure instanceof NotSent ? this.tell(failure.reason) : Promise.resolve()),
    });
    if (!end || end.isAccepted) return;
    if (!(end.failure instanceof NotSent)) {
      captureException(end.failure, { where: 'TransferPinComponent.confirm' });
      this.refusal.set(end.failure);
    } else if (this.attempts >= TRIES) await this.leave();
    else this.code().focus();
  }

  private async send(): Promise<{ receipt?: TransactionRecord }> {
    const account_id = await this.checkPin();
    this.isTransferring.set(true);
    try {
      return await this.service.transfer({
        amount: this.pesos,
        description: 'Transferencia Breb-B',
        target: this.key.handle,
        account_id,
        key: this.key.alias,
      });
    } catch (failure) {
      if (!isRefusal(failure)) this.isTransferring.set(false);
      throw failure;
    }
  }

  /** Answers the account that pays. */
  private async checkPin(): Promise<string> {
    const session = this.storage.token;
    try {
      const { phone_number } = await this.queries.ensureQueryData(this.account.userInfo());
      const { account_id } = await this.queries.ensureQueryData(this.account.accountId());
      await this.visa.verifyPin({ phone_number, pin: this.pin() });
      // Whoever is signed in now has ordered nothing.
      if (session !== this.storage.token) throw new SessionEnded();
      return account_id;
    } catch (failure) {
      throw new NotSent(failure);
    }
  }

  private async tell(reason: unknown): Promise<unknown> {
    if (!isRefusal(reason)) return (await this.alerts.fromError(reason)).onDidClose();
    this.attempts++;
    this.code().reset();
    return this.alerts.confirm({
      type: 'error',
      title: 'PIN incorrecto',
      message: 'Verifica tu PIN e intenta de nuevo.',
      actions: 'intentar de nuevo',
    });
  }

  private async show(receipt?: TransactionRecord): Promise<unknown> {
    await this.leave();
    if (receipt) return this.vouchers.open({ item: receipt });
    return this.alerts.confirm({
      title: 'Tu transferencia fue enviada',
      message: 'Encuentra el comprobante en tus movimientos.',
      actions: 'Entendido',
    });
  }
}
