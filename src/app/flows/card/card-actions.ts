import { inject, Injectable } from '@angular/core';
import { type CardRecord, CardStatus, type CardStatusChange } from '@core/backend/card/card.types';
import { FacadeApi } from '@core/backend/facade-api';
import { UtilsProvider } from '@core/device/utils.provider';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { type ChangeOptions, Changes } from '@core/messages/changes';
import { TROUBLE } from '@core/messages/trouble';
import { Busy } from '@core/overlays/busy';
import { QUERY_CLIENT } from '@core/query/query';
import { QueryKeys, renew } from '@core/query/query-keys';
import { PinKeyboard } from '@ui/pin-keyboard/pin-keyboard';

/** What can be read on a card, as screens show it. */
export interface CardData {
  number: string;
  expeditionDate: string;
  cvv: string;
}

export const HIDDEN_CARD: CardData = { number: '**** **** **** ****', expeditionDate: '****', cvv: '***' };

/** What the customer can do with a card wherever it is shown. Each asks for the PIN first. */
@Injectable({ providedIn: 'root' })
export class CardActions {
  private readonly visa = inject(FacadeApi).visaProvider;
  private readonly utils = inject(UtilsProvider);
  private readonly keyboard = inject(PinKeyboard);
  private readonly busy = inject(Busy);
  private readonly changes = inject(Changes);
  private readonly alerts = inject(AlertModalController);
  private readonly queries = inject(QUERY_CLIENT);

  /** Nothing when the customer has changed their mind, or has read why not. */
  async reveal({ card_id }: CardRecord): Promise<CardData | undefined> {
    const pin_validation = await this.keyboard.askAccountPin();
    if (!pin_validation) return undefined;
    try {
      const info = await this.busy.run(() => this.visa.getInfoCard({ card_id, pin_validation }));
      // Who has left the application meanwhile does not look at it.
      if (!info || document.hidden) return undefined;
      const { card_number, expedition_date, cvv } = this.utils.formatDataCard(info);
      return { number: card_number, expeditionDate: expedition_date, cvv };
    } catch (failure) {
      await this.alerts.fromError(failure, TROUBLE);
      return undefined;
    }
  }

  /** Makes a card active again; `renew` shows what became of it. */
  async unlock(card: CardRecord, renew: () => unknown): Promise<void> {
    const change = { card_lock_reason_id: 1, card_status_id: CardStatus.ACTIVE, others_coment: null };
    const advice = 'Mira si tu tarjeta sigue bloqueada antes de intentarlo de nuevo.';
    const isUnlocked = await this.change(card, change, { advice });
    if (isUnlocked !== undefined) await renew();
  }

  /** Locks, unlocks or cancels a card; whether that was done. Nothing without a PIN. */
  async change(
    { card_id }: CardRecord,
    change: Omit<CardStatusChange, 'card_id' | 'pin_validation'>,
    unknown: Pick<ChangeOptions, 'advice' | 'look'>,
  ): Promise<boolean | undefined> {
    const pin_validation = await this.keyboard.askAccountPin();
    if (!pin_validation) return undefined;
    const body = { card_id, ...change, pin_validation };
    const made = await this.changes.make(() => this.visa.cancelLock(body), {
      where: 'CardActions.change',
      ...unknown,
    });
    // The home shows the cards too, and not as they were. What was refused may have been done on another phone.
    void renew(this.queries, [QueryKeys.HomeCards]);
    return !!made;
  }
}
