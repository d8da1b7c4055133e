import { Component, inject, input } from '@angular/core';
import { AccountQueries } from '@core/query/account.queries';
import { injectQuery } from '@core/query/query';
import { MoneyComponent } from '@ui/money/money.component';
import type { HistoryTab } from './mi-historial.page';

/** Each balance stands over the tab whose movements make it up, or below the other where they do not fit. */
@Component({
  selector: 'app-account-balances',
  imports: [MoneyComponent],
  template: `
    @for (balance of balances; track balance.caption) {
      @let isChosen = balance.tab === tab();
      <p
        class="flex min-w-fit flex-1 flex-col justify-end"
        [class]="isChosen ? 'text-ink-soft' : 'text-ink-faint'"
      >
        <span class="text-caption">{{ balance.caption }}</span>
        @let pesos = balance.query().data?.available_balance;
        @if (pesos !== undefined) {
          <b
            [id]="balance.id"
            [class]="isChosen ? 'text-h2 text-brand' : 'text-body font-semibold'"
            [appMoney]="pesos"
            [brief]="true"
          ></b>
        } @else {
          <i class="mx-auto my-1 h-4 w-24 bone"></i>
        }
      </p>
    }
  `,
  host: { class: 'flex flex-wrap gap-x-2' },
})
export class AccountBalancesComponent {
  private readonly queries = inject(AccountQueries);

  readonly tab = input.required<HistoryTab>();

  protected readonly balances = [
    {
      tab: 'Transacciones',
      caption: 'Saldo total',
      id: 'TransactionHistoryH6TotalBalance',
      query: injectQuery(this.queries.userTotalBalance),
    },
    {
      tab: 'Actividad',
      caption: 'Saldo disponible',
      id: 'TransactionHistoryH6AvaliableBalance',
      query: injectQuery(this.queries.userAvailableBalance),
    },
  ];
}
