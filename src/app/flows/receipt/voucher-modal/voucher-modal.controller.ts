import { inject, Injectable } from '@angular/core';
import type { TransactionRecord } from '@core/backend/money/transaction.types';
import { arriveFrom } from '@core/overlays/arrive-from';
import { ModalProvider } from '@core/overlays/modal.provider';
import { VoucherModalComponent } from './voucher-modal.component';

/** The receipt of a movement that the customer looks up. */
@Injectable({ providedIn: 'root' })
export class VoucherModalController {
  private readonly modals = inject(ModalProvider);

  /** Resolves when the receipt begins to close. */
  async open({ item }: { item: TransactionRecord }): Promise<void> {
    const modal = await this.modals.present({
      component: VoucherModalComponent,
      componentProps: { data: item },
      ...arriveFrom('point', 200),
    });
    await modal.onWillDismiss();
  }
}
