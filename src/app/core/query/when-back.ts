import { DestroyRef, inject } from '@angular/core';
import { focusManager } from '@tanstack/query-core';
import { readAgain } from '../backend/client/read-again';

/**
 * For what only a cached query would renew by itself: who lacked the money may have sent it from the bank's
 * application. In the constructor of a component: `whenBack(() => this.renew())`.
 */
export function whenBack(renew: () => unknown): void {
  const stop = focusManager.subscribe((isBack) => void (isBack && readAgain(renew)));
  inject(DestroyRef).onDestroy(stop);
}
