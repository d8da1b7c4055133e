import { inject, Injectable } from '@angular/core';
import type { PseTopUp } from '@core/backend/bank/pse.provider';
import { withText } from '@core/backend/client/readers';
import { FacadeApi } from '@core/backend/facade-api';
import { WebviewController } from '@core/browser/webview.controller';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Changes } from '@core/messages/changes';
import { deviceIp } from '@core/native/device';
import { Moves } from '@core/navigation/moves';
import { TOP_UPS } from '@core/navigation/pages/bank';
import { QUERY_CLIENT } from '@core/query/query';
import { moneyMoved } from '@core/query/query-keys';

/** Creates a top-up that the customer then pays on the page of the bank; the history tells how it went. */
@Injectable({ providedIn: 'root' })
export class TopUpCreation {
  private readonly api = inject(FacadeApi);
  private readonly browser = inject(WebviewController);
  private readonly changes = inject(Changes);
  private readonly alerts = inject(AlertModalController);
  private readonly moves = inject(Moves);
  private readonly queries = inject(QUERY_CLIENT);

  async begin(topUp: Pick<PseTopUp, 'amount' | 'subject' | 'pocket_id'>): Promise<void> {
    const created = await this.changes.make(() => this.create(topUp), {
      where: 'TopUpCreation.begin',
      advice: 'Mira en tu historial de recargas si esta ya está.',
      look: () => this.showTopUps(),
    });
    if (!created) return;
    try {
      const isHere = this.moves.here();
      const bank = await this.browser.open(created.answer.url);
      bank.on('exit', () => {
        void moneyMoved(this.queries);
        if (isHere()) void this.showTopUps();
      });
    } catch (failure) {
      await this.alerts.fromError(failure);
    }
  }

  private async create(topUp: Pick<PseTopUp, 'amount' | 'subject' | 'pocket_id'>): Promise<{ url: string }> {
    // Only for the record: a top-up does not wait for who knows the address.
    const addresses = (await deviceIp('wifi')) ?? (await this.api.publicIp.getIpAddress().catch(() => ''));
    const ip_address = addresses.split(',')[0].trim();
    const order: PseTopUp = { ...topUp, tax_amount: 0, ip_address, transaction_origin: 1 };
    return withText(await this.api.pseProvider.createTransaction(order), 'url');
  }

  private showTopUps = () => this.moves.returnTo(TOP_UPS);
}
