import { TestBed } from '@angular/core/testing';
import { environment } from '@environment';
import { PushProvider } from './push.provider';

const ENDPOINT = '<r><EndpointArn>arn:endpoint</EndpointArn></r>';
const SUBSCRIPTION = '<r><SubscriptionArn>arn:topic</SubscriptionArn></r>';

const answerWith = (...answers: string[]) =>
  vi.spyOn(window, 'fetch').mockImplementation(async () => new Response(answers.shift(), { status: 200 }));

beforeEach(() => {
  window.device!.platform = 'android';
  window.device!.log = [];
  Object.assign(environment.push.AWS, { accessKeyId: 'id', secretAccessKey: 'secret' });
});
afterEach(() => {
  window.device!.platform = 'web';
  Object.assign(environment.push.AWS, { accessKeyId: '', secretAccessKey: '' });
});

it.each([
  ['both steps answered', [ENDPOINT, SUBSCRIPTION], 'arn:endpoint', 'arn:topic'],
  ['no endpoint: no subscription', ['<r/>'], 'FAIL_REGISTER_PUSH_ANDROID', 'INIT_REGISTER_TOPIC_ANDROID'],
  ['no subscription', [ENDPOINT, '<r/>'], 'arn:endpoint', 'FAIL_REGISTER_TOPIC_ANDROID'],
])('registers the device: %s', async (_case, answers, push, topic) => {
  const calls = answerWith(...answers);
  const provider = TestBed.inject(PushProvider);
  expect(provider.EndpointArn).toEqual({
    push_registration_id: 'INIT_REGISTER_PUSH_ANDROID',
    topic_registration_id: 'INIT_REGISTER_TOPIC_ANDROID',
  });

  await provider.init();

  await vi.waitFor(() =>
    expect(provider.EndpointArn).toEqual({ push_registration_id: push, topic_registration_id: topic }),
  );
  expect(calls).toHaveBeenCalledTimes(answers.length);
  expect(window.device!.log.join()).not.toContain('browser-token');
});

it('keeps the token and registers nowhere without credentials', async () => {
  environment.push.AWS.accessKeyId = '';
  const calls = answerWith();
  const provider = TestBed.inject(PushProvider);
  await provider.init();
  await vi.waitFor(() => expect(localStorage.getItem('CapacitorStorage.deviceToken')).toBe('browser-token'));
  expect(calls).not.toHaveBeenCalled();
  expect(provider.EndpointArn.push_registration_id).toBe('INIT_REGISTER_PUSH_ANDROID');
});
