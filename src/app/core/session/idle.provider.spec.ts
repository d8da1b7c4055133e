import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { ApiProvider, TOKEN } from '../backend/client/api.provider';
import { SessionEnded } from '../backend/client/failure';
import { setErrorUser } from '../native/error-tracking';
import { DeepLinkService } from '../navigation/deep-link.service';
import { Moves } from '../navigation/moves';
import { Overlays } from '../overlays/overlays';
import { IdleProvider } from './idle.provider';
import { sessionSignal } from './session-signal';

const minutes = (count: number) => vi.advanceTimersByTimeAsync(count * 60_000);

function setUp() {
  const toDisconnected = vi.fn(async () => true);
  const closeAll = vi.fn(async () => undefined);
  TestBed.configureTestingModule({
    providers: [
      provideHttpClient(),
      provideHttpClientTesting(),
      { provide: Moves, useValue: { toDisconnected } },
      { provide: Overlays, useValue: { closeAll } },
    ],
  });
  sessionStorage.setItem('TAVLO_AUTH_TOKEN', 'abc');
  const idle = TestBed.inject(IdleProvider);
  idle.startTime();
  return { idle, toDisconnected, closeAll };
}

beforeEach(() => vi.useFakeTimers());
afterEach(() => {
  TestBed.inject(IdleProvider).stop();
  vi.useRealTimers();
});

it('counts five minutes from the last touch and ends the session once', async () => {
  const { toDisconnected } = setUp();
  setErrorUser({ phone_number: '573001234567' });
  await minutes(4.9);
  document.dispatchEvent(new Event('touchstart'));
  await minutes(4.9);
  expect(toDisconnected).not.toHaveBeenCalled();
  await minutes(20);
  expect(toDisconnected.mock.calls).toEqual([[true]]);
  expect(sessionStorage.getItem('TAVLO_AUTH_TOKEN')).toBeNull();
  expect(window.device!.errorUser).toBeNull();
});

it('also counts when nobody touches the home at all', async () => {
  const { toDisconnected } = setUp();
  await minutes(5);
  expect(toDisconnected).toHaveBeenCalledOnce();
});

it.each([
  ['long', 5],
  ['of which nobody knows how long it was', -1],
])(
  'does not count while an outside page is open, but an absence %s still ends the session',
  async (_, away) => {
    const { idle, toDisconnected } = setUp();
    idle.pause();
    await minutes(10);
    window.device!.background();
    await minutes(4.9);
    window.device!.foreground();
    await minutes(1);
    expect(toDisconnected).not.toHaveBeenCalled();
    window.device!.background();
    vi.setSystemTime(Date.now() + away * 60_000);
    window.device!.foreground();
    await minutes(1);
    expect(toDisconnected).toHaveBeenCalledOnce();
  },
);

/** When the customer left, in minutes before the page began, and came back, in minutes after. */
it.each([
  ['left before an iPhone loaded the page again', { left: 5, back: 0 }, 1],
  ['comes back to a page that was loaded again meanwhile', { left: 2, back: 3 }, 1],
  ['comes back to it soon', { left: 2, back: 2 }, 0],
  ['left while the PIN was on its way', { left: undefined, back: 4.99 }, 0],
  ['left for long while the PIN was on its way', { left: undefined, back: 5 }, 1],
])('knows how long a customer was away who %s', async (_, { left, back }, times) => {
  const hidden = vi.spyOn(document, 'hidden', 'get').mockReturnValue(back > 0);
  if (left) sessionStorage.setItem('leftAt', String(Date.now() - left * 60_000));
  const { idle, toDisconnected } = setUp();
  idle.pause();
  vi.setSystemTime(Date.now() + back * 60_000);
  if (back) window.device!.foreground();
  await minutes(1);
  expect(toDisconnected).toHaveBeenCalledTimes(times);
  hidden.mockRestore();
});

it('leaves the signed-in screen even when closing what is open fails, and once for several refusals', async () => {
  const { idle, toDisconnected, closeAll } = setUp();
  closeAll.mockRejectedValueOnce(new Error('a modal refuses'));
  await Promise.all([idle.expireSession(false), idle.expireSession(false)]);
  expect(toDisconnected.mock.calls).toEqual([[false]]);
});

it('leaves nothing of one customer to the next', async () => {
  const { idle } = setUp();
  const pockets = sessionSignal<string[]>(() => []);
  pockets.set(['Viaje']);
  await idle.expireSession();
  expect(pockets()).toEqual([]);
});

it('ends once for several refused calls, which stay silent; without a session a refusal is told', async () => {
  const { toDisconnected } = setUp();
  const api = TestBed.inject(ApiProvider);
  const refused = async (...calls: Promise<unknown>[]) => {
    const outcomes = Promise.allSettled(calls);
    await minutes(0);
    for (const request of TestBed.inject(HttpTestingController).match(() => true))
      request.flush(null, { status: 400, statusText: 'x' });
    return (await outcomes).map((outcome) => (outcome as PromiseRejectedResult).reason as unknown);
  };

  const ended = new SessionEnded();
  const calls = [api.ask('money/balance', TOKEN), api.POST('home/inboxes', {}, TOKEN)];
  expect(await refused(...calls)).toEqual([ended, ended]);
  expect(toDisconnected.mock.calls).toEqual([[true]]);
  expect(await refused(api.POST('check/email', {}))).toMatchObject([{ status: 400 }]);
});

it('ends with a lost read, but not while the customer has to read what became of an order', async () => {
  const { toDisconnected } = setUp();
  const lose = async () => {
    const outcome = TestBed.inject(ApiProvider)
      .ask('home/inboxes/check', TOKEN)
      .catch((failure: unknown) => failure);
    await minutes(0);
    const lost = TestBed.inject(HttpTestingController).expectOne(() => true);
    lost.error(new ProgressEvent('error'));
    return outcome;
  };
  const release = TestBed.inject(DeepLinkService).hold();
  expect(await lose()).toMatchObject({ status: 0 });
  expect(toDisconnected).not.toHaveBeenCalled();
  release();
  expect(await lose()).toEqual(new SessionEnded());
  expect(toDisconnected.mock.calls).toEqual([[false]]);
});
