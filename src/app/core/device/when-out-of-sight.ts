import { ChangeDetectorRef, DestroyRef, effect, ElementRef, inject, type Signal } from '@angular/core';
import { App } from '../native/app';

/**
 * For a secret that must not stay while nobody looks: it is hidden when the page is left, and when the application
 * is. In the constructor of a component: `whenOutOfSight(this.data, () => this.data.set(undefined))`.
 */
export function whenOutOfSight(secret: Signal<unknown>, hide: () => void): void {
  const host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  const view = inject(ChangeDetectorRef);
  const gone = new AbortController();
  let isInFront = true;
  const cover = () => (host.style.opacity = secret() && !isInFront ? '0' : '');
  // The secret may come when the application is no longer in front.
  effect(cover);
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
  const listeners = [
    App.addListener('pause', hideNow),
    // An iPhone takes its picture for the list of open applications before `pause`, but after this. A notice of the
    // system brings this too: so nothing is lost, only unseen until the customer is back.
    App.addListener('appStateChange', ({ isActive }) => {
      isInFront = isActive;
      cover();
    }),
  ];
  inject(DestroyRef).onDestroy(() => {
    gone.abort();
    for (const listener of listeners) void listener.then((handle) => handle.remove());
  });
}
