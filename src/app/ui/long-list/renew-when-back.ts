import { DestroyRef, ElementRef, inject } from '@angular/core';
import { whenBack } from '@core/query/when-back';

/**
 * Renews the list of this component when the customer is back from another application, where an entry may have
 * been made or decided. Who has scrolled down keeps their place, until they see the heading of the list again.
 */
export function renewWhenBack(renew: () => unknown): void {
  const host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  const heading = new IntersectionObserver((entries) => {
    if (entries.at(-1)!.boundingClientRect.bottom < 0) return;
    heading.disconnect();
    renew();
  });
  whenBack(() => heading.observe(host.querySelector('h2')!));
  inject(DestroyRef).onDestroy(() => heading.disconnect());
}
