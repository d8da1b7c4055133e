import { DestroyRef, inject, type OutputEmitterRef, type Signal } from '@angular/core';
import { Busy } from './busy';

/**
 * Tells a code whose last digit is typed: `private readonly tell = whenComplete(this.complete, this.value)`.
 * That is no tap, which a call under way would drop: it waits for the end of the call.
 */
export function whenComplete(told: OutputEmitterRef<string>, typed: Signal<string>): () => Promise<void> {
  const busy = inject(Busy);
  const owner = inject(DestroyRef);
  return async () => {
    const code = typed();
    await busy.idle();
    if (code === typed() && !owner.destroyed) told.emit(code);
  };
}
