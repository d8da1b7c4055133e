import { ElementRef, inject } from '@angular/core';
import { whenBack } from '@core/query/when-back';

/**
 * Renews the list of this component when the customer is back from another application, where an entry may have
 * been made or decided. Who has scrolled down keeps their place.
 */
export function renewWhenBack(renew: () => unknown): void {
  const host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  whenBack(() => {
    const list = host.querySelector('app-long-list') ?? host;
    return list.getBoundingClientRect().top >= 0 && renew();
  });
}
