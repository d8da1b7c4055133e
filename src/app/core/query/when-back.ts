import { DestroyRef, inject } from '@angular/core';
import { focusManager } from '@tanstack/query-core';
import { stayWhenLost } from '../backend/client/stay-when-lost';

/**
 * What comes anew after a return comes anew after what stood in front, too: a page of a partner, a Quib, and for the
 * home any other page.
 */
export const tellBack = (): void => focusManager.onFocus();

/**
 * When the customer is back from another application, from which they may have sent the money that they lacked.
 * The cached balances are renewed then by themselves; for all else, in the constructor of a component:
 * `whenBack(() => this.renew())`.
 */
export function whenBack(renew: () => unknown): void {
  const stop = focusManager.subscribe((isBack) => void (isBack && stayWhenLost(renew)));
  inject(DestroyRef).onDestroy(stop);
}
