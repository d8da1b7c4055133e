import { phone, Speaker } from './phone';

/** The in-app browser as a frame over the application. */
class InAppBrowser extends Speaker {
  private opened = 0;

  async openWebView({ url, title = '' }: { url: string; title?: string }): Promise<{ id: string }> {
    const id = String(++this.opened);
    const layer = document.createElement('section');
    layer.className = 'fixed inset-0 z-[99999] flex flex-col bg-white';
    layer.innerHTML = `
      <header class="flex h-14 flex-none items-center justify-between px-screen text-label text-brand">
        <button type="button" class="hit">Cerrar</button><span></span>
      </header>
      <iframe class="flex-1" title="Página externa"></iframe>`;
    const frame = layer.querySelector('iframe')!;
    layer.querySelector('span')!.textContent = title;
    frame.src = url;

    const hear = ({ source, data }: MessageEvent<Record<string, unknown>>) => {
      if (source === frame.contentWindow) page.post(data);
    };
    const page = {
      id,
      url,
      post: (message: Record<string, unknown>) => this.emit('messageFromWebview', { ...message, id }),
      close: () => {
        if (!phone.pages.includes(page)) return;
        phone.pages.splice(phone.pages.indexOf(page), 1);
        window.removeEventListener('message', hear);
        layer.remove();
        this.emit('closeEvent', { id, url });
      },
    };
    layer.querySelector('button')!.onclick = page.close;
    window.addEventListener('message', hear);
    phone.pages.push(page);
    document.body.append(layer);
    return { id };
  }

  close = async ({ id }: { id: string }) => phone.pages.find((page) => page.id === id)?.close();
}

phone.plugins['inAppBrowser'] = new InAppBrowser();
