import { Component, computed, inject, input, signal } from '@angular/core';
import { pick } from '@core/backend/client/readers';
import { FacadeApi } from '@core/backend/facade-api';
import type { CostQuote } from '@core/backend/money/cost-quote';
import type { MoneyOrder } from '@core/backend/money/money.types';
import { Operation } from '@core/backend/money/operation';
import type { TransactionRecord } from '@core/backend/money/transaction.types';
import type { VaultRecord } from '@core/backend/savings/pocket.types';
import { FacadeDevice } from '@core/device/facade-device';
import { fullPhone, phoneText } from '@core/format/phone';
import { AlertService } from '@core/messages/alert.service';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import type { TRANSFER_SUBJECT, TransferAction } from '@core/navigation/pages/transfers';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { StorageKeys } from '@core/session/storage.provider';
import { StoredRecord } from '@core/session/stored-record';
import { MoneyOrders } from '@flows/orders/money-orders';
import { MONEY_PIN } from '@flows/pin/money-pin';
import { VoucherProvider } from '@flows/receipt/voucher.provider';
import { SendMoneyCostStrategy } from '@flows/steps/send-money-cost.strategy';
import { CostResumeController } from '@flows/steps/step.controllers';
import { Vaults } from '@flows/vaults/vaults';
import type { ViewDidEnter } from '@ionic/angular';
import { IonContent } from '@ionic/angular/ion-content';
import { TavloInputComponent } from '@ui/input/input.component';
import { OperationHeadComponent } from '../operation-head.component';

/** What the money is for. A transfer goes on to its costs and the PIN, a request leaves from here. */
@Component({
  selector: 'app-send-money-confirm',
  imports: [IonContent, OperationHeadComponent, TavloInputComponent],
  templateUrl: './send-money-confirm.page.html',
})
export class SendMoneyConfirmPage implements Takes<typeof TRANSFER_SUBJECT>, ViewDidEnter {
  private readonly api = inject(FacadeApi);
  private readonly device = inject(FacadeDevice);
  private readonly texts = inject(AlertService);
  private readonly orders = inject(MoneyOrders);
  private readonly costs = inject(CostResumeController);
  private readonly voucher = inject(VoucherProvider);
  private readonly moves = inject(Moves);
  private readonly vaults = inject(Vaults);

  readonly request = input(undefined, { transform: json<MoneyOrder> });
  readonly name = input('');
  readonly action = input<TransferAction>('send');

  protected readonly subject = signal('');
  protected readonly isSend = computed(() => this.action() === 'send');
  private readonly order = computed(() => ({ ...this.request()!, subject: this.subject() }));

  ionViewDidEnter(): void {
    void this.device.analytics.trackScreen('EnvioSolicitudAsunto');
  }

  protected readonly submit = oneAtATime(async () => {
    if (!this.subject().trim()) {
      const header = `${this.isSend() ? 'Enviar' : 'Solicitar'} dinero`;
      const message = 'El asunto es requerido.';
      return this.texts.present({
        header,
        message,
        buttons: ['Ok'],
        backdropDismiss: false,
      });
    }
    await (this.isSend() ? this.quote() : this.ask());
  });

  private async quote(): Promise<void> {
    const order = this.order();
    const pocket = await this.startedFrom(StorageKeys.SendFrom);
    const accepted = await this.costs.openModal<CostQuote>({
      pageTitle: 'ENVIAR',
      operationId: Operation.P2P_APP,
      amount: Number(order.amount),
      pocketId: pocket?.vault_id,
      operationName: 'enviar',
      originName: fullPhone(this.name() || order.phone || ''),
      strategy: SendMoneyCostStrategy,
    });
    if (!accepted) return;
    await this.moves.open(MONEY_PIN, {
      data: order,
      name: this.name(),
      reference: 'sendMoney',
      costs: accepted.costs,
      pocket: pocket && [pick(pocket, 'vault_id', 'name_vault')],
    });
  }

  private async ask(): Promise<void> {
    const pocket = await this.startedFrom(StorageKeys.RequestFor);
    const { recipients, amount } = this.order();
    const end = await this.orders.place(
      { what: 'request', to: recipients, amount, list: 'none' },
      {
        where: 'SendMoneyConfirmPage.ask',
        send: () => this.api.moneyProvider.request({ ...this.order(), pocket_id: pocket?.vault_id ?? null }),
        show: () => {
          void this.device.storageProvider.remove(StorageKeys.RequestFor);
          return this.voucher.untilClosed(this.receipt(pocket));
        },
        advice: 'La solicitud puede haber llegado: confírmalo con esa persona antes de repetirla.',
      },
    );
    if (end?.isAccepted) await this.leave(pocket);
  }

  private receipt = (pocket?: VaultRecord): TransactionRecord => ({
    title: 'Solicitud a usuario Tavlo',
    color: '#FFB71B',
    amount: this.order().amount,
    date: new Date().toISOString(),
    subject: this.subject(),
    sign: '+',
    direction: 'DESTINO',
    vaultName: pocket?.name_vault ?? 'Saldo disponible',
    descriptionVoucher: phoneText(this.name(), '-'),
    status: { statusId: 1, status: 'EXITOSA' },
  });

  private leave = (pocket?: VaultRecord): Promise<boolean> =>
    pocket ? this.vaults.returnTo(pocket) : this.moves.goHome();

  /** The pocket or community from which the customer came. */
  private async startedFrom(key: string): Promise<VaultRecord | undefined> {
    const vault = await new StoredRecord<VaultRecord>(this.device.storageProvider, key).read();
    return vault.vault_id ? (vault as VaultRecord) : undefined;
  }
}
