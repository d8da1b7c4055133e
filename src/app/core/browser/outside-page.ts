import { App } from '../native/app';
import { InAppBrowser, SystemBrowser } from '../native/in-app-browser';
import { platformName } from '../native/platform';
import { within } from '../time/within';
import { explainBlank, giveUp } from './not-loaded';
import { openForCustomer } from './open-for-customer';
import type { PageOptions } from './page-options';
import { secureAddress } from './secure-address';

/** "_blank" is the in-app browser, "_system" the phone's own. */
export type Target = '_blank' | '_system';

/** Milliseconds that a window takes to come or to leave: a page that an iPhone closes meanwhile stays there, white. */
const MOVING = 600;

/** Milliseconds until a page is shown as it stands: an iPhone that has ended it for want of memory tells nothing. */
const PATIENCE = 10_000;

interface Events {
  /** The customer, or `close`, left the page. */
  exit: void;
  /** The page sent something to the application. */
  message: { data: Record<string, unknown> };
}

/** Without this Android closes a page by the back button and tells nobody. */
async function hearBack(id: string): Promise<void> {
  if (platformName() !== 'ios') await InAppBrowser.bringToFront({ id }).catch(() => undefined);
}

/** On an iPhone the plugin opens only applications that `Info.plist` names; the phone itself opens all. */
function followLink({ url, opened }: { url: string; opened: boolean }): void {
  if (!opened && platformName() === 'ios') void SystemBrowser.open(url);
}

/** A page in front of the application. */
export class OutsidePage {
  /** By the ids of their windows. A bank may go on in a second one, which then speaks for its page. */
  private static readonly windows = new Map<string, OutsidePage>();
  private static isListening = false;
  /** Counts `dropAll`: a page that was still on its way then closes as soon as it is there. */
  private static drops = 0;

  private readonly listeners: { [Event in keyof Events]: ((event: Events[Event]) => void)[] } = {
    exit: [],
    message: [],
  };
  private end!: () => void;
  /** Resolves however the page ends, also when nobody hears of its `exit` any more. */
  readonly gone = new Promise<void>((resolve) => (this.end = resolve));
  /** Lets `open` go on where it waits until there is something to see. */
  private arrive = (): void => undefined;
  /** Until neither it nor a window over it moves. */
  private still?: Promise<unknown>;

  private constructor(
    private readonly id: string,
    private readonly url: string,
  ) {}

  static async open(address: string, target: Target, options: PageOptions): Promise<OutsidePage> {
    if (target === '_system') return OutsidePage.openSystemBrowser(address);
    const url = secureAddress(address);
    const { drops } = OutsidePage;
    OutsidePage.listen();
    const { id } = await openForCustomer({ ...options, url }).catch(giveUp);
    const page = new OutsidePage(id, url);
    OutsidePage.windows.set(id, page);
    page.move();
    void hearBack(id);
    // An iPhone answers before the page has loaded, and would never show one that fails at first.
    if (options.isPresentAfterPageLoad && platformName() === 'ios') {
      await within(PATIENCE, new Promise<void>((resolve) => (page.arrive = resolve)), undefined);
      page.move();
      await InAppBrowser.show({ id }).catch(() => undefined);
    }
    if (drops !== OutsidePage.drops) await page.drop();
    return page;
  }

  /** Something else stands behind the open pages now: whoever has opened them no longer hears of their exit. */
  static forgetOpeners(): void {
    for (const page of OutsidePage.windows.values()) page.listeners.exit = [];
  }

  /** Closes all pages for something that takes their place. */
  static async dropAll(): Promise<void> {
    OutsidePage.drops++;
    for (const page of OutsidePage.windows.values()) await page.drop();
    // An iPhone short of memory may have started the application anew behind a page, which is then not among them.
    if (platformName() === 'ios') await InAppBrowser.close().catch(() => undefined);
  }

  /** Hears what the plugin tells of all windows. */
  private static listen(): void {
    if (OutsidePage.isListening) return;
    OutsidePage.isListening = true;
    const { windows } = OutsidePage;
    const pageOf = (id = '') => windows.get(id);
    void InAppBrowser.addListener('messageFromWebview', ({ id, ...data }) =>
      pageOf(id)?.emit('message', { data }),
    );
    void InAppBrowser.addListener('popupWindowOpened', ({ id, parentId }) => {
      const page = pageOf(parentId);
      if (!page) return;
      windows.set(id, page);
      page.move();
      void hearBack(id);
    });
    void InAppBrowser.addListener('closeEvent', ({ id = '' }) => {
      const page = pageOf(id);
      windows.delete(id);
      if (page?.id === id) void page.close();
      else page?.move();
    });
    void InAppBrowser.addListener('browserPageLoaded', ({ id }) => pageOf(id)?.arrive());
    void InAppBrowser.addListener('pageLoadError', ({ id }) => {
      const page = pageOf(id);
      if (!page || page.id !== id) return;
      explainBlank(id, page.url);
      page.arrive();
    });
    void InAppBrowser.addListener('customSchemeIntercepted', followLink);
  }

  /** The phone's browser tells nothing: the customer has left it when the application is in front again. */
  private static async openSystemBrowser(address: string): Promise<OutsidePage> {
    // It warns by itself of a page that is not secure.
    const url = /^http:/i.test(address) ? address : secureAddress(address);
    const page = new OutsidePage('', url);
    const handle = await App.addListener('resume', () => {
      void handle.remove();
      void page.close();
    });
    await SystemBrowser.open(url);
    return page;
  }

  on<Event extends keyof Events>(event: Event, listener: (event: Events[Event]) => void): void {
    this.listeners[event].push(listener);
  }

  /** With its windows, the newest first. */
  async close(): Promise<void> {
    for (const [id, page] of [...OutsidePage.windows].reverse()) {
      if (page !== this) continue;
      if (platformName() === 'ios') await this.still;
      // The customer may have closed it meanwhile: an iPhone would take another page for it.
      if (!OutsidePage.windows.delete(id)) continue;
      await InAppBrowser.close({ id, isAnimated: false }).catch(() => undefined);
    }
    this.arrive();
    this.end();
    this.emit('exit', undefined);
    this.listeners.exit = [];
  }

  private move(): void {
    this.still = new Promise((resolve) => setTimeout(resolve, MOVING));
  }

  private async drop(): Promise<void> {
    this.listeners.exit = [];
    await this.close();
  }

  private emit<Event extends keyof Events>(name: Event, event: Events[Event]): void {
    for (const listener of this.listeners[name]) listener(event);
  }
}
