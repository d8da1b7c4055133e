import { OVERLAYS } from './leaving';

/**
 * A screen reader goes on from what has the focus. An overlay gives it back to where it was, but that may be gone
 * (another overlay) or disabled (the last key of a PIN). Then the modal below takes it, the button of the page
 * that was tapped last, or the page's heading.
 */
export function keepFocus(): void {
  let tapped: HTMLElement | null = null;
  const isLost = (): boolean => document.activeElement === document.body;

  const findFocus = (): void => {
    if (!isLost()) return;
    const modal = [...document.querySelectorAll<HTMLElement>('ion-modal.show-modal')].at(-1);
    (modal ?? tapped)?.focus();
    if (!isLost()) return;
    const heading = document.querySelector<HTMLElement>('ion-router-outlet > :not(.ion-page-hidden) h1');
    heading?.setAttribute('tabindex', '-1');
    heading?.focus({ preventScroll: true });
  };

  document.addEventListener(
    'click',
    ({ target }) => {
      tapped = (target as Element).closest<HTMLElement>('ion-router-outlet :is(a, button)') ?? tapped;
    },
    { capture: true },
  );
  for (const kind of OVERLAYS) document.addEventListener(`ion${kind}DidDismiss`, () => setTimeout(findFocus));
}
