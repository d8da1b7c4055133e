import { TestBed } from '@angular/core/testing';
import { InAppBrowser } from '../native/in-app-browser';
import { ModalProvider } from '../overlays/modal.provider';
import { IdleProvider } from '../session/idle.provider';
import { OutsidePage } from './outside-page';
import { WebviewController } from './webview.controller';

const phone = window.device!;

function setUp() {
  const idle = { pause: vi.fn(), restart: vi.fn() };
  const ground = { present: vi.fn(), dismiss: vi.fn() };
  TestBed.configureTestingModule({
    providers: [
      { provide: IdleProvider, useValue: idle },
      { provide: ModalProvider, useValue: { createModal: async () => ground } },
    ],
  });
  return { idle, ground, webview: TestBed.inject(WebviewController) };
}

it('stops counting inactivity while an outside page is open, and hands its messages on', async () => {
  const { idle, ground, webview } = setUp();
  const heard: unknown[] = [];
  const page = await webview.open('https://banco.example/pse');
  page.on('message', ({ data }) => heard.push(data));
  expect([ground.present, idle.pause, idle.restart].map((call) => call.mock.calls.length)).toEqual([1, 1, 0]);

  phone.pages[0].post({ status: 'paid' });
  phone.pages[0].close();

  expect(heard).toEqual([{ status: 'paid' }]);
  await vi.waitFor(() => expect(idle.restart).toHaveBeenCalledOnce());
  expect(ground.dismiss).toHaveBeenCalledOnce();
});

it('counts again when all pages are dropped, of which their openers hear nothing', async () => {
  const { idle, ground, webview } = setUp();
  const left = vi.fn();
  for (const address of ['https://aliado.example', 'https://identidad.example'])
    (await webview.open(address)).on('exit', left);
  await OutsidePage.dropAll();
  expect(phone.pages).toEqual([]);
  expect([idle.restart, ground.dismiss, left].map((call) => call.mock.calls.length)).toEqual([2, 2, 0]);
});

it('counts again when a link takes the page away before it has come', async () => {
  const { idle, ground, webview } = setUp();
  const opening = webview.open('https://identidad.example');
  await vi.waitFor(() => expect(phone.pages).toHaveLength(1));
  await OutsidePage.dropAll();
  await opening;
  expect(phone.pages).toEqual([]);
  await vi.waitFor(() => expect(ground.dismiss).toHaveBeenCalledOnce());
  expect(idle.restart).toHaveBeenCalledAfter(idle.pause);
});

it('counts again when the customer comes back from the browser of the phone', async () => {
  const { idle, ground, webview } = setUp();
  await webview.open('https://tavlo.example', '_system');
  expect(phone.opened).toEqual(['https://tavlo.example/']);
  expect([ground.present, idle.restart].map((call) => call.mock.calls.length)).toEqual([0, 0]);
  phone.foreground();
  await vi.waitFor(() => expect(idle.restart).toHaveBeenCalledOnce());
});

it('closes what stood in front before an iPhone started the application anew', async () => {
  await InAppBrowser.openWebView({ url: 'https://identidad.example' });
  phone.platform = 'ios';
  await OutsidePage.dropAll();
  expect(phone.pages).toEqual([]);
  phone.platform = 'web';
});

it.each(['javascript:alert(1)', 'http://banco.example', 'tavlo://didit', 'data:text/html,hola'])(
  'does not open %s and leaves nothing in front of the application',
  async (address) => {
    const { idle, ground, webview } = setUp();
    await expect(webview.open(address)).rejects.toThrow();
    await expect(webview.openIframe(address)).rejects.toThrow();
    expect(ground.dismiss).toHaveBeenCalledOnce();
    expect(idle.pause).not.toHaveBeenCalled();
  },
);
