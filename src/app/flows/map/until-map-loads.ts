import { DestroyRef, inject } from '@angular/core';
import { BackPriority, HardwareBack } from '@core/navigation/hardware-back';
import { LoadingProvider } from '@core/overlays/loading.provider';

/**
 * The loading overlay of a page with a map, until the returned function is called. Who does not want to wait
 * leaves with the hardware back button.
 */
export function untilMapLoads(leave: () => unknown): () => void {
  let resolve!: () => void;
  const promise = new Promise<void>((end) => (resolve = end));
  const release = inject(HardwareBack).hold(BackPriority.busy + 1, () => {
    resolve();
    leave();
  });
  inject(DestroyRef).onDestroy(resolve);
  void inject(LoadingProvider)
    .during(() => promise)
    .finally(release);
  return resolve;
}
