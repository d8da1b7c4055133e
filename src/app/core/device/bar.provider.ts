import { Injectable } from '@angular/core';
import { StatusBar, Style } from '../native/status-bar';

/** Whether it reaches below the status bar. */
function isOnTop(element: Element): boolean {
  const { top, bottom } = element.getBoundingClientRect();
  return top <= 0 && bottom > 0;
}

/** The status bar. Its text suits what stands below it: light over the class `night`, else dark. */
@Injectable({ providedIn: 'root' })
export class BarProvider {
  /** The modals, the last one first, and the page below them. */
  private shown: Element[] = [];

  /** From now on it follows what comes and goes. */
  follow(): void {
    const on = (event: string, change: (page: Element) => Element[]) => {
      const handler = ({ target }: Event) => {
        this.shown = change(target as Element);
        this.adapt();
      };
      // These events do not bubble.
      document.addEventListener(event, handler, { capture: true });
    };
    on('ionViewDidEnter', (page) => [page, ...this.shown]);
    on('ionViewDidLeave', (page) => this.shown.filter((other) => other !== page));
  }

  /** For a ground that changes while it is in sight. */
  adapt(): void {
    const page = this.shown.find(isOnTop);
    // A card that is scrolled past the edge is no ground.
    const isGround = (part: Element) => isOnTop(part) && part.clientWidth === page?.clientWidth;
    const isNight = page?.matches('.night') || [...(page?.querySelectorAll('.night') ?? [])].some(isGround);
    void StatusBar.setStyle({ style: isNight ? Style.Dark : Style.Light }).catch(() => undefined);
  }

  hide = () => void StatusBar.hide().catch(() => undefined);
  show = () => void StatusBar.show().catch(() => undefined);
}
