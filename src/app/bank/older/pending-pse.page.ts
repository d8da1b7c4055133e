import { Component, computed, inject, signal } from '@angular/core';
import type { GatewayTransaction } from '@core/backend/bank/paygateway.provider';
import { SessionEnded } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { formatDate } from '@core/format/dates';
import { AlertService } from '@core/messages/alert.service';
import { Moves } from '@core/navigation/moves';
import { Busy } from '@core/overlays/busy';
import { ModalProvider } from '@core/overlays/modal.provider';
import { AccountQueries } from '@core/query/account.queries';
import { type GrowingList, wholeList } from '@core/query/paged-list';
import { QUERY_CLIENT } from '@core/query/query';
import { MenuBottomComponent } from '@flows/menus/menu-bottom.component';
import { VoucherPseComponent } from '@flows/receipt/voucher-pse.component';
import x from '@phosphor-icons/core/regular/x.svg' with { loader: 'text' };
import { TavloDatetimeComponent } from '@ui/datetime/datetime.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { LongListComponent } from '@ui/long-list/long-list.component';
import { RowDirective } from '@ui/long-list/row.directive';
import { MoneyComponent } from '@ui/money/money.component';
import { ContentComponent } from '@ui/page/content.component';

const TONES: Partial<Record<string, string>> = {
  Aprobada: 'text-success',
  Pendiente: 'text-warning',
  Rechazada: 'text-danger',
  Fallida: 'text-danger',
};

/** The top-ups through the payment gateway, all or those of one day; each shows its state on a receipt. */
@Component({
  selector: 'app-pending-pse',
  imports: [
    ContentComponent,
    IconComponent,
    LongListComponent,
    MenuBottomComponent,
    MoneyComponent,
    RowDirective,
    TavloDatetimeComponent,
    TavloHeaderComponent,
  ],
  templateUrl: './pending-pse.page.html',
})
export class PendingPsePage {
  private readonly gateway = inject(FacadeApi).paygatewayProvider;
  private readonly account = inject(AccountQueries);
  private readonly queries = inject(QUERY_CLIENT);
  private readonly busy = inject(Busy);
  private readonly modals = inject(ModalProvider);
  private readonly texts = inject(AlertService);
  protected readonly moves = inject(Moves);

  protected readonly x = x;
  protected readonly date = signal('');
  private readonly transactions = wholeList('PendingPsePage.transactions', async () => {
    const user_id = await this.queries.ensureQueryData(this.account.userId());
    return this.gateway.getListTransaction({ user_id, paygateway: 0 });
  });
  protected readonly shown: GrowingList<GatewayTransaction> = {
    items: computed(() => {
      const day = dayOf(this.date());
      return this.transactions.items()?.filter((one) => !day || dayOf(one.Creation_Date) === day);
    }),
    isComplete: this.transactions.isComplete,
    failure: this.transactions.failure,
    more: () => this.transactions.more(),
  };

  constructor() {
    void this.transactions.reload();
  }

  protected dayText = (date: string) => formatDate(date, 'DD/MM/YYYY');
  protected toneOf = (status: string) => TONES[status];

  protected reset(): void {
    this.date.set('');
    void this.transactions.reload();
  }

  protected async getStatusTransaction(transaction: GatewayTransaction): Promise<void> {
    try {
      const status = await this.busy.run(async () =>
        // Without the list the receipt lacks the bank's name, and nothing else.
        this.gateway.statusOf(transaction.Token, await this.gateway.getBankList().catch(() => [])),
      );
      if (!status) return;
      await this.modals.present({
        component: VoucherPseComponent,
        componentProps: { dataVoucher: { status, transaction } },
        cssClass: 'voucher-pse',
      });
    } catch (failure) {
      if (!(failure instanceof SessionEnded)) await this.texts.show('error:pse:historic:1');
    }
  }
}

const dayOf = (date: string): string => formatDate(date, 'YYYY-MM-DD');
