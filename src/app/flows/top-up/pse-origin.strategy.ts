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

/** Tops up the chosen pocket on the page of the banks, whose first message says that all is done there. */
@Injectable({ providedIn: 'root' })
export class PseOriginStrategy extends PageOriginStrategy {
  private readonly pse = inject(PseProvider);
  private readonly browser = inject(WebviewController);
  private readonly alerts = inject(AlertModalController);
  private readonly busy = inject(Busy);
  private readonly account = inject(AccountQueries);
  private readonly queries = inject(QUERY_CLIENT);

  async onContinue({ pocket_id }: PocketBalance): Promise<void> {
    try {
      await this.busy.run(async () => {
        const account_id = await this.queries.ensureQueryData(this.account.userId());
        const { pse_landing } = withText(
          await this.pse.loadPseTransaction({ pocket_id, account_id }),
          'pse_landing',
        );
        const page = await this.browser.open(`${pse_landing}&callback=webview`);
        let isDone = false;
        page.on('message', () => {
          if (isDone) return;
          isDone = true;
          void moneyMoved(this.queries);
          void this.moves.back();
          void page.close();
        });
      });
    } catch (failure) {
      await this.alerts.fromError(failure);
    }
  }
}
