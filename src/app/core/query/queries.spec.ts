import { provideHttpClient, withInterceptors } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { HttpPayloadInterceptors } from '../backend/client/http-payload.interceptors';
import { AccountQueries } from './account.queries';
import { HomeQueries } from './home.queries';
import { QUERY_CLIENT } from './query';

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
  ['2026-03-01T17:59:59', 'DAY'],
  ['2026-03-01T18:00:00', 'NIGHT'],
])('shows a picture that fits the hour while the background loads: %s', (time, season) => {
  vi.setSystemTime(time);
  expect(TestBed.inject(HomeQueries).background().placeholderData?.()).toMatchObject({ season });
});
