import { Injectable } from '@angular/core';
import { environment } from '@environment';
import { type OpenWebViewOptions, ToolBarType } from '../native/in-app-browser';
import { OutsidePage, type Target } from './outside-page';

/** A browser with its own navigation that does not know who was here before. */
const DEFAULTS: Partial<OpenWebViewOptions> = {
  toolbarType: ToolBarType.NAVIGATION,
  toolbarTextColor: environment.colors.green_dark,
  // Empty: the plugin shows the host of the address.
  title: '',
  clearCacheOnOpen: true,
  clearCookiesOnOpen: true,
};

/** The in-app browser as a caller wants it. */
@Injectable({ providedIn: 'root' })
export class AppbrowserProvider {
  private last?: OutsidePage;

  /** `replace` leaves the defaults out. */
  async present(
    url: string,
    options: Partial<OpenWebViewOptions> = {},
    replace = false,
    target: Target = '_blank',
  ): Promise<OutsidePage> {
    return (this.last = await OutsidePage.open(url, target, replace ? options : { ...DEFAULTS, ...options }));
  }

  async dismiss(): Promise<void> {
    await this.last?.close();
  }
}
