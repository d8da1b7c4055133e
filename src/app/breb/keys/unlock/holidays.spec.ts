import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { Holidays } from './holidays';

afterEach(() => vi.useRealTimers());

it('joins the years since a date, and asks again only for the one that failed', async () => {
  vi.setSystemTime('2026-01-06T12:00:00-05:00');
  TestBed.configureTestingModule({ providers: [provideHttpClient(), provideHttpClientTesting()] });
  const http = TestBed.inject(HttpTestingController);
  const answer = async (year: number, days: object | null) =>
    (await vi.waitFor(() => http.expectOne(({ url }) => url.endsWith(`/PublicHolidays/${year}/CO`)))).flush(
      days,
      days ? {} : { status: 500, statusText: 'x' },
    );
  const since = () => TestBed.inject(Holidays).since('2025-11-24T10:00:00');

  const first = since();
  await answer(2025, [{ date: '2025-12-08', name: 'x' }]);
  await answer(2026, null);
  expect(await first).toEqual(['2025-12-08']);

  const second = since();
  await answer(2026, [{ date: '2026-01-01' }]);
  expect(await second).toEqual(['2025-12-08', '2026-01-01']);
  http.verify();
});
