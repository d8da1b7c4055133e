import { inject } from '@angular/core';
import { GestureController } from '@ionic/angular/gesture-controller';
import { platformName } from '../native/platform';

/** The side margin of the pages: only what scrolls sideways itself reaches into it. */
const EDGE = 20;

/** Milliseconds: so quick a finger need not go far. */
const FLICK = 200;

/** The arrow of a page, where a tap reaches it: nothing lies over it, and the page neither comes nor leaves. */
function arrowOf(page: HTMLElement): HTMLElement | undefined {
  const arrow = page.querySelector<HTMLElement>('[aria-label="Volver"]');
  if (!arrow) return;
  const { x, y, width, height } = arrow.getBoundingClientRect();
  return arrow.contains(document.elementFromPoint(x + width / 2, y + height / 2)) ? arrow : undefined;
}

/** On the glass. Ionic takes several for one, and a hand that holds the phone may touch its edge. */
const fingers = (event: UIEvent) => (event as TouchEvent).touches.length;

/**
 * An iPhone has no back button: a finger that comes in from the left edge draws the page along and taps its arrow.
 * Ionic's own gesture skips what the arrow does, and tells a page that stays that it has been left.
 */
export function goBackFromEdge(): void {
  let page: HTMLElement;
  const swipe = inject(GestureController).create({
    el: document.body,
    gestureName: 'back-from-edge',
    canStart: ({ startX, event }) => {
      if (platformName() !== 'ios' || event.type !== 'touchstart' || startX > EDGE) return false;
      if ((event.target as Element).closest('swiper-container, .strip')) return false;
      const pages = document.querySelectorAll<HTMLElement>('ion-app .ion-page:not(:has(app-map))');
      page = [...pages].find(arrowOf)!;
      return !!page;
    },
    onMove: ({ deltaX, event }) => {
      page.style.translate = fingers(event) === 1 ? `${Math.max(deltaX, 0)}px` : '';
    },
    onEnd: ({ currentX, deltaY, startTime, currentTime, event }) => {
      const { translate } = page.style;
      page.style.translate = '';
      const enough = currentTime - startTime < FLICK ? 3 * EDGE : innerWidth / 4;
      // The system may take the finger for itself, at the lower edge for one. Of a quick one only the end is seen.
      const isBack =
        event.type !== 'touchcancel' && !fingers(event) && currentX > Math.max(enough, Math.abs(deltaY));
      if (isBack) arrowOf(page)?.click();
      // A page that stays finds its place; one that goes fades where it was let go, however long that takes.
      const settling = page.animate(
        { translate: [translate, '0px'] },
        { delay: isBack ? 300 : 0, duration: 200, fill: 'backwards' },
      );
      page.addEventListener('ionViewWillLeave', () => settling.pause(), { once: true });
      page.addEventListener('ionViewWillEnter', () => settling.finish(), { once: true });
    },
  });
  swipe.enable();
}
