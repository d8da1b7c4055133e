import { inject, Injectable } from '@angular/core';
import type { CardCostEntry, CardType } from '@core/backend/card/card.types';
import { FacadeApi } from '@core/backend/facade-api';
import { type CostQuote, costTotal } from '@core/backend/money/cost-quote';
import { sum } from '@core/format/money';
import { CardCosts } from '@flows/card/card-costs';
import { ConfirmCostStrategy } from '@flows/steps/confirm-cost.strategy';
import type { CostResumeItem } from '@flows/steps/operation-strategy';

/** What a new card costs; answers what is paid for it, or false. */
@Injectable({ providedIn: 'root' })
export class VisaCostStrategy extends ConfirmCostStrategy {
  private readonly cards = inject(CardCosts);
  private readonly cash = inject(FacadeApi).cashProvider;

  private type: CardType = 'VIRTUAL';
  private card?: CardCostEntry;
  private quote?: CostQuote;

  getCustomProps({ cartType }: { cartType?: CardType }): void {
    this.type = cartType!;
  }

  async getCost(_amount: number, operation_id: number): Promise<CostQuote> {
    const [card] = await this.cards.of(this.type);
    this.card = card;
    return (this.quote = await this.cash.getCost({ amount: card.cost_without_iva, operation_id }));
  }

  getCustomItems(): CostResumeItem[] {
    const { iva, gmf } = this.quote!.costs;
    return [
      { id: 'CostsResumePActivationCost', title: 'Activación', value: this.card!.activation_fee },
      { id: 'CostsResumePHandlingFee', title: 'Cuota de manejo', value: this.card!.handling_fee },
      { id: 'CostsResumePIva', title: 'IVA', value: iva ?? 0 },
      { id: 'CostsResumePGMF', title: '4x1000 (impuesto del gobierno)', value: gmf ?? 0 },
    ];
  }

  override onContinue(quote: CostQuote): { price: number } {
    return { price: sum(costTotal(quote), quote.costs.amount) };
  }
}
