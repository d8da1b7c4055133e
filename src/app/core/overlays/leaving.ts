/** What keeps the page below out of reach. */
export const OVERLAYS = ['Modal', 'Alert', 'Popover', 'Loading'];

/**
 * Ionic counts an overlay as open until it is out of sight. When another one leaves meanwhile, neither is the
 * last, and the page below stays hidden from screen readers. So one that leaves counts no more.
 */
export function uncountLeavingOverlays(): void {
  for (const kind of OVERLAYS)
    document.addEventListener(`ion${kind}WillDismiss`, ({ target }) =>
      Object.assign(target!, { focusTrap: false }),
    );
}
