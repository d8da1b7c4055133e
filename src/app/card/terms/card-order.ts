import { inject, Injectable } from '@angular/core';
import type { UserAddress } from '@core/backend/account/users.provider';
import type { CardCreationRequest } from '@core/backend/card/card.types';
import { stayWhenLost } from '@core/backend/client/stay-when-lost';
import { FacadeApi } from '@core/backend/facade-api';
import { Operation } from '@core/backend/money/operation';
import { Tracker } from '@core/device/tracker';
import { escapeMarkup } from '@core/format/markup';
import { numberFormat } from '@core/format/money';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { AlertService } from '@core/messages/alert.service';
import { TROUBLE } from '@core/messages/trouble';
import { Moves } from '@core/navigation/moves';
import { CARD } from '@core/navigation/pages/card';
import { Busy } from '@core/overlays/busy';
import { AccountQueries } from '@core/query/account.queries';
import { QUERY_CLIENT } from '@core/query/query';
import { CardCosts } from '@flows/card/card-costs';
import { MoneyOrders } from '@flows/orders/money-orders';
import { CostResumeController } from '@flows/steps/step.controllers';
import { PinKeyboard } from '@ui/pin-keyboard/pin-keyboard';
import { cardEvent } from '../card-event';
import { VisaCostStrategy } from './visa-cost.strategy';

const DIGITAL = {
  cartType: 'VIRTUAL',
  tab: 'digital',
  pageTitle: 'TARJETA DIGITAL',
  info: 'Ingresa tu PIN para confirmar el <b>pago</b> de tu tarjeta VISA débito Digital',
  event: 'Digital Visa Activated',
} as const;
const PHYSICAL = {
  cartType: 'PHYSICAL',
  tab: 'physical',
  pageTitle: 'TARJETA FÍSICA',
  info: 'Ingresa tu PIN para confirmar el <b>pago</b> del envío de tu tarjeta VISA débito Física',
  event: 'Physical Visa Requested',
} as const;

/** Pays for a new card: its costs, the PIN and the order. Who has ordered one finds it on the home of the cards. */
@Injectable({ providedIn: 'root' })
export class CardOrder {
  private readonly visa = inject(FacadeApi).visaProvider;
  private readonly cards = inject(CardCosts);
  private readonly costs = inject(CostResumeController);
  private readonly keyboard = inject(PinKeyboard);
  private readonly orders = inject(MoneyOrders);
  private readonly account = inject(AccountQueries);
  private readonly queries = inject(QUERY_CLIENT);
  private readonly texts = inject(AlertService);
  private readonly alerts = inject(AlertModalController);
  private readonly busy = inject(Busy);
  private readonly moves = inject(Moves);
  private readonly tracker = inject(Tracker);

  /** A physical card goes to the address; without one the card is digital. */
  async place(address?: UserAddress, priceBeforeTax?: number): Promise<void> {
    const kind = address ? PHYSICAL : DIGITAL;
    const known = await this.learn(kind.cartType, priceBeforeTax);
    if (!known) return;
    const { amount, account_id } = known;

    const accepted = await this.costs.openModal<{ price: number } | false>({
      pageTitle: kind.pageTitle,
      operationId: Operation.PAY_DELIVERY,
      customProps: { cartType: kind.cartType },
      amount,
      operationName: 'pagar',
      originName: 'Saldo disponible',
      strategy: VisaCostStrategy,
    });
    if (!accepted) return;
    const price = String(numberFormat(accepted.price));
    if (!(await this.keyboard.askAccountPin({ info: kind.info, price, color: 'red' }))) return;

    const card = address ? delivered(account_id, address) : { account_id, card_type_id: 1 };
    const end = await this.orders.place(
      { what: 'card', to: kind.tab, amount },
      {
        where: 'AcceptTermsPage.activeCardEnd',
        send: () => this.visa.activeCard(card),
        show: () => {
          this.tracker.track(cardEvent(kind.event));
          return address ? this.showDelivery(address) : this.showCreation();
        },
        advice: 'Mira en tus tarjetas si ya la pediste antes de intentarlo de nuevo.',
        look: () => this.moves.returnTo(CARD, { tab: kind.tab }),
      },
    );
    if (!end?.isAccepted) return;
    await this.moves.returnTo(CARD, {
      tab: kind.tab,
      // The backend may not say yet where the card goes.
      ...(address && { physicRequested: true, physicCard: { address: address.address } }),
    });
  }

  private async learn(cartType: 'VIRTUAL' | 'PHYSICAL', priceBeforeTax?: number) {
    try {
      return await this.busy.run(async () => ({
        account_id: await this.queries.ensureQueryData(this.account.userId()),
        // Where the card goes is chosen already.
        amount: priceBeforeTax ?? (await stayWhenLost(() => this.cards.of(cartType)))[0].cost_without_iva,
      }));
    } catch (failure) {
      await this.alerts.fromError(failure, TROUBLE);
      return undefined;
    }
  }

  private async showDelivery({ address }: UserAddress): Promise<unknown> {
    const alert = await this.texts.open({
      cssClass: 'alert-money-visa--success',
      header: 'SOLICITUD RECIBIDA',
      message: `<p>En 5-15 días hábiles recibirás una tarjeta en la dirección<br><b>${escapeMarkup(address)}</b></p>`,
      backdropDismiss: false,
      buttons: [{ text: 'CONTINUAR', cssClass: 'success', role: 'ok', id: 'ModalPhysicalCardBtnContinue' }],
    });
    return alert.onDidDismiss();
  }

  private showCreation = (): Promise<unknown> =>
    this.alerts.confirm({
      title: 'Solicitud recibida',
      message: 'Tu tarjeta Visa digital está siendo creada, podrás usarla en unos minutos.',
      actions: 'ENTENDIDO',
    });
}

const delivered = (account_id: string, address: UserAddress): CardCreationRequest => ({
  account_id,
  card_type_id: 2,
  country: 'Colombia',
  region: address.state_name,
  city: address.city_name,
  complement: address.user_complement,
  delivery_address: address.address,
  user_address_id: address.user_address_id,
});
