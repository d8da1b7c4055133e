import { inject, Injectable } from '@angular/core';
import type { CardCostEntry, CardType } from '@core/backend/card/card.types';
import { NothingDone } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { sum } from '@core/format/money';
import { AlertModalController } from '@core/messages/alert-modal.controller';

/** One of the costs of a card, with the tax of that card. */
export const withVat = ({ iva_percentage }: Pick<CardCostEntry, 'iva_percentage'>, cost: number): number =>
  sum(cost * (1 + iva_percentage));

/** What the cards cost this customer. */
@Injectable({ providedIn: 'root' })
export class CardCosts {
  private readonly visa = inject(FacadeApi).visaProvider;
  private readonly alerts = inject(AlertModalController);

  /** Fails when one of them is not said: `const [digital] = await this.costs.of('VIRTUAL')` */
  async of<Types extends CardType[]>(...types: Types): Promise<{ [At in keyof Types]: CardCostEntry }> {
    const entries = await this.visa.getInfoCosts();
    return types.map((type) => {
      const entry = entries.find((one) => one.enum === type);
      if (!entry) throw new NothingDone();
      return entry;
    }) as { [At in keyof Types]: CardCostEntry };
  }

  /** Whether the customer has saved enough to ask for the card; who has not reads so. */
  async isAffordable({ balance, minimum_balance }: CardCostEntry): Promise<boolean> {
    if (balance >= minimum_balance) return true;
    await this.alerts.confirm({
      title: 'Ahorra un poco más',
      message:
        'Para esta solicitud debes tener ahorrado un saldo de ##$20.000 pesos.## Te recordamos realizar tu depósito ##por alguno de nuestros canales:## PSE, alcancías gigantes o corresponsales aliados.',
      actions: 'ENTENDIDO',
    });
    return false;
  }
}
