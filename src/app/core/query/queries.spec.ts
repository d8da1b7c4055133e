import { provideHttpClient, withInterceptors } from '@angular/common/http';
import {
  HttpTestingController,
  provideHttpClientTesting,
  type TestRequest,
} from '@angular/common/http/testing';
import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { QueryObserver } from '@tanstack/query-core';
import { BareFailure } from '../backend/client/failure';
import { HttpPayloadInterceptors } from '../backend/client/http-payload.interceptors';
import { AccountQueries } from './account.queries';
import { HomeQueries } from './home.queries';
import { Loaded } from './loaded';
import { injectQuery, QUERY_CLIENT, untilKnown } from './query';
import { moneyMoved, QueryKeys } from './query-keys';

beforeEach(() =>
  TestBed.configureTestingModule({
    providers: [provideHttpClient(withInterceptors(HttpPayloadInterceptors)), provideHttpClientTesting()],
  }),
);

afterEach(() => vi.useRealTimers());

it.each([
  ['userAccount', [{ id: 'a' }, { id: 'b' }], { id: 'a' }],
  ['userAccount', [], null],
  ['userId', { account_id: 'u1', available_balance: 5 }, 'u1'],
  ['userVaults', null, []],
  ['userTypeAccount', { type_account_ordinary: true }, 'ordinary'],
  ['userTypeAccount', {}, 'simplified'],
] as const)('%s reads %j once', async (operation, answer, value) => {
  const query = TestBed.inject(AccountQueries)[operation]();
  const ensure = () => TestBed.inject(QUERY_CLIENT).ensureQueryData<unknown>(query);
  const first = ensure();
  const request = await vi.waitFor(() => TestBed.inject(HttpTestingController).expectOne(() => true));
  request.flush(answer);
  expect(await first).toEqual(value);
  expect(await ensure()).toEqual(value);
});

it.each([
  [
    'the connection',
    () => {
      window.dispatchEvent(new Event('offline'));
      window.dispatchEvent(new Event('online'));
    },
  ],
  ['the application', () => window.dispatchEvent(new Event('visibilitychange'))],
  ['some time', () => vi.advanceTimersByTimeAsync(10_000)],
])('asks for an unknown balance again after %s', async (_, comesBack) => {
  vi.useFakeTimers();
  const balance = TestBed.runInInjectionContext(() =>
    injectQuery(TestBed.inject(AccountQueries).userAvailableBalance),
  );
  const answer = async (...[body, options]: Parameters<TestRequest['flush']>) => {
    await vi.advanceTimersByTimeAsync(0);
    TestBed.inject(HttpTestingController)
      .expectOne(() => true)
      .flush(body, options);
    await vi.advanceTimersByTimeAsync(0);
  };
  await answer(null, { status: 500, statusText: 'x' });
  expect(balance().isError).toBe(true);
  comesBack();
  await answer({ available_balance: 5 });
  expect(balance().data).toEqual({ available_balance: 5 });
  await vi.advanceTimersByTimeAsync(60_000);
  TestBed.inject(HttpTestingController).expectNone(() => true);
});

it('is not asked for again, after the session, because something that its read has looked at changes', () => {
  const looked = signal(0);
  const queryFn = vi.fn(async () => looked());
  TestBed.runInInjectionContext(() => injectQuery(() => ({ queryKey: ['any'], queryFn })));
  TestBed.tick();
  TestBed.inject(QUERY_CLIENT).clear();
  looked.set(1);
  TestBed.tick();
  expect(queryFn).toHaveBeenCalledOnce();
});

it('reports what it asks for again and again once, until it has succeeded', async () => {
  vi.useFakeTimers();
  const before = window.device!.errors.length;
  const answers = [false, false, true, false];
  const queryFn = async () => {
    if (!answers.shift()) throw new BareFailure(500);
    return null;
  };
  const query = { queryKey: [QueryKeys.HomeCards], queryFn, ...untilKnown };
  const cards = TestBed.runInInjectionContext(() => injectQuery(() => query));
  await vi.advanceTimersByTimeAsync(25_000);
  expect(cards().isSuccess).toBe(true);
  const reports = () => window.device!.errors.slice(before).map(({ context }) => context);
  expect(reports()).toEqual([{ where: 'home-cards' }]);
  await cards().refetch();
  await vi.advanceTimersByTimeAsync(0);
  expect(reports()).toHaveLength(2);
});

