import { Component, inject, input, type OnInit, signal } from '@angular/core';
import type { CardTab } from '@core/navigation/pages/card';
import { CardCosts, withVat } from '@flows/card/card-costs';
import { MoneyComponent } from '@ui/money/money.component';
import { NewCards } from './new-cards';
import { WithdrawalCostComponent } from './withdrawal-cost.component';

/** The way to a card that the customer does not have. */
@Component({
  selector: 'app-card-offer',
  imports: [MoneyComponent, WithdrawalCostComponent],
  template: `
    @if (tab() === 'digital') {
      <p>
        Activa tu tarjeta débito VISA digital
        @if (price(); as price) {
          por un costo de <b><span [appMoney]="price" [brief]="true"></span> IVA incluido</b>,
        }
        para que puedas usarla en tus compras online.
      </p>
      <button
        type="button"
        id="VisaBtnActivateDigitalCard"
        class="mt-5 btn btn-main"
        (click)="newCards.activateDigital()"
      >
        ACTÍVALA
      </button>
    } @else {
      <p>
        Puedes usarla en cualquier comercio presencial que acepte Visa. Además es contactless para que puedas
        pagar en todos los lugares que acepten esta tecnología.
      </p>
      <app-withdrawal-cost class="mt-4" />
      <button
        type="button"
        id="VisaBtnRequestCard"
        class="mt-5 btn btn-main"
        (click)="newCards.requestPhysical()"
      >
        SOLICÍTALA
      </button>
    }
  `,
  host: { class: 'card block p-5 text-ink-soft' },
})
export class CardOfferComponent implements OnInit {
  private readonly costs = inject(CardCosts);
  protected readonly newCards = inject(NewCards);

  readonly tab = input.required<CardTab>();
  /** Of the digital card, once it is known. */
  protected readonly price = signal<number | undefined>(undefined);

  async ngOnInit(): Promise<void> {
    const [entry] = await this.costs.of('VIRTUAL').catch(() => []);
    if (entry) this.price.set(withVat(entry, entry.cost_without_iva));
  }
}
