import { inject, Injectable, signal } from '@angular/core';
import { withText } from '@core/backend/client/readers';
import { stayWhenLost } from '@core/backend/client/stay-when-lost';
import { FacadeApi } from '@core/backend/facade-api';
import type { PocketBalance } from '@core/backend/savings/pocket.types';
import { WebviewController } from '@core/browser/webview.controller';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { TOP_UPS } from '@core/navigation/pages/bank';
import { Busy } from '@core/overlays/busy';
import { AccountQueries } from '@core/query/account.queries';
import { QUERY_CLIENT } from '@core/query/query';
import { moneyMoved } from '@core/query/query-keys';
import { sessionSignal } from '@core/session/session-signal';
import { PageOriginStrategy } from '../steps/page-origin.strategy';

/** Of a top-up for which nobody has paid yet. */
const CREATED = 1;

/**
 * Tops up the chosen pocket on the page of the banks, whose first message says that all is done there. Who pays
 * and closes it before that is led to the top-ups: on the choice of a pocket they would pay again.
 */
@Injectable({ providedIn: 'root' })
export class PseOriginStrategy extends PageOriginStrategy {
  private readonly pse = inject(FacadeApi).pseProvider;
  private readonly browser = inject(WebviewController);
  private readonly alerts = inject(AlertModalController);
  private readonly busy = inject(Busy);
  private readonly account = inject(AccountQueries);
  private readonly queries = inject(QUERY_CLIENT);

  /** From the page of the banks, closed before that: what the pockets hold now tells who has paid. */
  readonly returns = signal(0);
  /** Until the page of the banks says that all is done: when the newest top-up was made before it opened. */
  private readonly unfinished = sessionSignal<{ newest?: string } | undefined>(() => undefined);

  async onContinue({ pocket_id }: PocketBalance): Promise<void> {
    try {
      const isPaid = await this.busy.run(async () => {
        if (await this.hasPaid()) return true;
        const account_id = await this.queries.ensureQueryData(this.account.userId());
        const [newest, landing] = await Promise.all([
          this.newest(),
          this.pse.loadPseTransaction({ pocket_id, account_id }),
        ]);
        await this.open(`${withText(landing, 'pse_landing').pse_landing}&callback=webview`, newest);
        return false;
      });
      if (isPaid) await this.showTopUps();
    } catch (failure) {
      await this.alerts.fromError(failure);
    }
  }

  private async open(landing: string, newest?: string): Promise<void> {
    // A link may lead elsewhere behind it.
    const isHere = this.moves.here();
    const page = await this.browser.open(landing);
    this.unfinished.set({ newest });
    page.on('message', () => {
      void page.close();
      // Only the first counts, and only in the session that it belongs to.
      if (!this.unfinished()) return;
      this.unfinished.set(undefined);
      if (isHere()) void this.moves.back();
    });
    page.on('exit', () => {
      void moneyMoved(this.queries);
      if (!this.unfinished() || !isHere()) return;
      this.returns.update((count) => count + 1);
      void this.lookForPayment();
    });
  }

  /** Without an answer the next "CONTINUAR" asks again. */
  private async lookForPayment(): Promise<void> {
    if (await this.busy.run(() => this.hasPaid()).catch(() => false)) await this.showTopUps();
  }

  private async hasPaid(): Promise<boolean> {
    const before = this.unfinished();
    if (!before) return false;
    const newest = await this.newest();
    if (newest !== undefined && before.newest !== undefined && newest !== before.newest) return true;
    return (await stayWhenLost(() => this.pse.havePendingTransactions())).have_pending_transactions;
  }

  /** Empty when there is none; nothing when the top-ups cannot be read, which then decide nothing. */
  private async newest(): Promise<string | undefined> {
    try {
      const { items } = await this.pse.historic({ current_page: 1, items_per_page: 5 });
      return items.find(({ status_id }) => status_id !== CREATED)?.date ?? '';
    } catch {
      return undefined;
    }
  }

  private showTopUps(): Promise<boolean> {
    this.unfinished.set(undefined);
    return this.moves.returnTo(TOP_UPS);
  }
}
