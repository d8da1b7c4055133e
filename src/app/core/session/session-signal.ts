import { linkedSignal, signal, type WritableSignal } from '@angular/core';

const ended = signal(0);

/**
 * State that belongs to one customer: it begins anew when the session ends.
 * `private readonly quote = sessionSignal<CostQuote | undefined>(() => undefined)`
 */
export const sessionSignal = <Value>(begin: () => Value): WritableSignal<Value> =>
  linkedSignal({ source: ended, computation: begin });

/** For `IdleProvider` alone, which ends the session. */
export const forgetSession = (): void => ended.update((sessions) => sessions + 1);
