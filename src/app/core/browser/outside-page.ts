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

/**
 * Whether a page comes that is shown only once it has loaded: an iPhone answers before that, and never shows one
 * that fails.
 */
async function hasLoaded(id: string): Promise<boolean> {
  const handles: Promise<PluginListenerHandle>[] = [];
  const loaded = new Promise<boolean>((resolve) => {
    const end = (page: { id?: string }) => page.id === id && resolve(true);
    handles.push(InAppBrowser.addListener('browserPageLoaded', end));
    // A link may close it before.
    handles.push(InAppBrowser.addListener('closeEvent', end));
    // A page that leads on to another at once is told as a failure, too.
    const fail = () => setTimeout(resolve, 5000, false);
    handles.push(InAppBrowser.addListener('pageLoadError', (page) => page.id === id && fail()));
  });
  const comes = await within(30_000, loaded, true);
  for (const handle of handles) void handle.then((listener) => listener.remove());
  return comes;
}

/** Until then Android closes a page by the back button without a word, a fault of the plugin (issue 704). */
async function hearBack(id: string): Promise<void> {
  if (platformName() !== 'ios') await InAppBrowser.bringToFront({ id }).catch(() => undefined);
}

/** What goes for all pages, whoever opens them. */
const usual = (): Partial<OpenWebViewOptions> => ({
  // Otherwise the system's own bar covers the end of a page, and with it the button there.
  enabledSafeBottomMargin: true,
  backgroundColor: BackgroundColor.WHITE,
  // An iPhone in dark mode would take black, on which nobody sees our dark green buttons.
  toolbarColor: '#FFFFFF',
  // Android's back button leads one page back first, as the gesture of an iPhone does without this.
  activeNativeNavigationForWebview: true,
  // Android's web view shows no documents, and loses them without this.
  handleDownloads: platformName() === 'android',
});

/** A page in front of the application. Whoever listens is forgotten when it closes. */
export class OutsidePage {
  private static readonly shown = new Set<OutsidePage>();
  private static links?: Promise<unknown>;
  /** How often all pages had to go: one that was still on its way then goes as soon as it has come. */
  private static drops = 0;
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
    const { drops } = OutsidePage;
    const { id } = await InAppBrowser.openWebView({ ...usual(), ...options, url });
    /** Banks go on in windows of their own: these speak for the page, and close with it. */
    const windows = new Set([id]);
    const close = async () => {
      for (const one of [...windows].reverse()) await InAppBrowser.close({ id: one, isAnimated: one === id });
    };
    const page = new OutsidePage(close, whenGone);
    OutsidePage.shown.add(page);
    const isOwn = (event: { id?: string }) => event.id === undefined || windows.has(event.id);
    const handles = [
      InAppBrowser.addListener('popupWindowOpened', (popup) => {
        if (!isOwn({ id: popup.parentId })) return;
        windows.add(popup.id);
        void hearBack(popup.id);
      }),
      InAppBrowser.addListener('messageFromWebview', ({ id, ...data }) => {
        if (isOwn({ id })) page.emit('message', { data });
      }),
      InAppBrowser.addListener('closeEvent', (event) => {
        if (!isOwn(event)) return;
        if (event.id && event.id !== id) return void windows.delete(event.id);
        for (const handle of handles) void handle.then((listener) => listener.remove());
        page.end();
      }),
    ];
    await Promise.all([...handles, hearBack(id)]);
    if (drops !== OutsidePage.drops) {
      page.listeners.exit = [];
      await page.close();
      return page;
    }
    if (platformName() === 'ios' && options?.isPresentAfterPageLoad && !(await hasLoaded(id)))
      // Nor is it closed: a slow one may come all the same.
      throw new Error('The page did not load');
    return page;
  }

  /** Something else stands behind the open pages now: who waits for their exit hears nothing of it. */
  static forgetOpeners(): void {
    for (const page of OutsidePage.shown) page.listeners.exit = [];
  }

  /** Closes all pages for something that takes their place. */
  static async dropAll(): Promise<void> {
    OutsidePage.forgetOpeners();
    OutsidePage.drops++;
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
