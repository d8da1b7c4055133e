import { Component, computed, input, output } from '@angular/core';
import { numberFormat } from '@core/format/money';
import { CARD_TILES, type CardTileInfo } from './card-tile';

/** One state of the customer's cards: a tile of the carousel of the home. */
@Component({
  selector: 'app-card-visa',
  templateUrl: './card-visa.component.html',
  host: { class: 'block', '[class]': 'width()' },
})
export class CardVisaComponent {
  readonly cardInfo = input.required<CardTileInfo>();
  readonly lastItem = input(false);
  readonly onlyOne = input(false);
  readonly theAction = output<true>();
  readonly theSecondAction = output<true>();

  protected readonly layout = computed(() => CARD_TILES[this.cardInfo().type]);
  protected readonly price = computed(() => numberFormat(this.cardInfo().price));
  protected readonly width = computed(() => {
    const isAlone = this.onlyOne() || this.cardInfo().type === 'normal-booth';
    if (!this.lastItem()) return 'w-[min(21.25rem,85vw)]';
    return isAlone ? 'w-full' : 'me-3 w-[min(21.25rem,85vw)]';
  });
}
