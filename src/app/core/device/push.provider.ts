import { inject, Injectable } from '@angular/core';
import { environment } from '@environment';
import { diagnose } from '../native/diagnostic-log';
import { captureException } from '../native/error-tracking';
import { MessagingToken } from '../native/messaging-token';
import { platformName, settingsBlock } from '../native/platform';
import { PushNotifications } from '../native/push-notifications';
import { StorageKeys, StorageProvider } from '../session/storage.provider';
import { within } from '../time/within';

/** How the backend reaches this device; sent with sign-in and sign-up whatever it holds. */
export interface EndpointArn {
  push_registration_id: string;
  topic_registration_id: string;
}

type CloudCall = (action: string, request: Record<string, string>) => Promise<string>;

const { push } = environment;

/** The cloud service that passes messages on; a call answers with the text of its answer. */
async function cloudClient(): Promise<CloudCall> {
  const { AwsClient } = await import('aws4fetch');
  const client = new AwsClient({ ...push.AWS, region: push.region, service: 'sns' });
  return async (Action, request) => {
    const body = new URLSearchParams({ Action, Version: '2010-03-31', ...request }).toString();
    const answer = await client.fetch(`https://sns.${push.region}.amazonaws.com/`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      body,
    });
    const text = await answer.text();
    if (!answer.ok) throw new Error(`${Action} was refused with ${answer.status}`);
    return text;
  };
}

const member = (answer: string, name: string) => new RegExp(`<${name}>(.+?)</${name}>`).exec(answer)?.[1];

/** Registers the device for push notifications, once for each start. */
@Injectable({ providedIn: 'root' })
export class PushProvider {
  private readonly storage = inject(StorageProvider);
  private readonly platform = platformName().toUpperCase();
  private client?: CloudCall;

  readonly EndpointArn: EndpointArn = {
    push_registration_id: `INIT_REGISTER_PUSH_${this.platform}`,
    topic_registration_id: `INIT_REGISTER_TOPIC_${this.platform}`,
  };

  async init(): Promise<void> {
    const { receive } = await PushNotifications.checkPermissions();
    if (receive !== 'granted') await PushNotifications.requestPermissions();
    await PushNotifications.register();
    // Without a connection the token is long in coming, and the application starts all the same.
    await within(3000, this.initPush(), undefined);
  }

  /** The token stays out of the log: who has it can write to this device. */
  async initPush(): Promise<void> {
    const { token } = await MessagingToken.getToken();
    diagnose('Token assigned for push');
    this.registration(token);
    this.notification();
  }

  registration(token: string): void {
    diagnose('PUSH:registration');
    void this.storage.set(StorageKeys.PushToken, token).catch(() => undefined);
    // Its outcome stands in `EndpointArn`.
    if (push.AWS.accessKeyId) void this.register(token).catch(() => undefined);
  }

  async createPlatformEndpoint(request: { PlatformApplicationArn: string; Token: string }): Promise<string> {
    if (!this.client) throw new Error('No cloud push client');
    try {
      const endpoint = member(await this.client('CreatePlatformEndpoint', request), 'EndpointArn');
      if (!endpoint) throw new Error('No exist .EndpointArn');
      return (this.EndpointArn.push_registration_id = endpoint);
    } catch (failure) {
      this.EndpointArn.push_registration_id = `FAIL_REGISTER_PUSH_${this.platform}`;
      throw failure;
    }
  }

  async subscribe(request: { Protocol: string; TopicArn: string; Endpoint: string }): Promise<void> {
    if (!this.client) throw new Error('No cloud push client');
    const answer = await this.client('Subscribe', request).catch(() => '');
    this.EndpointArn.topic_registration_id =
      member(answer, 'SubscriptionArn') ?? `FAIL_REGISTER_TOPIC_${this.platform}`;
  }

  notification = (value?: unknown): void => diagnose('PUSH:notification', { value });

  error = (failure: unknown): void => captureException('PushProvider.error', failure);

  async stop(): Promise<void> {
    if (!this.client) return;
    diagnose('PUSH:stop');
    await MessagingToken.deleteInstance();
  }

  private async register(Token: string): Promise<void> {
    this.client = await cloudClient();
    const Endpoint = await this.createPlatformEndpoint({
      PlatformApplicationArn: push[settingsBlock()],
      Token,
    });
    await this.subscribe({ ...push.subscribe, Endpoint });
  }
}
