import { Component, computed, input } from '@angular/core';
import type { PseHistoricItem } from '@core/backend/bank/pse.provider';
import { formatDate } from '@core/format/dates';
import { MoneyComponent } from '@ui/money/money.component';
import { topUpState } from './top-up-states';

/** A row of the history: where the money came from and went to, and what the bank says of it. */
@Component({
  selector: 'app-top-up',
  imports: [MoneyComponent],
  template: `
    @let one = topUp();
    <div class="min-w-min flex-1">
      <b class="block text-label text-ink">Recarga PSE</b>
      @if (one.bank_name) {
        <p>{{ one.bank_name }}</p>
      }
      @if (state().name; as name) {
        <p>
          Estado: <span class="font-semibold" [class]="state().tone">{{ name }}</span>
        </p>
      }
    </div>
    <div class="ms-auto max-w-1/2 min-w-min text-end">
      <b class="block text-label" [brief]="true" [class]="state().tone" [appMoney]="one.amount"></b>
      <p>{{ one.vaultName }}</p>
      <p class="text-balance">{{ date() }}</p>
    </div>
  `,
  host: { class: 'flex flex-wrap gap-x-3 border-line py-3 text-note text-ink-soft' },
})
export class TopUpComponent {
  readonly topUp = input.required<PseHistoricItem>();

  protected readonly state = computed(() => topUpState(this.topUp().status_id));
  protected readonly date = computed(() => formatDate(this.topUp().date, 'MMM DD, h:mm a'));
}
