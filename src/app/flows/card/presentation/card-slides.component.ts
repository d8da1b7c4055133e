import { Component, inject, input, output } from '@angular/core';
import close from '@phosphor-icons/core/regular/x.svg' with { loader: 'text' };
import { CAROUSEL } from '@ui/carousel/carousel-wrapper.directive';
import { IconComponent } from '@ui/icon/icon.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';

/**
 * Presents the cards in slides: `<app-card-slides> <swiper-slide heading="…" picture="…"> … </swiper-slide> … </app-card-slides>`.
 * Stands in a modal that has `OwnModalDirective`; what carries `footer` stands below the dots.
 */
@Component({
  selector: 'app-card-slides',
  imports: [CAROUSEL, IconComponent],
  template: `
    <div
      class="flex h-full flex-col bg-surface pt-[calc(0.5rem+var(--ion-safe-area-top,0px))] pb-[calc(1.5rem+var(--ion-safe-area-bottom,0px))]"
    >
      <button
        type="button"
        aria-label="Cerrar"
        class="me-2 grid size-11 flex-none place-items-center self-end text-brand"
        (click)="overlay.dismiss()"
      >
        <app-icon [svg]="close" />
      </button>
      <swiper-container
        appCarouselWrapper
        class="min-h-0 w-full flex-1"
        [config]="config"
        (slideChange)="shown.emit($event.activeIndex)"
      >
        <ng-content select="swiper-slide" />
      </swiper-container>
      <div id="visa-modal-bullet-container" class="mt-5 flex-none"></div>
      <ng-content select="[footer]" />
    </div>
  `,
  host: { class: 'block h-full' },
})
export class CardSlidesComponent {
  protected readonly overlay = inject(OwnModalDirective);
  /** The slide in view, from 0. */
  readonly shown = output<number>();

  protected readonly close = close;
  protected readonly config = {
    slidesPerView: 1,
    spaceBetween: 35,
    pagination: { el: '#visa-modal-bullet-container' },
  };
}

@Component({
  selector: 'swiper-slide[heading]',
  template: `
    <div class="flex h-full flex-col overflow-y-auto px-screen pb-2 text-center *:flex-none">
      <!-- It leaves its place to the last costs, which nobody would look for below. -->
      <img [src]="picture()" alt="" class="mx-auto h-48 min-h-0 shrink! object-contain" />
      <h2 class="mt-4 text-h1 text-balance whitespace-pre-line text-brand short:mt-2">{{ heading() }}</h2>
      <div
        class="mx-auto mt-3 w-full max-w-96 space-y-3 text-ink-soft short:space-y-2 short:text-note [&_b]:text-ink"
      >
        <ng-content />
      </div>
    </div>
  `,
  host: { class: 'block h-full' },
})
export class CardSlideComponent {
  readonly heading = input.required<string>();
  readonly picture = input.required<string>();
}

/** What a presentation of the cards imports. */
export const CARD_SLIDES = [CardSlidesComponent, CardSlideComponent];
