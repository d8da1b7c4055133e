import { inject } from '@angular/core';
import { GestureController } from '@ionic/angular/gesture-controller';
import { platformName } from '../native/platform';

/** The side margin of the pages: only what scrolls sideways itself reaches into it. */
const EDGE = 20;

/** The arrow of a page, where a tap reaches it: nothing lies over it, and the page neither comes nor leaves. */
function arrowOf(page: HTMLElement): HTMLElement | undefined {
  const arrow = page.querySelector<HTMLElement>('[aria-label="Volver"]');
  if (!arrow) return;
  const { x, y, width, height } = arrow.getBoundingClientRect();
  return arrow.contains(document.elementFromPoint(x + width / 2, y + height / 2)) ? arrow : undefined;
}

/**
 * An iPhone has no back button: a finger that comes in from the left edge draws the page along and taps its arrow.
 * Ionic's own gesture skips what the arrow does, and tells a page that stays that it has been left.
 */
export function goBackFromEdge(): void {
  let page: HTMLElement | undefined;
  const swipe = inject(GestureController).create({
    el: document.body,
    gestureName: 'back-from-edge',
    canStart: ({ startX, event }) => {
      if (platformName() !== 'ios' || startX > EDGE) return false;
      if ((event.target as Element).closest('swiper-container, .strip')) return false;
      const pages = document.querySelectorAll<HTMLElement>('ion-app .ion-page:not(:has(app-map))');
      page = [...pages].find(arrowOf);
      return !!page;
    },
    onMove: ({ deltaX }) => {
      page!.style.translate = `${Math.max(deltaX, 0)}px`;
    },
    onEnd: ({ deltaX, event }) => {
      const { translate } = page!.style;
      page!.style.translate = '';
      // The system may take the finger for itself, at the lower edge for one.
      const isBack = deltaX > innerWidth / 5 && event.type !== 'touchcancel';
      if (isBack) arrowOf(page!)?.click();
      // A page that goes fades where it was let go; one that stays finds its place.
      const delay = isBack ? 300 : 0;
      page!.animate({ translate: [translate, '0px'] }, { delay, duration: 200, fill: 'backwards' });
    },
  });
  swipe.enable();
}
