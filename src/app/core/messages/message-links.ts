import { inject, Injectable } from '@angular/core';
import { WebviewController } from '../browser/webview.controller';
import { SystemBrowser } from '../native/in-app-browser';

/** Links inside messages. Their text may come from outside, so only web pages, mail and the telephone open. */
@Injectable({ providedIn: 'root' })
export class MessageLinks {
  private readonly webview = inject(WebviewController);

  /** For clicks on whatever shows a message: no link ever takes the application's own place. */
  async follow(event: Event): Promise<void> {
    const link = (event.target as Element).closest<HTMLAnchorElement>('a[href], [data-url]');
    if (!link) return;
    event.preventDefault();
    const address = link.dataset['url'] ?? link.href;
    // A page that is not secure is left to the phone's own browser, which says so.
    const leaves = /^(mailto|tel|http):/i.test(address) && !address.startsWith(location.origin);
    const opening: Promise<unknown> = leaves ? SystemBrowser.open(address) : this.webview.open(address);
    // A refused address stays closed.
    await opening.catch(() => undefined);
  }
}
