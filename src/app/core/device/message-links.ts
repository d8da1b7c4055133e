import { inject, Injectable } from '@angular/core';
import { SystemBrowser } from '../native/in-app-browser';
import { WebviewController } from './webview.controller';

/** Links inside messages. Their text may come from outside, so only secure pages and mail open. */
@Injectable({ providedIn: 'root' })
export class MessageLinks {
  private readonly webview = inject(WebviewController);

  /** For clicks on whatever shows a message: no link ever takes the application's own place. */
  async follow(event: Event): Promise<void> {
    const link = (event.target as Element).closest('a');
    if (!link) return;
    event.preventDefault();
    const opening: Promise<unknown> =
      link.protocol === 'mailto:' ? SystemBrowser.open(link.href) : this.webview.open(link.href);
    // A refused address stays closed.
    await opening.catch(() => undefined);
  }
}
