import { inject, Injectable } from '@angular/core';
import { PseProvider } from '@core/backend/bank/pse.provider';
import { withText } from '@core/backend/client/readers';
import type { PocketBalance } from '@core/backend/savings/pocket.types';
import { WebviewController } from '@core/browser/webview.controller';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Busy } from '@core/overlays/busy';
import { AccountQueries } from '@core/query/account.queries';
import { QUERY_CLIENT } from '@core/query/query';
import { moneyMoved } from '@core/query/query-keys';
import { PageOriginStrategy } from '../steps/page-origin.strategy';
import { PENDING_TOP_UP } from './pending-top-up';

/** Tops up the chosen pocket on the page of the banks, whose first message says that all is done there. */
@Injectable({ providedIn: 'root' })
export class PseOriginStrategy extends PageOriginStrategy {
  private readonly pse = inject(PseProvider);
  private readonly browser = inject(WebviewController);
  private readonly alerts = inject(AlertModalController);
  private readonly busy = inject(Busy);
  private readonly account = inject(AccountQueries);
  private readonly queries = inject(QUERY_CLIENT);

  /** A page of the banks has not said that all is done: the customer may have paid there, and closed it. */
  private isUnfinished = false;

  async onContinue({ pocket_id }: PocketBalance): Promise<void> {
    try {
      const isPending = await this.busy.run(async () => {
        if (this.isUnfinished && (await this.pse.havePendingTransactions()).have_pending_transactions)
          return true;
        const account_id = await this.queries.ensureQueryData(this.account.userId());
        const { pse_landing } = withText(
          await this.pse.loadPseTransaction({ pocket_id, account_id }),
          'pse_landing',
        );
        await this.open(`${pse_landing}&callback=webview`);
        return false;
      });
      if (!isPending) return;
      await this.alerts.confirm(PENDING_TOP_UP);
      await this.moves.back();
    } catch (failure) {
      await this.alerts.fromError(failure);
    }
  }

  private async open(landing: string): Promise<void> {
    const page = await this.browser.open(landing);
    this.isUnfinished = true;
    page.on('message', () => {
      if (!this.isUnfinished) return;
      this.isUnfinished = false;
      void this.moves.back();
      void page.close();
    });
    page.on('exit', () => void moneyMoved(this.queries));
  }
}
