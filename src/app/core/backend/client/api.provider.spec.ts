import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { environment } from '@environment';
import { ApiProvider, TOKEN } from './api.provider';
import { ApiProviderV2 } from './api.provider.v2';
import { encipher, tripleDesKey } from './envelope';
import { SessionEnded } from './failure';

const refusal = { code: 'X', message: 'Título|Texto' };
const sealed = (value: unknown) => ({ payload: encipher(value, tripleDesKey(environment.ios.KEY)) });

async function call(work: (api: ApiProvider) => Promise<unknown>, status: number, body: unknown = null) {
  TestBed.configureTestingModule({ providers: [provideHttpClient(), provideHttpClientTesting()] });
  const api = TestBed.inject(ApiProvider);
  const expire = vi.fn(() => true);
  api.onExpiration(expire);
  const outcome = work(api).then(
    (value) => ({ value }),
    (failure: unknown) => ({ failure }),
  );
  const request = await vi.waitFor(() => TestBed.inject(HttpTestingController).expectOne(() => true));
  if (status) request.flush(body as object, { status, statusText: 'x' });
  else request.error(new ProgressEvent('error'));
  return { ...(await outcome), expired: expire.mock.calls.flat(), request: request.request };
}

beforeEach(() => sessionStorage.clear());

it.each([
  ['money/balance', 401, refusal, [true], null],
  ['money/balance', 400, null, [true], null],
  ['signup/refreshtoken', 401, refusal, [], { status: 401, error: refusal }],
  ['signup/login/v3', 401, refusal, [], { status: 401, error: refusal }],
  ['money/limits/35', 400, null, [], { status: 400 }],
  ['money/balance', 409, refusal, [], { status: 409, error: refusal }],
  ['money/balance', 403, null, [], { status: 403 }],
  ['money/balance', 0, null, [false], null],
  ['money/balance', 200, [1, 2], [], Object.assign([1, 2], { status: 200 })],
  ['money/balance', 200, sealed(true), [], 'true'],
  ['money/balance', 200, sealed({ message: 'Te invito' }), [], { message: 'Te invito' }],
  ['money/balance', 200, { total: 5 }, [], { total: 5, status: 200 }],
])('GET %s answered %i %j', async (path, status, body, expired, value) => {
  const outcome = await call((api) => api.GET(path), status, body);
  expect(outcome.expired).toEqual(expired);
  expect(outcome).toMatchObject({ value });
});

it.each([
  ['money/cancelrequest', 401, refusal, [], { status: 401, error: refusal }],
  ['loans/payment', 400, refusal, [], { status: 400, error: refusal }],
  ['users/deleteaddress', 400, refusal, [], { status: 400, error: refusal }],
  ['money/balance', 401, refusal, [true], {}],
  ['money/balance', 500, null, [], { status: 500 }],
  ['money/balance', 0, null, [], { status: 0 }],
])('POST %s refused with %i', async (path, status, body, expired, failure) => {
  const outcome = await call((api) => api.POST(path, {}), status, body);
  expect(outcome.expired).toEqual(expired);
  expect(outcome).toMatchObject({ failure });
});

it.each<[string, (api: ApiProvider) => Promise<unknown>]>([
  ['PUT', (api) => api.PUT('money/balance', {}, TOKEN)],
  ['the payment gateway', (api) => api.PostPse('paygateway/kgetstatus', '')],
  ['the newer client', () => TestBed.inject(ApiProviderV2).get('money/balance', { withAuth: true })],
])('%s hands its refusal on and never ends the session', async (_name, work) => {
  const failure = { status: 401, error: refusal };
  expect(await call(work, 401, refusal)).toMatchObject({ expired: [], failure });
});

it('neither ends a session nor looks for its end when a message about it is refused', async () => {
  sessionStorage.setItem('TAVLO_AUTH_TOKEN', 'abc');
  expect(await call((api) => api.notify('logout'), 401, refusal)).toMatchObject({ expired: [] });
  TestBed.inject(HttpTestingController).verify();
});

it.each<[number, object | null, ended: SessionEnded]>([
  [200, { url: 'https://tavlo.example' }, new SessionEnded(false, true)],
  [200, sealed(refusal), new SessionEnded(true)],
  [409, refusal, new SessionEnded(true)],
  [500, null, new SessionEnded(false)],
])('keeps an answer %i from whoever has signed in meanwhile: %#', async (status, body, failure) => {
  const token = (text: string) => sessionStorage.setItem('TAVLO_AUTH_TOKEN', text);
  token('hers');
  const work = (api: ApiProvider) => {
    const answer = api.POST('money/send', {}, TOKEN);
    token('his');
    return answer;
  };
  expect(await call(work, status, body)).toMatchObject({ failure, expired: [] });
});

it.each([
  ['POST', null, true],
  ['POST', 'abc', { token: 'abc' }],
  ['POST', sealed(null), null],
  ['POST', sealed({ code: 200, message: 'PIN actualizado' }), { message: 'PIN actualizado' }],
  ['PUT', null, { status: 200 }],
  ['PUT', { saved: 1 }, { saved: 1 }],
] as const)('%s answered 200 with %j', async (method, body, value) => {
  expect(await call((api) => api[method]('money/send', {}), 200, body)).toMatchObject({ value });
});

it('fails a read whose success answer carries a code, and one that cannot be deciphered', async () => {
  const withCode = await call((api) => api.GET('a'), 200, { code: 'X' });
  expect(withCode).toMatchObject({ failure: { status: 409, error: { code: 'X' } } });
  TestBed.resetTestingModule();
  expect(await call((api) => api.GET('a'), 200, { payload: 'AAAAAAAAAAA=' })).toHaveProperty('failure');
});

it.each<[string, (api: ApiProvider) => Promise<unknown>]>([
  ['a read', (api) => api.ask('a')],
  ['POST', (api) => api.POST('apps/checkVersion', {})],
  ['the newer client', () => TestBed.inject(ApiProviderV2).post('a', {})],
])('fails %s whose enciphered answer is only a reason', async (_name, work) => {
  const outcome = await call(work, 200, sealed(refusal));
  expect(outcome).toMatchObject({ failure: { status: 409, error: refusal } });
});

it('sends the bare token, the key and an enciphered body', async () => {
  sessionStorage.setItem('TAVLO_AUTH_TOKEN', 'abc');
  const { request } = await call((api) => api.POST('money/send', { pin: '1234' }, TOKEN), 200);
  expect(request.urlWithParams).toBe('/api/money/send?apiKey=123456');
  expect(request.headers.get('Authorization')).toBe('abc');
  expect(request.body).toEqual(sealed({ pin: '1234' }));
});
