import { Injectable } from '@angular/core';
import { OutsidePage, type Target } from './outside-page';
import { BROWSER, COMMON, type PageOptions } from './page-options';

/** The in-app browser as a caller wants it. */
@Injectable({ providedIn: 'root' })
export class AppbrowserProvider {
  private last?: OutsidePage;

  /** `replace` leaves the keys of the browser out. */
  async present(
    url: string,
    options: PageOptions = {},
    replace = false,
    target: Target = '_blank',
  ): Promise<OutsidePage> {
    const defaults = replace ? COMMON : BROWSER;
    return (this.last = await OutsidePage.open(url, target, { ...defaults, ...options }));
  }

  async dismiss(): Promise<void> {
    await this.last?.close();
  }
}
