import { expect, test } from '@playwright/test';
import { open, seal } from '../sandbox/envelope.ts';
import { createSandbox } from '../sandbox/sandbox.ts';

/** The simulated backend as the application meets it: an enciphered call, its status and its answer in clear. */
function backend() {
  const sandbox = createSandbox();
  const call = async (operation: string, body?: unknown, token = '') => {
    const [method, path] = operation.split(' ') as [string, string];
    const answer = await sandbox.fetch(
      new Request(`http://localhost/api/${path}`, {
        method,
        headers: { authorization: token },
        body: body === undefined ? null : JSON.stringify(seal(body)),
      }),
    );
    const given = (await answer.json()) as { payload?: string };
    return { status: answer.status, ...((given.payload ? open(given.payload) : given) as object) } as Record<
      string,
      unknown
    >;
  };
  const signIn = async (phonenumber: string, pin = '1234') =>
    call('POST signup/login/v3', { phonenumber, pin, imei: 'browser' });
  return { sandbox, call, signIn };
}

test('three wrong PINs lock a number for fifteen minutes, for the right PIN too', async () => {
  const { sandbox, call, signIn } = backend();
  const phone = '573001234567';
  const results = [];
  for (const pin of ['0000', '0000', '0000', '1234'])
    results.push((await signIn(phone, pin))['result_response']);
  expect(results).toEqual(['UNAUTHORIZED_USER', 'UNAUTHORIZED_USER', 'BLOCKED_USER', 'ALREADY_LOCKED']);
  const verify = () => call('POST login/verifyDirectLogin', { phone_number: phone, imei: 'browser' });
  expect((await verify()).status).toBe(409);

  const now = Date.now() + 15 * 60_000;
  sandbox.world.now = () => now;
  expect((await verify()).status).not.toBe(409);
  const token = (await signIn(phone))['result_response'] as string;
  expect(await call('GET settings/getUser', undefined, token)).toMatchObject({ phone_number: phone });
  await call('GET logout', undefined, token);
  expect((await call('GET settings/getUser', undefined, token)).status).toBe(401);
});
