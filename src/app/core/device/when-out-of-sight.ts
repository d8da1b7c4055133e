import { ChangeDetectorRef, DestroyRef, ElementRef, inject } from '@angular/core';
import { App } from '../native/app';

/**
 * For what must not stay while nobody looks: it is hidden when the page is left, and when the application is.
 * In the constructor of a component: `whenOutOfSight(() => this.data.set(undefined))`.
 */
export function whenOutOfSight(hide: () => void): void {
  const host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  const view = inject(ChangeDetectorRef);
  const gone = new AbortController();
  const hideNow = () => {
    hide();
    // A page that is covered would keep it until the customer comes back.
    view.detectChanges();
  };
  const onLeave = ({ target }: Event) => {
    if ((target as Element).contains(host)) hideNow();
  };
  // This event does not bubble.
  document.addEventListener('ionViewWillLeave', onLeave, { capture: true, signal: gone.signal });
  const away = [
    App.addListener('pause', hideNow),
    // An iPhone tells that one too late: it already has its picture for the list of open applications.
    App.addListener('appStateChange', ({ isActive }) => void (isActive || hideNow())),
  ];
  inject(DestroyRef).onDestroy(() => {
    gone.abort();
    for (const listening of away) void listening.then((listener) => listener.remove());
  });
}
