import { inject, Injectable } from '@angular/core';
import { SessionEnded } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { MoneyTables } from '@core/backend/money/money-tables';
import type { TransactionRecord } from '@core/backend/money/transaction.types';
import { AlertService } from '@core/messages/alert.service';
import { arriveFrom } from '@core/overlays/arrive-from';
import { Busy } from '@core/overlays/busy';
import { ModalProvider } from '@core/overlays/modal.provider';
import { VoucherV2Component } from './voucher-v2.component';

/** The type of movement, not its operation, of top-ups from a bank. The payment gateway knows more about them. */
const TOP_UP = 35;

/** The receipt that ends an operation. */
@Injectable({ providedIn: 'root' })
export class VoucherProvider {
  private readonly modals = inject(ModalProvider);
  private readonly api = inject(FacadeApi);
  private readonly busy = inject(Busy);
  private readonly texts = inject(AlertService);

  /** With `home` its close button leads home. Resolves when it is on screen. */
  async showVoucher(data: TransactionRecord, home = false): Promise<HTMLIonModalElement> {
    const modal = await this.modals.createModal({
      component: VoucherV2Component,
      componentProps: { data, home },
      cssClass: 'modal-voucher',
      backdropDismiss: false,
      ...arriveFrom('front'),
    });
    await modal.present();
    return modal;
  }

  /** Resolves once the customer has closed the receipt: the end of an order. */
  untilClosed = async (data: TransactionRecord): Promise<unknown> =>
    (await this.showVoucher(data)).onWillDismiss();

  /** The receipt of a movement of which only the id is known. */
  async getDataTransaccion(transaction_id: string, home = false): Promise<HTMLIonModalElement | undefined> {
    try {
      const record = await this.busy.run(async () =>
        this.withBank(await this.api.moneyProvider.details(transaction_id)),
      );
      return record && (await this.showVoucher(record, home));
    } catch (failure) {
      if (!(failure instanceof SessionEnded)) await this.texts.show('error:generico:voucher');
      return undefined;
    }
  }

  /** What the gateway does not tell is not shown. */
  private async withBank(record: TransactionRecord): Promise<TransactionRecord> {
    if (record.transaction_type_id !== TOP_UP || !record.token) return record;
    try {
      const { bankName, userIp } = await this.api.paygatewayProvider.statusOf(
        record.token,
        await this.api.paygatewayProvider.getBankList(),
      );
      return {
        ...record,
        userIp,
        entityTitle: MoneyTables.NAMES.entidadOrigen,
        bankInfo: { title: bankName },
      };
    } catch {
      return record;
    }
  }
}
