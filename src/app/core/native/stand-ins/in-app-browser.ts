import type { OpenWebViewOptions } from '@capgo/capacitor-inappbrowser';
import { type PageInFront, phone, Speaker } from './phone';

const isIphone = () => phone.platform === 'ios';

/** Milliseconds in which an iPhone brings a window, or takes one away that the customer or its page closes. */
const MOVING = 400;

/** Android's web view shows no documents. */
const isRefused = (address: string) => phone.platform === 'android' && /\.pdf$/i.test(address);

/** Hands a link to its application; an iPhone denies that there is one, unless `Info.plist` names it. */
function isHandedOver(link: string): boolean {
  if (link.startsWith('tavlo:')) phone.open(link);
  else if (isIphone()) return false;
  else phone.opened.push(link);
  return true;
}

/** Of all pages: they keep them in one place, also over a restart. What they have stored otherwise stays. */
function clearCookies(): void {
  for (const cookie of document.cookie.split('; ')) document.cookie = `${cookie}; path=/; max-age=0`;
}

/** A page under a bar with a cross. */
function draw({ title, visibleTitle = true, ...options }: OpenWebViewOptions): HTMLElement {
  const layer = document.createElement('section');
  layer.className = 'fixed inset-0 z-[99999] flex flex-col bg-white';
  layer.innerHTML = `
    <header class="flex h-14 flex-none items-center justify-between px-screen text-label text-brand">
      <button type="button" class="hit">Cerrar</button><span></span>
    </header>
    <iframe class="flex-1" title="Página externa"></iframe>
    <footer class="inset-x-0 bottom-0 h-12 flex-none"></footer>`;
  // The system's own bar, over the page or below it.
  layer.lastElementChild!.classList.toggle('absolute', !options.enabledSafeBottomMargin);
  const bar = layer.querySelector('header')!;
  // Without a colour an iPhone follows its dark mode.
  const isDark = isIphone() && matchMedia('(prefers-color-scheme: dark)').matches;
  bar.style.backgroundColor = options.toolbarColor ?? (isDark ? 'black' : 'white');
  bar.style.color = options.toolbarTextColor ?? '';
  // An iPhone shows its usual title also where none is wanted.
  layer.querySelector('span')!.textContent = title ?? (visibleTitle || isIphone() ? 'New Window' : '');
  return layer;
}

/** A window of the in-app browser: a frame over the application. */
class BrowserWindow implements PageInFront {
  readonly url: string;
  readonly scripts: string[] = [];
  hearsBack = isIphone();
  /** When there is something to see. */
  readonly loaded: Promise<unknown>;
  private readonly layer: HTMLElement;
  private readonly frame: HTMLIFrameElement;
  /** How many pages the customer can go back there. */
  private passed = -1;
  private isReturning = false;
  /** Until then it arrives, or a window over it leaves. */
  private movesUntil = 0;

  constructor(
    readonly id: string,
    readonly options: OpenWebViewOptions,
    private readonly browser: InAppBrowser,
  ) {
    this.url = options.url;
    this.layer = draw(options);
    this.layer.querySelector('button')!.onclick = this.close;
    this.frame = this.layer.querySelector('iframe')!;
    if (phone.offline) this.fail();
    else if (isRefused(this.url)) this.download(this.url);
    else this.frame.src = this.url;
    document.body.append(this.layer);
    this.loaded = new Promise((resolve) => this.frame.addEventListener('load', resolve, { once: true }));
    this.frame.addEventListener('load', () => this.arrive());
    if (options.isPresentAfterPageLoad) {
      this.layer.hidden = true;
      void this.loaded.then(() => this.show());
    }
  }

  close = (): void => {
    const below = phone.pages[phone.pages.indexOf(this) - 1] as BrowserWindow | undefined;
    below?.move();
    this.end();
  };

  /** By the application. An iPhone does not take a page away that moves, or over which one does: it stays, white. */
  dismiss(): void {
    if (!this.end() || !isIphone() || performance.now() > this.movesUntil) return;
    this.frame.srcdoc = '';
    this.layer.querySelector('button')!.onclick = () => this.layer.remove();
    document.body.append(this.layer);
  }

