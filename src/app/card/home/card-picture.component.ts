import { Component, computed, inject, input, linkedSignal, output } from '@angular/core';
import { type CardRecord, CardStatus } from '@core/backend/card/card.types';
import { whenOutOfSight } from '@core/device/when-out-of-sight';
import type { CardTab } from '@core/navigation/pages/card';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { CardActions, type CardData, HIDDEN_CARD } from '@flows/card/card-actions';
import calendar from '@phosphor-icons/core/regular/calendar-blank.svg' with { loader: 'text' };
import lock from '@phosphor-icons/core/regular/lock-key.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';

const PICTURES = {
  digital: { front: 'digital.svg', back: 'digital-back.svg', alt: 'Tarjeta Visa digital', id: 'Digital' },
  physical: { front: 'fisica.svg', back: 'fisica-back.svg', alt: 'Tarjeta Visa física', id: 'Physical' },
};

/** A card that turns over when it is tapped. On its back stand its data, in clear after the PIN. */
@Component({
  selector: 'app-card-picture',
  imports: [IconComponent],
  template: `
    @let card = picture();
    <button
      type="button"
      class="relative block w-full rounded-card text-start shadow-raised transition-transform duration-1000 ease-out transform-3d"
      [class.rotate-y-180]="isTurned()"
      (click)="isTurned.set(!isTurned())"
    >
      <span class="sr-only">Dar vuelta a la tarjeta</span>
      <span
        class="block backface-hidden"
        [id]="'VisaDivCardFront' + card.id"
        [attr.aria-hidden]="isTurned() || null"
      >
        <img class="w-full" [src]="'assets/images/visa/' + card.front" [alt]="card.alt" />
      </span>
      <span
        class="absolute inset-0 rotate-y-180 backface-hidden"
        [class.night]="tab() === 'physical'"
        [id]="'VisaDivCardBack' + card.id"
        [attr.aria-hidden]="!isTurned() || null"
      >
        <img alt="" class="w-full" [src]="'assets/images/visa/' + card.back" />
        <!-- The numbers grow with the card, not with the text. -->
        <span class="absolute inset-0 flex flex-col justify-end px-[7.5%] pb-[7.5%]">
          <span
            id="VisaDivCardinformation"
            class="flex items-center justify-between money text-[length:min(var(--text-h2),5.4vw)] leading-tight font-bold"
          >
            @for (group of groups(); track $index) {
              @if (!$first) {
                <i class="size-1 rounded-full bg-current"></i>
              }
              <span>{{ group }}</span>
            }
          </span>
          <span class="mt-[8%] flex gap-5 money text-[length:min(var(--text-label),4.1vw)] font-semibold">
            <span class="flex items-center gap-1.5">
              <app-icon class="-ml-0.5 size-5" [svg]="icons.calendar" />
              <span class="sr-only">Fecha de vencimiento</span>{{ shown().expeditionDate }}
            </span>
            <span class="flex items-center gap-1.5">
              <app-icon class="-ml-0.5 size-5" [svg]="icons.lock" />
              <span class="sr-only">CVV</span>{{ shown().cvv }}
            </span>
          </span>
        </span>
      </span>
    </button>
    @if (isReadable()) {
      <button type="button" class="mx-auto mt-3 btn btn-quiet" (click)="toggleInfoCard()">
        <img [src]="'assets/images/visa/' + (data() ? 'hide.svg' : 'show.svg')" alt="" class="size-5" />
        {{ data() ? 'Ocultar información' : 'Ver información' }}
      </button>
    }
  `,
  host: { class: 'block perspective-distant' },
})
export class CardPictureComponent {
  private readonly actions = inject(CardActions);

  readonly tab = input.required<CardTab>();
  readonly card = input<CardRecord>();
  /** The card can be read. */
  readonly isReadable = input(false);
  /** The customer wants to read a card that is still being created. */
  readonly tooEarly = output();

  protected readonly icons = { calendar, lock };
  protected readonly picture = computed(() => PICTURES[this.tab()]);
  protected readonly isTurned = linkedSignal({ source: this.tab, computation: () => false });
  /** Of the card that is shown, as long as the customer reads it: it is kept nowhere else. */
  protected readonly data = linkedSignal<CardTab, CardData | undefined>({
    source: this.tab,
    computation: () => undefined,
  });
  protected readonly shown = computed(() => this.data() ?? HIDDEN_CARD);
  protected readonly groups = computed(() => this.shown().number.split(' '));

  constructor() {
    whenOutOfSight(this.data, () => this.hide());
  }

  protected readonly toggleInfoCard = oneAtATime(async () => {
    if (this.data()) return this.hide();
    const card = this.card()!;
    if (card.card_status_id !== CardStatus.ACTIVE) return this.tooEarly.emit();
    const data = await this.actions.reveal(card);
    // The customer may have been led away meanwhile, or the list have come anew.
    if (!data || card.card_id !== this.card()?.card_id) return;
    this.data.set(data);
    this.isTurned.set(true);
  });

  private hide(): void {
    this.data.set(undefined);
    this.isTurned.set(false);
  }
}
