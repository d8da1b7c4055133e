import type { OpenWebViewOptions } from '@capgo/capacitor-inappbrowser';
import { phone, Speaker } from './phone';

/** Android's web view shows no documents. */
const isRefused = (address: string) => phone.platform === 'android' && /\.pdf$/i.test(address);

/** The in-app browser as a frame over the application. */
class InAppBrowser extends Speaker {
  private opened = 0;

  async openWebView(options: OpenWebViewOptions): Promise<{ id: string }> {
    const { url, visibleTitle = true, enabledSafeBottomMargin, isPresentAfterPageLoad } = options;
    const isIphone = phone.platform === 'ios';
    const id = String(++this.opened);
    const layer = document.createElement('section');
    layer.className = 'fixed inset-0 z-[99999] flex flex-col bg-white';
    layer.innerHTML = `
      <header class="flex h-14 flex-none items-center justify-between px-screen text-label text-brand">
        <button type="button" class="hit">Cerrar</button><span></span>
      </header>
      <iframe class="flex-1" title="Página externa"></iframe>
      <footer class="inset-x-0 bottom-0 h-12 flex-none"></footer>`;
    // The system's own bar, over the page or below it.
    layer.lastElementChild!.classList.toggle('absolute', !enabledSafeBottomMargin);
    const frame = layer.querySelector('iframe')!;
    const bar = layer.querySelector('header')!;
    // Without a colour an iPhone follows its dark mode.
    const isDark = isIphone && matchMedia('(prefers-color-scheme: dark)').matches;
    bar.style.backgroundColor = options.toolbarColor ?? (isDark ? 'black' : 'white');
    bar.style.color = options.toolbarTextColor ?? '';
    // An iPhone shows its usual title also where none is wanted.
    layer.querySelector('span')!.textContent =
      options.title ?? (visibleTitle || isIphone ? 'New Window' : '');
    const loaded = new Promise((resolve) => frame.addEventListener('load', resolve, { once: true }));
    frame.src = isRefused(url) ? 'about:blank' : url;
    /** How many pages the customer can go back there. */
    let passed = -1;
    let isReturning = false;
    frame.addEventListener('load', () => {
      if (!isReturning) passed++;
      isReturning = false;
      // Nobody reaches into a page of another origin.
      if (!frame.contentDocument) return;
      frame.contentWindow!.open = (address) => {
        const next = new URL(address ?? '', frame.contentDocument!.baseURI).href;
        void this.openWebView({ ...options, url: next, isPresentAfterPageLoad: false }).then((popup) =>
          this.emit('popupWindowOpened', { ...popup, parentId: id, url: next, visible: true }),
        );
        return null;
      };
      frame.contentDocument.addEventListener('click', (event) => {
        const link = (event.target as Element).closest('a')?.href ?? '';
        if (!isRefused(link)) return;
        event.preventDefault();
        // Another application shows what the plugin takes; anything else is lost without a word.
        if (options.handleDownloads) phone.opened.push(link);
      });
    });

    const hear = ({ source, data }: MessageEvent<Record<string, unknown>>) => {
      if (source === frame.contentWindow) page.post(data);
    };
    const leave = (): boolean => {
      if (!phone.pages.includes(page)) return false;
      phone.pages.splice(phone.pages.indexOf(page), 1);
      window.removeEventListener('message', hear);
      layer.remove();
      return true;
    };
    const page = {
      id,
      url,
      // An iPhone has no such button.
      hearsBack: isIphone,
      post: (message: Record<string, unknown>) => this.emit('messageFromWebview', { ...message, id }),
      close: () => {
        if (leave()) this.emit('closeEvent', { id, url });
      },
      back: () => {
        if (!page.hearsBack) return void leave();
        if (passed < 1 || !options.activeNativeNavigationForWebview) return page.close();
        passed--;
        isReturning = true;
        frame.contentWindow!.history.back();
      },
      follow: (link: string) => {
        // An iPhone denies that there is an application for it, unless `Info.plist` names its scheme.
        if (!isIphone) phone.open(link);
        this.emit('customSchemeIntercepted', { id, url: link, opened: !isIphone });
      },
    };
    layer.querySelector('button')!.onclick = page.close;
    window.addEventListener('message', hear);
    phone.pages.push(page);
    document.body.append(layer);
    if (isPresentAfterPageLoad) {
      layer.style.visibility = 'hidden';
      const shown = loaded.then(() => {
        if (phone.offline) {
          // An iPhone never shows such a page, and has long answered.
          this.emit('pageLoadError', { id });
          throw new Error('Initial page load failed');
        }
        layer.style.visibility = '';
        this.emit('browserPageLoaded', { id });
      });
      if (isIphone) shown.catch(() => undefined);
      else await shown;
    }
    return { id };
  }

  close = async ({ id }: { id: string }) => phone.pages.find((page) => page.id === id)?.close();

  /** Only from now on Android tells that the back button closes the page. */
  bringToFront = async ({ id }: { id: string }) => {
    for (const page of phone.pages) if (page.id === id) page.hearsBack = true;
  };
}

phone.plugins['inAppBrowser'] = new InAppBrowser();
