import { DestroyRef, inject } from '@angular/core';
import { focusManager } from '@tanstack/query-core';
import { stayWhenLost } from '../backend/client/stay-when-lost';

/**
 * When the customer is back from another application, from which they may have sent the money that they lacked.
 * The cached balances are renewed then by themselves; for all else, in the constructor of a component:
 * `whenBack(() => this.renew())`.
 */
export function whenBack(renew: () => unknown): void {
  const stop = focusManager.subscribe((isBack) => void (isBack && stayWhenLost(renew)));
  inject(DestroyRef).onDestroy(stop);
}
