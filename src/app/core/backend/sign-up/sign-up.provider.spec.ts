import { TestBed } from '@angular/core/testing';
import '../../native/stand-ins/device';
import { StorageKeys, StorageProvider } from '../../session/storage.provider';
import { ApiProvider } from '../client/api.provider';
import { SignUpProvider } from './sign-up.provider';
import type { SignUpRecord } from './sign-up.types';

const phone_number = '573001234567';
const refused = { status: 409 };

/** What an operation makes of an answer, or of a refusal. */
async function outcome(work: (signUp: SignUpProvider) => Promise<unknown>, answer: unknown) {
  const POST = vi.fn(async () => {
    if (answer === refused) throw refused;
    return answer;
  });
  TestBed.configureTestingModule({ providers: [{ provide: ApiProvider, useValue: { POST } }] });
  return work(TestBed.inject(SignUpProvider)).catch((failure: unknown) => ({ failure }));
}

beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
});

it.each([
  [{ token: 'abc' }, { token: 'abc' }, 'abc'],
  [{ token: '' }, { failure: { token: '' } }, null],
  [true, { failure: true }, null],
  [refused, { failure: refused }, null],
])('begins a session only with a token: %j', async (answer, expected, token) => {
  const data = { phone_number } as SignUpRecord;
  expect(await outcome((signUp) => signUp.do(data, 'query'), answer)).toEqual(expected);
  const storage = TestBed.inject(StorageProvider);
  expect(await storage.getToken()).toBe(token);
  expect(await storage.get(StorageKeys.Phone).catch(() => null)).toBe(token && phone_number);
});

it.each([
  ['consultBiometrics', true, true],
  ['consultBiometrics', 'true', true],
  ['consultBiometrics', 'yes', false],
  ['consultBiometrics', refused, false],
  ['sendSmsVerificationNumber', { verification_id: 'a1' }, 'a1'],
  ['sendSmsVerificationNumber', { verification_id: 7 }, false],
  ['sendSmsVerificationNumber', refused, { failure: refused }],
] as const)('%s answered %j', async (operation, answer, expected) => {
  expect(await outcome((signUp) => signUp[operation](phone_number), answer)).toEqual(expected);
});

it('takes nothing but a yes or no for a checked document', async () => {
  const check = (signUp: SignUpProvider) => signUp.verifyDocument('1', '1020');
  expect(await outcome(check, true)).toBe(true);
  TestBed.resetTestingModule();
  expect(await outcome(check, { status: 403 })).toEqual({ failure: { status: 403 } });
  TestBed.resetTestingModule();
  expect(await outcome(check, null)).toMatchObject({ failure: { status: 200 } });
});
