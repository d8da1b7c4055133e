import { TestBed } from '@angular/core/testing';
import { StorageKeys, StorageProvider } from '../../session/storage.provider';
import { ApiProvider } from '../client/api.provider';
import { BareFailure } from '../client/failure';
import { LoginProvider } from './login.provider';

const minutes = (count: number) => count * 60_000;
const phone = '573001234567';

function setUp(answer?: unknown) {
  const api = { POST: vi.fn(async () => answer) };
  TestBed.configureTestingModule({ providers: [{ provide: ApiProvider, useValue: api }] });
  return TestBed.inject(LoginProvider);
}

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
  localStorage.clear();
  sessionStorage.clear();
});
afterEach(() => vi.useRealTimers());

it.each([
  [{ result_response: 'abc' }, undefined, 'abc'],
  [
    { result_response: 'UNAUTHORIZED_USER', attempts: 1 },
    { message: 'UNAUTHORIZED_USER', attempts: 1 },
    null,
  ],
  [{ result_response: 'ALREADY_LOCKED' }, { message: 'ALREADY_LOCKED', attempts: undefined }, null],
  [{ result_response: '' }, { result_response: '' }, null],
  [{ result_response: 7 }, { result_response: 7 }, null],
  [true, true, null],
  [null, {}, null],
])('signs in by a token only: %j', async (answer, failure, token) => {
  const outcome = await setUp(answer)
    .login({ phone, pinCode: '1234' })
    .catch((reason: unknown) => reason);
  const storage = TestBed.inject(StorageProvider);
  expect(outcome).toEqual(failure);
  expect(await storage.getToken()).toBe(token);
  expect(await storage.get(StorageKeys.Phone).catch(() => null)).toBe(token && phone);
});

it('counts the PIN attempts of each phone and forgets them after a quarter of an hour', async () => {
  const login = setUp();
  expect(await login.getLoginAttemps(phone)).toBe(3);
  await login.setLoginAttemps(phone, -2);
  await login.setLoginAttemps('young', 2);
  vi.advanceTimersByTime(minutes(10));
  expect(await login.getLoginAttemps(phone)).toBe(0);
  await login.setLoginAttemps('young', 1);
  vi.advanceTimersByTime(minutes(6));
  expect(await login.resetAttempsCounter('other')).toBe(true);
  const kept = JSON.parse(await TestBed.inject(StorageProvider).get(StorageKeys.LoginAttemps)) as object;
  expect(Object.keys(kept)).toEqual(['young', 'other']);
  expect(await login.getLoginAttemps(phone)).toBe(3);
});

it.each([
  ['which has no account either', 404, { status: 404 }],
  ['which is taken for a mistake', 400, { status: 404 }],
  ['which belongs to another phone', 401, { status: 401 }],
  ['which has the account', 200, undefined],
])(
  'asks for the number with the zero, %s, only where the one without has none',
  async (_, status, failure) => {
    const POST = vi.fn(async (_path: string, { phone_number }: { phone_number: string }) => {
      if (phone_number === '593991234567') throw new BareFailure(404);
      if (status !== 200) throw new BareFailure(status);
    });
    TestBed.configureTestingModule({ providers: [{ provide: ApiProvider, useValue: { POST } }] });
    const entry = { fullPhone: '593991234567', typedPhone: '5930991234567' };
    const found = await TestBed.inject(LoginProvider).findAccount(entry);
    expect(found.failure).toEqual(failure);
    expect(POST).toHaveBeenCalledTimes(2);
  },
);
