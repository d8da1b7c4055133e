import { Component, computed, effect, inject, input, linkedSignal, untracked } from '@angular/core';
import { type CardRecord, CardStatus } from '@core/backend/card/card.types';
import { pickCards } from '@core/backend/card/own-cards';
import { FacadeApi } from '@core/backend/facade-api';
import { Tracker } from '@core/device/tracker';
import { AlertService, CLOSE } from '@core/messages/alert.service';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import { type CARD, CARD_HELP, type CardTab } from '@core/navigation/pages/card';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { Loaded } from '@core/query/loaded';
import { CardActions } from '@flows/card/card-actions';
import { MenuBottomComponent } from '@flows/menus/menu-bottom.component';
import type { ViewDidLeave, ViewWillEnter } from '@ionic/angular';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { CardButtonsComponent } from './card-buttons.component';
import { type CardErrand, CardErrands } from './card-errands';
import { CARD_KINDS } from './card-kinds';
import { CardMovementsComponent } from './card-movements.component';
import { CardOfferComponent } from './card-offer.component';
import { CardPictureComponent } from './card-picture.component';
import { cardView } from './card-view';
import { NewCards } from './new-cards';
import { RequestedCardComponent } from './requested-card.component';
import { WithdrawalCostComponent } from './withdrawal-cost.component';

const isOn = (text?: string) => text === 'true' || text === '1';
/** An empty text is news as well: the card was cancelled. */
const handed = (text?: string): Pick<CardRecord, 'address'> | undefined =>
  text === undefined ? undefined : { ...json<Pick<CardRecord, 'address'>>(text) };

/** The customer's two debit cards, one at a time. */
@Component({
  selector: 'app-visa',
  imports: [
    CardButtonsComponent,
    CardMovementsComponent,
    CardOfferComponent,
    CardPictureComponent,
    ContentComponent,
    MenuBottomComponent,
    RequestedCardComponent,
    TavloHeaderComponent,
    WaitingComponent,
    WithdrawalCostComponent,
  ],
  templateUrl: './visa.page.html',
})
export class VisaPage implements Omit<Takes<typeof CARD>, 'digitalCard'>, ViewWillEnter, ViewDidLeave {
  private readonly visa = inject(FacadeApi).visaProvider;
  private readonly actions = inject(CardActions);
  private readonly errands = inject(CardErrands);
  private readonly newCards = inject(NewCards);
  private readonly texts = inject(AlertService);
  private readonly tracker = inject(Tracker);
  protected readonly moves = inject(Moves);

  readonly tab = input<CardTab>();
  readonly physicCard = input(undefined, { transform: handed });
  readonly open_visa_request = input(false, { transform: isOn });
  readonly physicRequested = input(false, { transform: isOn });

  protected readonly tabs: { name: CardTab; id: string; label: string }[] = [
    { name: 'digital', id: 'VisaTabDigitalCard', label: 'DIGITAL' },
    { name: 'physical', id: 'VisaTabPhysicalCard', label: 'FÍSICA' },
  ];
  /** Stays when the customer comes back from a page; whoever opens this one anew says which. */
  protected readonly tabSelected = linkedSignal<unknown, CardTab>({
    source: () => [this.tab(), this.physicCard(), this.physicRequested()],
    computation: (_, previous) => this.tab() ?? previous?.value ?? 'digital',
  });
  protected readonly kind = computed(() => CARD_KINDS[this.tabSelected()]);

  protected readonly cards = new Loaded('VisaPage.cards', () => this.visa.listCards());
  private readonly own = computed(() => {
    const { digital, physical } = pickCards(this.cards.value() ?? []);
    const address = this.physicCard()?.address || physical?.address;
    return { digital, physical: physical && { ...physical, address } };
  });
  protected readonly card = computed(() => this.own()[this.tabSelected()]);

  /** A physical card was asked for a moment ago, whatever the backend says of it. */
  private readonly isRequested = linkedSignal(() => this.physicRequested());
  private readonly usualView = computed(() => cardView(this.tabSelected(), this.card()));
  protected readonly view = computed(() =>
    this.isRequested() && this.tabSelected() === 'physical' ? 'requested' : this.usualView(),
  );
  protected readonly isReadable = computed(() => this.usualView() === 'actions');
  protected readonly usedCard = computed(() => {
    const { card_id, card_status_id } = this.card() ?? {};
    return card_status_id === CardStatus.ACTIVE || card_status_id === CardStatus.LOCKED ? card_id : undefined;
  });

  constructor() {
    onPageBack(() => this.moves.back());
    effect(() => {
      if (this.open_visa_request()) untracked(() => void this.newCards.requestPhysical());
    });
  }

  ionViewWillEnter(): void {
    void this.cards.load();
  }

  ionViewDidLeave(): void {
    this.isRequested.set(false);
    this.cards.value.set(undefined);
  }

  protected changeTab(tab: CardTab): void {
    this.tabSelected.set(tab);
    void this.cards.load();
  }

  protected readonly unlockCard = oneAtATime(() => this.actions.unlock(this.card()!, this.cards.load));

  protected readonly run = oneAtATime(async (errand: CardErrand) => {
    const { coming } = this.kind();
    // One that was asked for a moment ago may not be in the list yet.
    if ((this.card()?.card_status_id ?? coming) === coming) await this.showWaitMsg();
    else await this.errands.run(errand, this.tabSelected(), this.own(), this.cards.value()!.length);
  });

  /** Nothing can be done yet with a card that is being created; it stands over the latest state. */
  protected async showWaitMsg(): Promise<void> {
    await this.cards.load();
    await this.texts.present({
      cssClass: 'alert-lock--secondary',
      header: 'Espera un momento',
      message: `<p>Tu tarjeta Visa ${this.kind().word} está siendo creada, inténtalo más tarde</p>`,
      buttons: [
        { text: 'CONTINUAR', role: 'ok' },
        { ...CLOSE, role: 'cancel' },
      ],
    });
  }

  protected moreInfo(): void {
    this.tracker.track({ analytics: 'Select_Question_Card' });
    void this.moves.open(CARD_HELP);
  }
}