  back(): void {
    if (!this.hearsBack) return void this.leave();
    if (this.passed < 1 || !this.options.activeNativeNavigationForWebview) return this.close();
    this.passed--;
    this.isReturning = true;
    this.frame.contentWindow!.history.back();
  }

  show(): void {
    if (this.layer.hidden) this.move();
    this.layer.hidden = false;
  }

  move(): void {
    this.movesUntil = performance.now() + MOVING;
  }

  follow(url: string): void {
    const opened = isHandedOver(url);
    this.tell('customSchemeIntercepted', { url, opened });
    if (!opened) this.tell('pageLoadError');
  }

  post = (message: Record<string, unknown>): void => this.tell('messageFromWebview', message);

  /** An iPhone stays white. */
  private fail(): void {
    if (!isIphone()) this.frame.srcdoc = 'La página web no está disponible';
    setTimeout(() => this.tell('pageLoadError'));
  }

  private arrive(): void {
    if (!this.isReturning) this.passed++;
    this.isReturning = false;
    this.tell('browserPageLoaded');
    const { contentDocument: page, contentWindow } = this.frame;
    // Nobody reaches into a page of another origin.
    if (!page) return;
    const mobileApp = { postMessage: this.post, close: this.close };
    const open = (address = '') => this.browser.openPopup(this, new URL(address, page.baseURI).href);
    Object.assign(contentWindow!, { mobileApp, open, close: this.close });
    page.addEventListener('click', (event) => {
      const link = (event.target as Element).closest('a')?.href ?? '';
      if (!isRefused(link)) return;
      event.preventDefault();
      this.download(link);
    });
  }

  /** Another application shows what the plugin takes; anything else is lost without a word. */
  private download(address: string): void {
    if (this.options.handleDownloads) phone.opened.push(new URL(address, location.href).href);
  }

  private end(): boolean {
    const isOpen = this.leave();
    if (isOpen) this.tell('closeEvent', { url: this.url });
    return isOpen;
  }

  private leave(): boolean {
    const at = phone.pages.indexOf(this);
    if (at >= 0) phone.pages.splice(at, 1);
    this.layer.remove();
    return at >= 0;
  }

  private tell = (event: string, data?: object) => this.browser.emit(event, { ...data, id: this.id });
}

class InAppBrowser extends Speaker {
  private opened = 0;

  async openWebView(options: OpenWebViewOptions): Promise<{ id: string }> {
    const isLost = phone.offline;
    if (options.clearCookiesOnOpen) clearCookies();
    const page = this.openWindow(options);
    page.move();
    // An iPhone answers before it has loaded what is to be shown only then, and never shows what fails.
    if (options.isPresentAfterPageLoad && !isIphone()) {
      await page.loaded;
      // Android shows all the same that there is no page.
      if (isLost) throw new Error('Initial page load failed');
    }
    return { id: page.id };
  }

  openPopup({ id: parentId, options }: BrowserWindow, url: string): void {
    const { id } = this.openWindow({ ...options, url, isPresentAfterPageLoad: false });
    this.emit('popupWindowOpened', { id, parentId, url, visible: true });
  }

  private openWindow(options: OpenWebViewOptions): BrowserWindow {
    const page = new BrowserWindow(String(++this.opened), options, this);
    phone.pages.push(page);
    return page;
  }

  /** Without an id the newest; an iPhone takes that also for an id that it does not know. */
  async close({ id }: { id?: string } = {}): Promise<void> {
    const newest = !id || isIphone() ? phone.pages.at(-1) : undefined;
    const page = phone.pages.find((one) => one.id === id) ?? newest;
    if (!page && isIphone()) throw new Error('WebView is not initialized');
    (page as BrowserWindow | undefined)?.dismiss();
  }

  /** Only from now on Android tells that the back button closes the page. */
  async bringToFront({ id }: { id: string }): Promise<void> {
    for (const page of phone.pages) if (page.id === id) page.hearsBack = true;
  }

  async show({ id }: { id: string }): Promise<void> {
    for (const page of phone.pages) if (page.id === id) page.show();
  }

  async executeScript({ id, code }: { id: string; code: string }): Promise<void> {
    phone.pages.find((page) => page.id === id)?.scripts.push(code);
  }
}

phone.plugins['inAppBrowser'] = new InAppBrowser();
