import { Component, computed, Directive, inject, input, type OnInit, signal } from '@angular/core';
import type { CardRecord } from '@core/backend/card/card.types';
import type { OwnCards } from '@core/backend/card/own-cards';
import { FacadeApi } from '@core/backend/facade-api';
import { Tracker } from '@core/device/tracker';
import { AlertService, CLOSE } from '@core/messages/alert.service';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json, num } from '@core/navigation/page-params';
import { type CANCEL_CARD, CARD, cardHome, type CardTab } from '@core/navigation/pages/card';
import { Loaded } from '@core/query/loaded';
import { CardActions } from '@flows/card/card-actions';
import { ChoiceCardsComponent } from '@ui/choice/choice-cards.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { TavloInputComponent } from '@ui/input/input.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { cardEvent } from '../card-event';
import { CARD_KINDS } from '../home/card-kinds';
import { CANCEL, LOCK, type ReasonKind } from './reason-kinds';

/** The reason that the customer writes. */
const OTHER = 0;

/** Takes a card out of use, for a reason and with the PIN. */
@Directive()
abstract class CardReasonPage implements Takes<typeof CANCEL_CARD>, OnInit {
  private readonly visa = inject(FacadeApi).visaProvider;
  private readonly actions = inject(CardActions);
  private readonly texts = inject(AlertService);
  private readonly tracker = inject(Tracker);
  protected readonly moves = inject(Moves);

  readonly type = input<'digital' | 'physic'>();
  readonly quantityOfCards = input(undefined, { transform: num });
  readonly digitalCard = input(undefined, { transform: json<CardRecord> });
  readonly physicCard = input(undefined, { transform: json<CardRecord> });

  protected abstract readonly kind: ReasonKind;
  /** Where the customer is led when it is done. */
  protected abstract leave(status: number): Promise<boolean>;

  protected readonly tab = computed((): CardTab => (this.type() === 'digital' ? 'digital' : 'physical'));
  protected readonly own = computed((): OwnCards => ({
    digital: this.digitalCard(),
    physical: this.physicCard(),
  }));

  protected readonly OTHER = OTHER;
  protected readonly reasons = new Loaded('CardReasonPage.reasons', () => this.kind.reasons(this.visa));
  protected readonly options = computed(() =>
    this.reasons.value()?.map(({ card_lock_reason_id: value, description: title }) => ({
      value,
      title,
      id: this.kind.ids.reasons,
    })),
  );
  protected readonly reasonId = signal<number | ''>('');
  protected readonly reason = computed(() =>
    this.reasons.value()?.find(({ card_lock_reason_id }) => card_lock_reason_id === this.reasonId()),
  );
  protected readonly reasonText = signal('');
  protected readonly isMissing = signal(false);

  ngOnInit(): void {
    if (this.type()) void this.reasons.load();
    else void this.moves.goHome();
  }

  protected onSubmit(): void {
    this.isMissing.set(this.reasonId() === OTHER && !this.reasonText());
    if (this.isMissing()) return;
    const { ids, button, warning } = this.kind;
    void this.texts.present({
      cssClass: 'alert-lock--danger',
      ...warning,
      buttons: [
        { text: button, role: 'ok', id: ids.confirm, handler: () => void this.changeCard() },
        { ...CLOSE, role: 'cancel', id: ids.close },
      ],
    });
  }

  private async changeCard(): Promise<void> {
    const tab = this.tab();
    const { card_lock_reason_id, setting_card_status_id: card_status_id } = this.reason()!;
    const others_coment = card_lock_reason_id === OTHER ? this.reasonText() : '';
    const change = { card_lock_reason_id, card_status_id, others_coment };
    const isDone = await this.actions.change(this.own()[tab]!, change, {
      advice: this.kind.advice,
      look: () => this.moves.returnTo(CARD, { tab }),
    });
    if (!isDone) return;
    this.tracker.track(cardEvent(`${CARD_KINDS[tab].event} Visa ${this.kind.event}`));
    await this.leave(card_status_id);
  }
}

const IMPORTS = [
  ChoiceCardsComponent,
  ContentComponent,
  FooterComponent,
  TavloHeaderComponent,
  TavloInputComponent,
  WaitingComponent,
];

@Component({ selector: 'app-cancel', imports: IMPORTS, templateUrl: './reason.page.html' })
export class CancelPage extends CardReasonPage {
  protected readonly kind = CANCEL;

  /** Who has another card left sees that one. */
  protected leave(): Promise<boolean> {
    if (this.quantityOfCards() !== 2) return this.moves.goHome();
    const gone = this.tab() === 'digital' ? { digitalCard: '' as const } : { physicCard: '' as const };
    return this.moves.returnTo(CARD, { ...gone, tab: 'digital' });
  }
}

@Component({ selector: 'app-lock', imports: IMPORTS, templateUrl: './reason.page.html' })
export class LockPage extends CardReasonPage {
  protected readonly kind = LOCK;

  protected leave(card_status_id: number): Promise<boolean> {
    const [tab, own] = [this.tab(), this.own()];
    return this.moves.returnTo(CARD, cardHome({ ...own, [tab]: { ...own[tab], card_status_id } }, tab));
  }
}
