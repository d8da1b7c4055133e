import { HttpClient, type HttpContext, provideHttpClient, withInterceptors } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { IdleProvider } from '../../session/idle.provider';
import { encipher, tripleDesKey } from './envelope';
import { ApiContext, HttpPayloadInterceptors, PlainApiContext } from './http-payload.interceptors';

const sealed = (value: unknown) => ({ payload: encipher(value, tripleDesKey('ff-dev-key')) });

function setUp(token: string) {
  sessionStorage.setItem('TAVLO_AUTH_TOKEN', token);
  const expireSession = vi.fn();
  TestBed.configureTestingModule({
    providers: [
      provideHttpClient(withInterceptors(HttpPayloadInterceptors)),
      provideHttpClientTesting(),
      { provide: IdleProvider, useValue: { expireSession } },
    ],
  });
  const next = () => vi.waitFor(() => TestBed.inject(HttpTestingController).expectOne(() => true));
  return { http: TestBed.inject(HttpClient), next, expireSession };
}

it('completes the address, carries key and token, and deciphers the answer', async () => {
  const { http, next } = setUp('abc');
  const answer = firstValueFrom(http.post('/home/feed', { page_number: 1 }, { context: ApiContext }));
  const { request, flush } = await next().then((sent) => ({
    request: sent.request,
    flush: (body: object) => sent.flush(body),
  }));
  expect(request.urlWithParams).toBe('/api/home/feed?apiKey=123456');
  expect(request.headers.get('Authorization')).toBe('abc');
  expect(request.body).toEqual(sealed({ page_number: 1 }));
  flush(sealed({ items: [] }));
  expect(await answer).toEqual({ items: [] });
});

it.each([
  ['ApiContext', ApiContext, 'abc', 401, 1],
  ['ApiContext', ApiContext, 'abc', 403, 1],
  ['ApiContext', ApiContext, 'abc', 400, 0],
  ['ApiContext after sign-out', ApiContext, '', 401, 0],
  ['PlainApiContext', PlainApiContext, 'abc', 401, 0],
] as [string, HttpContext, string, number, number][])(
  '%s: a %4$i fails the call, and ends the session only there',
  async (_name, context, token, status, times) => {
    const { http, next, expireSession } = setUp(token);
    const answer = firstValueFrom(http.get('/money/balance', { context }));
    const failed = expect(answer).rejects.toMatchObject({ status });
    (await next()).flush(null, { status, statusText: 'x' });
    await failed;
    expect(expireSession).toHaveBeenCalledTimes(times);
  },
);
