import { Component, inject, signal, viewChild } from '@angular/core';
import { isRefusal } from '@core/backend/client/failure';
import type { TransactionRecord } from '@core/backend/money/transaction.types';
import { wholePesos } from '@core/format/money';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import { BREB } from '@core/navigation/pages/breb';
import { MoneyOrders } from '@flows/orders/money-orders';
import type { Order } from '@flows/orders/open-orders';
import { VoucherModalController } from '@flows/receipt/voucher-modal/voucher-modal.controller';
import type { ViewDidEnter } from '@ionic/angular';
import lock from '@phosphor-icons/core/duotone/lock-key-duotone.svg' with { loader: 'text' };
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { CodeInputComponent } from '../../code-input/code-input.component';
import { BreBTransferStore } from '../bre-b-transfer.store';
import { shownName } from '../holder';
import { SafeTransferComponent } from '../safe-transfer.component';
import { TransferProcessingComponent } from './transfer-processing.component';
import { NotSent, TransferSending } from './transfer-sending';

const TRIES = 3;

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
  private readonly sending = inject(TransferSending);
  private readonly orders = inject(MoneyOrders);
  private readonly vouchers = inject(VoucherModalController);
  private readonly alerts = inject(AlertModalController);
  private readonly store = inject(BreBTransferStore);
  private readonly moves = inject(Moves);

  /** What is read here is what is sent, whatever becomes of the store. */
  private readonly transfer = { amount: this.store.amount(), key: this.store.key() };
  protected readonly amount = wholePesos(this.transfer.amount);
  protected readonly name = shownName(this.transfer.key);
  protected readonly lock = lock;

  protected readonly pin = signal('');
  /** From the right PIN until the end is known, and told when it is a refusal. */
  protected readonly isTransferring = signal(false);
  protected readonly refusal = signal<unknown>(undefined);
  private readonly code = viewChild.required(CodeInputComponent);
  private attempts = 0;
  /** The same for every try. */
  private readonly order: Order = {
    what: 'breB',
    // Keys are the same in small letters and in capitals.
    to: this.transfer.key.alias.toLowerCase(),
    amount: this.transfer.amount,
  };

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
      where: 'TransferPinComponent.confirm',
      send: () => this.sending.send(this.transfer, this.pin(), this.isTransferring),
      show: ({ receipt }) => this.show(receipt),
      refused: (failure) => (failure instanceof NotSent ? this.tell(failure.cause) : Promise.resolve()),
    });
    if (!end || end.isAccepted) return;
    if (!(end.failure instanceof NotSent)) this.refusal.set(end.failure);
    else if (this.attempts >= TRIES) await this.leave();
    else this.code().focus();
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
