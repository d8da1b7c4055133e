import { afterEveryRender } from '@angular/core';
import { OVERLAYS } from './leaving';

/** Also on what cannot be pressed: a screen reader goes on from there. */
export function focusOn(element: HTMLElement): void {
  if (element.tabIndex < 0) element.tabIndex = -1;
  element.focus({ preventScroll: true });
}

/**
 * A screen reader goes on from what has the focus. An overlay gives it back to where it was, but that may be gone
 * (another overlay) or disabled (the last key of a PIN). Then the modal below takes it, the button of the page
 * that was tapped last, or the page's heading. What leaves the page with its own tap ("Volver a intentar") hands it
 * on to what it stood in, and so does what then takes its place.
 */
export function keepFocus(): void {
  let tapped: HTMLElement | null = null;
  /** What was tapped or focused last, and all that it stands in, from the inside out. */
  let places: HTMLElement[] = [];
  const isLost = (): boolean => document.activeElement === document.body;

  const findFocus = (): void => {
    if (!isLost()) return;
    const modal = [...document.querySelectorAll<HTMLElement>('ion-modal.show-modal')].at(-1);
    (modal ?? tapped)?.focus();
    if (!isLost()) return;
    const heading = document.querySelector<HTMLElement>('ion-router-outlet > :not(.ion-page-hidden) h1');
    if (heading) focusOn(heading);
  };

  const remember = ({ target }: Event): void => {
    places = [];
    let place = target as HTMLElement | null;
    for (; place && !place.matches('ion-router-outlet, ion-app'); place = place.parentElement)
      places.push(place);
  };

  document.addEventListener('focusin', remember);
  document.addEventListener(
    'click',
    (event) => {
      remember(event);
      tapped = (event.target as Element).closest<HTMLElement>('ion-router-outlet :is(a, button)') ?? tapped;
    },
    { capture: true },
  );
  for (const kind of OVERLAYS) document.addEventListener(`ion${kind}DidDismiss`, () => setTimeout(findFocus));
  afterEveryRender({
    // Last, after what the page itself gives the focus to.
    read: () => {
      if (!isLost() || places[0]?.isConnected !== false) return;
      const place = places.find(({ isConnected }) => isConnected);
      if (place) focusOn(place);
    },
  });
}
