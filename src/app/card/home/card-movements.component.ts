/*
 * Lists the movements of one card in pages, under headings by month, or shows a hint when there
 * are none. The tab selects texts, icons and the history to ask for; the card id only says whether
 * there is a card at all. Both feed a computed list that fetches its pages through the card
 * service. While the first items are still unknown the list is shown, and the hint appears only
 * once it is known to be empty.
 */
import { Component, computed, inject, input } from '@angular/core';
import type { CardRecord, CardTransaction } from '@core/backend/card/card.types';
import { FacadeApi } from '@core/backend/facade-api';
import { formatDate, monthOf } from '@core/format/dates';
import type { CardTab } from '@core/navigation/pages/card';
import { PagedList } from '@core/query/paged-list';
import { LongListComponent } from '@ui/long-list/long-list.component';
import { RowDirective } from '@ui/long-list/row.directive';
import { MoneyComponent } from '@ui/money/money.component';
import { CARD_KINDS } from './card-kinds';

/**
 * Movements asked for in one request.
 */
const PAGE = 5;

/** What was bought with a card, and what came back, month by month. */
@Component({
  selector: 'app-card-movements',
  imports: [LongListComponent, MoneyComponent, RowDirective],
  template: `
    <h2 class="caps text-balance text-ink-soft">{{ kind().heading }}</h2>
    @let movements = list();
    @if (movements && movements.items()?.length !== 0) {
      <app-long-list
        class="mt-3 card px-4 pt-4 pb-1 [&_h2]:text-caption [&_h2]:font-semibold [&_h2]:text-ink-faint [&_h2]:first-letter:uppercase"
      >
        <article
          *row="let item of movements; heading: month"
          class="row items-start border-b border-line last:border-0"
        >
          @let isIn = item.transaction_type_id === kind().moneyIn;
          <img
            class="-my-0.5 size-6"
            [src]="'assets/images/historial/' + (isIn ? 'Entradadinero.svg' : 'Salidadinero.svg')"
            [alt]="isIn ? 'Entrada' : 'Salida'"
          />
          <span class="min-w-0 flex-1">
            <span class="flex flex-wrap items-baseline justify-between gap-x-3">
              <b class="text-label">{{ item.transaction_name }}</b>
              <b class="ms-auto text-label money" [class.text-success]="isIn">
                {{ item.amount ? (isIn ? '+' : '-') : ''
                }}<span [appMoney]="item.amount" [brief]="true"></span>
              </b>
            </span>
            <span class="block text-note text-ink-soft">{{ item.establishment_name }}</span>
            <span class="mt-1 flex flex-wrap justify-between gap-x-3 text-caption text-ink-faint">
              <span class="inline-block first-letter:uppercase">{{ date(item) }}</span>
              <span>{{ item.vault_name }}</span>
            </span>
          </span>
        </article>
      </app-long-list>
    } @else {
      <p class="mt-3 card p-5 text-ink-soft">{{ kind().unused }}</p>
    }
  `,
  host: { class: 'block' },
})
export class CardMovementsComponent {
  private readonly visa = inject(FacadeApi).visaProvider;

  readonly tab = input.required<CardTab>();
  /** The card whose movements there are; none was used yet without it. */
  readonly card = input<CardRecord['card_id']>();

  /**
   * Its moneyIn decides the direction of a row: type 25 counts as incoming for the digital card,
   * 24 for the physical one. All other types are shown as outgoing, with a minus unless the amount
   * is zero or missing.
   */
  protected readonly kind = computed(() => CARD_KINDS[this.tab()]);
  /**
   * A change of tab or card builds a new PagedList, so pages of one card do not mix with those of
   * another.
   */
  protected readonly list = computed(() => {
    const tab = this.tab();
    // Without a card nothing is requested, and the template falls through to the hint.
    if (this.card() === undefined) return undefined;
    return new PagedList<CardTransaction>('CardMovementsComponent.list', async (page) => {
      // The list passes page numbers one higher than the service gets: page 1 is requested as 0.
      // The card id is not sent; the service selects by tab.
      const { historic_items } = await this.visa.historicByCardType(page - 1, PAGE, tab);
      // An answer without items counts as an empty page.
      return { items: historic_items ?? [] };
    });
  });

  /**
   * Handed to the row directive as a function, which gives the heading for a movement; it needs
   * nothing from the component.
   */
  protected month = ({ date }: CardTransaction) => monthOf(date);
  protected date = ({ date }: CardTransaction) => formatDate(date, 'MMM DD, h:mm a');
}