it('leaves a failure in its place while it asks again by itself, but not when somebody asks', async () => {
  vi.useFakeTimers();
  const queryFn = () => new Promise((_, fail) => setTimeout(fail, 1000, new BareFailure(500)));
  const query = { queryKey: [QueryKeys.HomeVaults], queryFn, ...untilKnown };
  const vaults = TestBed.runInInjectionContext(() => injectQuery(() => query));
  await vi.advanceTimersByTimeAsync(11_500);
  expect(TestBed.inject(QUERY_CLIENT).isFetching()).toBe(1);
  expect(vaults().isError).toBe(true);
  void vaults().refetch();
  expect(vaults().isPending).toBe(true);
  await vi.advanceTimersByTimeAsync(1000);
  expect(vaults().isError).toBe(true);
});

it.each([
  ['the page that waits for it', 500, [{ where: 'LimitsPage.load' }]],
  ['nobody, when it only says that the session has ended', 401, []],
])('leaves the name of a failure to %s', async (_, status, expected) => {
  const before = window.device!.errors.length;
  const type = new Loaded('LimitsPage.load', () =>
    TestBed.inject(QUERY_CLIENT).ensureQueryData(TestBed.inject(AccountQueries).userTypeAccount()),
  );
  const loading = type.load();
  const request = await vi.waitFor(() => TestBed.inject(HttpTestingController).expectOne(() => true));
  request.flush(null, { status, statusText: 'x' });
  await loading;
  await new Promise((resolve) => setTimeout(resolve));
  expect(window.device!.errors.slice(before).map(({ context }) => context)).toEqual(expected);
});

it.each([
  ['2026-03-01T17:59:59', 'DAY'],
  ['2026-03-01T18:00:00', 'NIGHT'],
])('shows a picture that fits the hour while the background loads: %s', (time, season) => {
  vi.setSystemTime(time);
  expect(TestBed.inject(HomeQueries).background().placeholderData?.()).toMatchObject({ season });
});

it.each([true, false])(
  'forgets a balance that money has changed and nobody can renew, shown %s',
  async (isShown) => {
    const queries = TestBed.inject(QUERY_CLIENT);
    const fetchBalance = vi.fn().mockResolvedValueOnce(5).mockRejectedValue(new Error('offline'));
    const query = { queryKey: [QueryKeys.UserAvailableBalance], queryFn: fetchBalance };
    expect(await queries.ensureQueryData(query)).toBe(5);
    if (isShown) new QueryObserver(queries, { ...query, staleTime: Infinity }).subscribe(() => undefined);
    await moneyMoved(queries);
    expect(queries.getQueryData(query.queryKey)).toBeUndefined();
  },
);

it('shows no balance of before while the one after an order is long on its way', async () => {
  vi.useFakeTimers();
  const queries = TestBed.inject(QUERY_CLIENT);
  const answers = [5, 3].map((balance, at) => () => {
    return new Promise((resolve) => setTimeout(resolve, at * 20_000, balance));
  });
  const query = { queryKey: [QueryKeys.UserAvailableBalance], queryFn: () => answers.shift()!() };
  const balance = TestBed.runInInjectionContext(() => injectQuery(() => query));
  await vi.advanceTimersByTimeAsync(100);
  void moneyMoved(queries);
  const seen = [];
  for (const seconds of [1, 4, 15]) {
    await vi.advanceTimersByTimeAsync(seconds * 1000);
    seen.push([balance().data, balance().isPending]);
  }
  expect(seen).toEqual([
    [5, false],
    [undefined, true],
    [3, false],
  ]);
});
