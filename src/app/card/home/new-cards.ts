import { inject, Injectable } from '@angular/core';
import { Tracker } from '@core/device/tracker';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { TROUBLE } from '@core/messages/trouble';
import { captureException } from '@core/native/error-tracking';
import { Moves } from '@core/navigation/moves';
import { CARD_TERMS, cardPrice, REQUEST_CARD } from '@core/navigation/pages/card';
import { Busy } from '@core/overlays/busy';
import { ModalProvider } from '@core/overlays/modal.provider';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { CardCosts, withVat } from '@flows/card/card-costs';
import { CardCostModal } from './card-cost.modal';

/** The first step to a new card. */
@Injectable({ providedIn: 'root' })
export class NewCards {
  private readonly costs = inject(CardCosts);
  private readonly alerts = inject(AlertModalController);
  private readonly modals = inject(ModalProvider);
  private readonly busy = inject(Busy);
  private readonly moves = inject(Moves);
  private readonly tracker = inject(Tracker);

  /** Only the first card comes without a warning. */
  readonly activateDigital = oneAtATime(async () => {
    this.tracker.track({ analytics: 'Select_Activate_Digital_Visa' });
    try {
      const [entry] = (await this.busy.run(() => this.costs.of('VIRTUAL'))) ?? [];
      if (!entry || !(await this.costs.isAffordable(entry))) return;
      if (entry.first || (await this.isWanted(withVat(entry, entry.cost_without_iva))))
        await this.moves.open(CARD_TERMS, cardPrice(entry));
    } catch (failure) {
      captureException('NewCards.activateDigital', failure);
      await this.alerts.fromError(failure, TROUBLE);
    }
  });

  readonly requestPhysical = oneAtATime(async () => {
    this.tracker.track({ social: 'Select card', analytics: 'Select_Request_Physical_Card' });
    try {
      const entries = await this.busy.run(() => this.costs.of('PHYSICAL', 'PHYSICAL_QUIB'));
      if (!entries) return;
      const [entry, { delivery_fee: quibCost }] = entries;
      await this.moves.open(REQUEST_CARD, { ...cardPrice(entry), quibCost });
    } catch (failure) {
      captureException('NewCards.requestPhysical', failure);
      await this.alerts.fromError(failure, TROUBLE);
    }
  });

  private async isWanted(price: number): Promise<boolean> {
    const modal = await this.modals.present({
      component: CardCostModal,
      componentProps: { price },
      cssClass: 'tavlo-aler-modal',
    });
    return (await modal.onDidDismiss<boolean>()).data === true;
  }
}
