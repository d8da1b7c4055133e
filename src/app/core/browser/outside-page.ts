import type { PluginListenerHandle } from '@capacitor/core';
import { App } from '../native/app';
import {
  BackgroundColor,
  InAppBrowser,
  type OpenWebViewOptions,
  SystemBrowser,
} from '../native/in-app-browser';
import { isNative, platformName } from '../native/platform';
import { within } from '../time/within';

/** "_blank" is the in-app browser, "_system" the phone's own. */
export type Target = '_blank' | '_system';

interface Events {
  /** The customer, or `close`, left the page. */
  exit: void;
  /** The page sent something to the application. */
  message: { data: Record<string, unknown> };
}

/** Only secure pages; a browser also shows what its own machine serves. */
export function secureAddress(address: string): string {
  const { protocol, hostname, href } = new URL(address, isNative ? undefined : location.href);
  const isLocal = !isNative && ['localhost', '127.0.0.1'].includes(hostname);
  if (protocol !== 'https:' && !(isLocal && protocol === 'http:')) throw new Error('Not a secure address');
  return href;
}

/**
 * An iPhone says that there is no application for a link, unless `Info.plist` names its scheme; it opens the
 * link all the same. That goes for "tavlo://", too.
 */
const followLinks = () =>
  InAppBrowser.addListener('customSchemeIntercepted', ({ url, opened }) => {
    if (!opened && platformName() === 'ios') void SystemBrowser.open(url);
  });

/** An iPhone answers before a page has loaded that is shown only then. */
async function untilLoaded(id: string): Promise<void> {
  const handles: Promise<PluginListenerHandle>[] = [];
  const loaded = new Promise<void>((resolve) => {
    const end = (page: { id?: string }) => void (page.id === id && resolve());
    handles.push(InAppBrowser.addListener('browserPageLoaded', end));
    handles.push(InAppBrowser.addListener('pageLoadError', end));
  });
  await within(30_000, loaded, undefined);
  for (const handle of handles) void handle.then((listener) => listener.remove());
}

/** Otherwise the system's own bar covers the end of a page, and with it the button there. */
const ABOVE_SYSTEM_BAR = { enabledSafeBottomMargin: true, backgroundColor: BackgroundColor.WHITE };

/** A page in front of the application. Whoever listens is forgotten when it closes. */
export class OutsidePage {
  private static readonly shown = new Set<OutsidePage>();
  private static links?: Promise<unknown>;
  private readonly listeners: { [Event in keyof Events]: ((event: Events[Event]) => void)[] } = {
    exit: [],
    message: [],
  };

  private constructor(
    readonly close: () => Promise<void>,
    private readonly whenGone: () => void,
  ) {}

  /** `whenGone` is called however the page ends, also by `dropAll`. */
  static async open(
    address: string,
    target: Target,
    options?: Partial<OpenWebViewOptions>,
    whenGone = (): void => undefined,
  ): Promise<OutsidePage> {
    if (target === '_system') {
      // A page that is not secure is left to the phone's own browser, which says so.
      const url = /^http:/i.test(address) ? address : secureAddress(address);
      return OutsidePage.openSystemBrowser(url, whenGone);
    }
    const url = secureAddress(address);
    OutsidePage.links ??= followLinks();
    const { id } = await InAppBrowser.openWebView({ ...ABOVE_SYSTEM_BAR, ...options, url });
    const page = new OutsidePage(() => InAppBrowser.close({ id }) as Promise<void>, whenGone);
    OutsidePage.shown.add(page);
    const isOwn = (event: { id?: string }) => event.id === undefined || event.id === id;
    const handles = [
      InAppBrowser.addListener('messageFromWebview', ({ id, ...data }) => {
        if (isOwn({ id })) page.emit('message', { data });
      }),
      InAppBrowser.addListener('closeEvent', (event) => {
        if (!isOwn(event)) return;
        for (const handle of handles) void handle.then((listener) => listener.remove());
        page.end();
      }),
    ];
    await Promise.all(handles);
    if (platformName() !== 'ios') {
      // Until then Android closes the page by the back button without a word, a fault of the plugin (issue 704).
      await InAppBrowser.bringToFront({ id }).catch(() => undefined);
    } else if (options?.isPresentAfterPageLoad) await untilLoaded(id);
    return page;
  }

  /** Something else stands behind the open pages now: who waits for their exit hears nothing of it. */
  static forgetOpeners(): void {
    for (const page of OutsidePage.shown) page.listeners.exit = [];
  }

  /** Closes all pages for something that takes their place. */
  static async dropAll(): Promise<void> {
    OutsidePage.forgetOpeners();
    for (const page of OutsidePage.shown) await page.close().catch(() => undefined);
  }

  /** The phone's browser tells nothing: the customer has left it when the application is in front again. */
  private static async openSystemBrowser(url: string, whenGone: () => void): Promise<OutsidePage> {
    const page = new OutsidePage(async () => undefined, whenGone);
    const handle = await App.addListener('resume', () => {
      void handle.remove();
      page.end();
    });
    await SystemBrowser.open(url);
    return page;
  }

  on<Event extends keyof Events>(event: Event, listener: (event: Events[Event]) => void): void {
    this.listeners[event].push(listener);
  }

  private end(): void {
    OutsidePage.shown.delete(this);
    this.whenGone();
    this.emit('exit', undefined);
  }

  private emit<Event extends keyof Events>(name: Event, event: Events[Event]): void {
    for (const listener of this.listeners[name]) listener(event);
  }
}
