import { Injectable } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { App } from '../native/app';
import '../native/stand-ins/device';
import { Busy } from '../overlays/busy';
import { LoadingProvider } from '../overlays/loading.provider';
import { Overlays } from '../overlays/overlays';
import { type DeepLinkRoute, DeepLinkService, type DeepLinkStrategy } from './deep-link.service';
import { Moves } from './moves';
import { page } from './page';

const MAPS = page('home/maps');

const served: unknown[] = [];

@Injectable({ providedIn: 'root' })
class Recorder implements DeepLinkStrategy {
  resolve = async (args: unknown) => served.push(args);
}

const ROUTES: DeepLinkRoute[] = [
  { path: 'mapa', withAuth: true, page: MAPS, queryParams: { QUIB: 'true' } },
  { path: 'metas', withAuth: true, strategy: async () => Recorder },
  { path: 'didit', strategy: async () => Recorder },
];

function setUp(isSignedIn = true) {
  served.length = 0;
  if (isSignedIn) sessionStorage.setItem('TAVLO_AUTH_TOKEN', 'token');
  const goHome = vi.fn();
  const open = vi.fn();
  const uncover = vi.fn();
  TestBed.configureTestingModule({
    providers: [
      { provide: Moves, useValue: { goHome, open } },
      { provide: Overlays, useValue: { uncover } },
      { provide: LoadingProvider, useValue: { during: (work: () => unknown) => work() } },
    ],
  });
  const links = TestBed.inject(DeepLinkService);
  links.initialize(ROUTES);
  return { links, goHome, opened: open, uncover };
}

const settle = () => new Promise((resolve) => setTimeout(resolve, 5));
const open = (url: string) => (window.device!.open(url), settle());

afterEach(async () => {
  sessionStorage.clear();
  await App.removeAllListeners();
});

it('collects links while the application starts; of those that wait for the home the last one counts', async () => {
  const { links, goHome, opened, uncover } = setUp();
  await open('tavlo://metas');
  await open('tavlo://mapa?QUIB=false&other=1');
  expect(links.hasDeeplink()).toBe(false);

  await links.run();
  await settle();
  expect(goHome).toHaveBeenCalled();
  expect(links.hasDeeplink()).toBe(true);
  await Promise.all([links.resolve(), links.resolve()]);
  expect(opened.mock.calls).toEqual([[MAPS, { QUIB: 'true' }]]);
  expect(uncover).toHaveBeenLastCalledWith({ deeplink: true });
  expect(served).toEqual([]);
});

it('opens nothing of a link whose target is still being loaded when the next one comes', async () => {
  const { links, opened } = setUp();
  await links.run();
  await open('tavlo://metas');
  const first = links.resolve();
  await open('tavlo://mapa');
  await first;
  await links.resolve();
  expect([served, opened.mock.calls.length]).toEqual([[], 1]);
});

it('speaks to the home only when the link is set', async () => {
  const { links } = setUp();
  await links.run();
  const heard: boolean[] = [];
  links.strategyChange.subscribe(() => heard.push(links.hasDeeplink()));
  await open('tavlo://metas');
  expect(heard).toEqual([false, true]);
});

it('keeps a link waiting while the customer has something to read, but not the next customer', async () => {
  const { links, goHome, opened } = setUp();
  await links.run();
  const releases = [links.hold(), links.hold()];
  await open('tavlo://mapa');
  for (const release of releases) {
    await links.resolve();
    await settle();
    expect([goHome, opened].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
    release();
  }
  await settle();
  expect(goHome).toHaveBeenCalledTimes(1);

  const late = links.hold();
  sessionStorage.setItem('TAVLO_AUTH_TOKEN', 'another');
  await links.resolve();
  expect(opened).toHaveBeenCalledTimes(1);
  await open('tavlo://mapa');
  late();
  await settle();
  expect(goHome).toHaveBeenCalledTimes(2);
});

it('keeps a link for the next session when this one ends on the way home', async () => {
  const { links, opened } = setUp();
  await links.run();
  await open('tavlo://mapa');
  sessionStorage.clear();
  await links.resolve();
  expect([opened.mock.calls.length, links.hasDeeplink()]).toEqual([0, true]);
});

it('waits for the end of a call, and comes before what would follow from it', async () => {
  const { links, goHome, opened } = setUp();
  await links.run();
  const answers: (() => void)[] = [];
  const tapped = [1, 2].map(() => new Promise<void>((resolve) => answers.push(resolve)));
  const followed = vi.fn();
  const tap = (call: Promise<void>) =>
    void TestBed.inject(Busy)
      .run(async () => [await call])
      .then((answer) => answer && followed());

  tap(tapped[0]);
  await open('tavlo://mapa');
  expect(goHome).not.toHaveBeenCalled();
  answers[0]();
  await settle();
  expect(goHome).toHaveBeenCalledOnce();
  tap(tapped[1]);
  const resolved = links.resolve();
  await settle();
  expect(opened).not.toHaveBeenCalled();
  answers[1]();
  await resolved;
  expect(opened).toHaveBeenCalledOnce();
  expect(followed).not.toHaveBeenCalled();
});

it.each(['tavlo://metas/', 'tavlo://Metas', 'tavlo://metas/1', 'https://metas', 'metas', 'tavlo://'])(
  'ignores %s and keeps the link that waits',
  async (url) => {
    const { links } = setUp();
    await links.run();
    await open('tavlo://mapa');
    await open(url);
    expect(links.hasDeeplink()).toBe(true);
    await links.resolve();
    expect(served).toEqual([]);
  },
);

it('returns from the identity check at once, but never into a session', async () => {
  const { links, goHome } = setUp(false);
  await links.run();
  await open('tavlo://didit?serial_id=a&serial_id=b%20c');
  await links.exec('didit?serial_id=1&from=page', { queryParams: { serial_id: '2' } });
  await settle();
  expect(served).toEqual([{ params: { serial_id: 'b c' } }, { params: { serial_id: '2', from: 'page' } }]);

  sessionStorage.setItem('TAVLO_AUTH_TOKEN', 'token');
  await open('tavlo://didit?serial_id=made-up');
  expect(served).toHaveLength(2);
  expect(goHome).not.toHaveBeenCalled();
});
