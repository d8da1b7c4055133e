import { afterNextRender, Directive, ElementRef, inject, input, output } from '@angular/core';
import { inSight } from '@core/time/in-sight';
import type { SwiperContainer } from 'swiper/element';
import type { Swiper, SwiperOptions } from 'swiper/types';

/**
 * Starts a carousel once its slides are there:
 * `<swiper-container appCarouselWrapper [config]="{ spaceBetween: 12 }"> <swiper-slide> … </swiper-slide> … </swiper-container>`
 */
@Directive({
  selector: 'swiper-container[appCarouselWrapper]',
  host: {
    init: 'false',
    // Until the carousel has loaded, the first slide stands alone.
    class: 'overflow-hidden not-[:defined]:flex not-[:defined]:*:w-full not-[:defined]:*:flex-none',
    '(swiperslidechange)': 'changed($event)',
  },
})
export class CarouselWrapperDirective {
  readonly config = input<SwiperOptions>({});
  readonly slideChange = output<Swiper>();

  constructor() {
    const { nativeElement } = inject<ElementRef<SwiperContainer>>(ElementRef);
    afterNextRender(async () => {
      await inSight(nativeElement);
      const { startCarousel } = await import('./swiper');
      // Its page may have gone meanwhile.
      if (nativeElement.isConnected) startCarousel(nativeElement, this.config());
    });
  }

  protected changed(event: Event): void {
    this.slideChange.emit((event as CustomEvent<[Swiper]>).detail[0]);
  }
}

@Directive({ selector: 'swiper-slide' })
export class CarouselSlideDirective {}

/** What a page with a carousel imports. */
export const CAROUSEL = [CarouselWrapperDirective, CarouselSlideDirective];
