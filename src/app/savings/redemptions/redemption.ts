/*
 * Takes a reward from the tap to the final message. The customer first confirms the details, then
 * types the PIN, and the payment goes out as an order through MoneyOrders, which calls back into
 * this class to send it, to celebrate it or to deal with a refusal. A refusal can lead back to the
 * PIN, so those two steps stand in a loop. Turning back at the details or at the PIN ends it
 * before anything is sent.
 */
import { inject, Injectable } from '@angular/core';
import { failureText } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import type { RedemptionRecord } from '@core/backend/savings/quib.types';
import { AnalyticsProvider } from '@core/device/analytics.provider';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { AlertService } from '@core/messages/alert.service';
import { Moves } from '@core/navigation/moves';
import { QUIB } from '@core/navigation/pages/savings';
import { ModalProvider } from '@core/overlays/modal.provider';
import { MoneyOrders } from '@flows/orders/money-orders';
import type { Order } from '@flows/orders/open-orders';
import { PinKeyboard } from '@ui/pin-keyboard/pin-keyboard';
import { RedemDetailComponent } from './redem-detail.component';

/** The piggy can wear or use these at once. */
const FOR_THE_PIGGY = ['1', '2'];

/** Pays a reward with points: its details, the PIN as often as it takes, and what the customer gets. */
@Injectable({ providedIn: 'root' })
export class Redemption {
  private readonly quib = inject(FacadeApi).quibProvider;
  private readonly analytics = inject(AnalyticsProvider);
  private readonly alerts = inject(AlertModalController);
  private readonly texts = inject(AlertService);
  private readonly modals = inject(ModalProvider);
  private readonly keyboard = inject(PinKeyboard);
  private readonly orders = inject(MoneyOrders);
  private readonly moves = inject(Moves);

  /** Resolves when the customer has read the end, or has turned back. */
  async redeem(reward: RedemptionRecord): Promise<void> {
    // A reward without details skips the confirmation and goes straight to the PIN. An empty list
    // still counts as details and opens the sheet.
    if (reward.detail && !(await this.isWanted(reward))) return;
    const { redemption_id, redemption_type, value } = reward;
    const order: Order = { what: 'redemption', to: redemption_id, amount: value, list: 'none' };
    // The flag drops to false before the order is placed, and only a refusal can raise it again.
    // Say the first PIN is refused and the customer wants another go: refused sets true and the
    // loop asks for a new PIN. If that one passes, the flag stays false and the loop ends.
    for (let isTrying = true; isTrying;) {
      const typed = await this.askPin(reward);
      if (!typed) return;
      isTrying = false;
      await this.orders.place(order, {
        where: 'Redemption.redeem',
        send: () => this.quib.redem(redemption_id, redemption_type, typed.pin),
        show: () => this.celebrate(reward),
        // The assignment happens inside the callback, and void drops its value so that nothing is
        // returned. The loop reads the flag after place has resolved.
        refused: async (failure) => void (isTrying = await this.isTryingAgain(failure)),
        advice: 'Mira si tus puntos bajaron antes de intentarlo de nuevo.',
        // They stand on the page below.
        look: async () => undefined,
      });
    }
  }

  private async isWanted(redem: RedemptionRecord): Promise<boolean> {
    const sheet = await this.modals.present({
      component: RedemDetailComponent,
      componentProps: { redem },
    });
    // The sheet's back arrow dismisses without data, so undefined has to count as a no; only an
    // explicit true goes on to the PIN.
    return (await sheet.onWillDismiss<boolean>()).data === true;
  }

  private askPin = ({ value, description }: RedemptionRecord) =>
    this.keyboard.askAccountPin({
      type: 'redem',
      color: 'red',
      price: value,
      info: `Ingresa tu <strong>PIN</strong> para confirmar la redención de <b>${description}</b>`,
    });

  private async isTryingAgain(failure: unknown): Promise<boolean> {
    const words = failureText(failure, 'Hubo un problema');
    const { actionName } = await this.alerts.confirm({
      ...words,
      type: 'error',
      actions: 'Volver a intentarlo',
    });
    // Any action name means another attempt, as the alert offers just that one action. Without a
    // name the answer is no, and redeem ends.
    return !!actionName;
  }

  private async celebrate({ redemption_type, description }: RedemptionRecord): Promise<void> {
    void this.analytics.logEvent('Redeemed_Points');
    // includes compares strictly, so the type is turned into text first: a numeric 2 would not
    // match '2' otherwise.
    const isForPiggy = FOR_THE_PIGGY.includes(String(redemption_type));
    // The key is put together at run time, as 'redem:2' for type 2. The cast only satisfies the
    // compiler and does not check that a text exists for the type.
    const { message, ...words } = this.texts.text(`redem:${redemption_type}` as 'redem:1');
    // The description is put in by a function because replace gives signs such as $& a special
    // meaning in a plain replacement string. Only the first placeholder is filled.
    const alert = await this.texts.open({
      ...words,
      // Its markup stays; Ionic takes out what could do harm.
      message: message?.replace('%description%', () => description),
      buttons: ['Ok', ...(isForPiggy ? [{ text: 'IR A MI MARRANO', role: 'quib' }] : [])],
    });
    // Only the extra button carries the role 'quib', and it is offered just for the types in
    // FOR_THE_PIGGY. Any other way of closing leaves the customer where they are.
    if ((await alert.onWillDismiss()).role === 'quib') await this.moves.back(QUIB);
  }
}
