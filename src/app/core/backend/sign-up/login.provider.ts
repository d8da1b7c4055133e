import { inject, Injectable } from '@angular/core';
import { type AnalyticsIds, AnalyticsProvider } from '../../device/analytics.provider';
import { PushProvider } from '../../device/push.provider';
import { deviceId } from '../../native/device';
import { StorageKeys, StorageProvider } from '../../session/storage.provider';
import { StoredRecord } from '../../session/stored-record';
import { ApiProvider } from '../client/api.provider';
import type { RequestFailure } from '../client/failure';
import { unlessRefused, withText } from '../client/readers';
import { openSession } from './open-session';

/** What a sign-in is answered with instead of a token; `message` of the failure. */
export const LoginResultCode = {
  wrongPin: 'UNAUTHORIZED_USER',
  /** This very try has blocked the account. */
  blocked: 'BLOCKED_USER',
  locked: 'ALREADY_LOCKED',
} as const;
export type LoginResultCode = (typeof LoginResultCode)[keyof typeof LoginResultCode];

/** Why a sign-in that was answered opened no session. */
export class LoginRefusal {
  constructor(
    readonly message: LoginResultCode,
    /** Wrong tries so far; not every answer counts them. */
    readonly attempts?: number,
  ) {}
}

/** The time left of a lock after too many wrong PINs; both 0 means not locked. */
export interface LockTime {
  hours_left: number;
  minutes_left: number;
}

type LoginAttempts = Record<string, { attemps: number; date: number }>;

const CODES: unknown[] = Object.values(LoginResultCode);
const ATTEMPTS = 3;
const isFresh = ({ date }: { date: number }) => Math.floor((Date.now() - date) / 60_000) <= 15;

/** Sign-in, verification of new devices and the count of PIN attempts left. */
@Injectable({ providedIn: 'root' })
export class LoginProvider {
  private readonly api = inject(ApiProvider);
  private readonly storage = inject(StorageProvider);
  private readonly push = inject(PushProvider);
  private readonly analytics = inject(AnalyticsProvider);
  private readonly attempts = new StoredRecord<LoginAttempts>(this.storage, StorageKeys.LoginAttemps);

  /** Opens the session; fails with a `LoginRefusal` when the PIN is wrong or the account locked. */
  async login(access: { phone: string; biometricToken?: string; pinCode?: string }): Promise<void> {
    const { push_registration_id, topic_registration_id } = this.push.EndpointArn;
    // Who cannot be counted may sign in all the same.
    const ids: AnalyticsIds = await this.analytics.getAnalyticsIds().catch(() => ({}));
    const answer = await this.api.POST<{ result_response?: unknown; attempts?: number } | null>(
      'signup/login/v3',
      {
        imei: await deviceId(),
        phonenumber: access.phone,
        pushregistrationid: push_registration_id,
        topicregistrationid: topic_registration_id,
        app_instance_id: ids.instanceId,
        firebase_app_id: ids.analyticsAppId,
        token_biometric: access.biometricToken,
        pin: access.pinCode,
      },
    );
    const result = answer?.result_response;
    if (CODES.includes(result)) throw new LoginRefusal(result as LoginResultCode, answer?.attempts);
    await openSession(this.storage, access.phone, answer, 'result_response');
    for (const name of ['deactivateInfo', 'deactivateKeys', 'deactivateChat', 'deactivateQuib']) {
      localStorage.setItem(name, 'false');
    }
  }

  /** Fails with 401 when the account belongs to another device, 404 without an account, 409 while locked. */
  verifyDirectLogin = async (phone_number: string, log_signup_id: string | null = null) =>
    this.api.POST<unknown>('login/verifyDirectLogin', {
      phone_number,
      imei: await deviceId(),
      log_signup_id,
    });

  /**
   * Under which number the backend knows a customer, and the refusal if there is one. Whoever registered with
   * the zero in front of the number is known by it.
   */
  async findAccount(
    { fullPhone, typedPhone }: { fullPhone: string; typedPhone: string },
    log_signup_id?: string | null,
  ): Promise<{ phone: string; failure?: RequestFailure }> {
    const ask = (phone: string) =>
      this.verifyDirectLogin(phone, log_signup_id).then(
        () => ({ phone, failure: undefined }),
        (failure: RequestFailure) => ({ phone, failure }),
      );
    const found = await ask(fullPhone);
    if (found.failure?.status !== 404 || typedPhone === fullPhone) return found;
    const typed = await ask(typedPhone);
    // A backend that takes such a number for a mistake says nothing against the one without the zero.
    return typed.failure?.status === 400 ? found : typed;
  }

  /** Whether the PIN of a number may be typed here. Its lock is told there, and a backend in trouble refuses nobody. */
  async checkPhone(phone: string): Promise<'accepted' | 'refused' | 'offline'> {
    try {
      await this.verifyDirectLogin(phone);
      return 'accepted';
    } catch (failure) {
      const { status } = failure as RequestFailure;
      if (!status) return 'offline';
      return status === 409 || status >= 500 ? 'accepted' : 'refused';
    }
  }

  /** Sends a code to the customer's e-mail address; without its id the code would be of no use. */
  sendVerificationNumberImei = async (phone_number: string) => {
    const body = { phone_number, imei: await deviceId() };
    const answer = await this.api.POST<{ verification_id: string } | null>(
      'login/sendEmailVerificationNumberImei',
      body,
    );
    return withText(answer, 'verification_id');
  };

  /** Ties the account to this device. */
  updateImei = async (phone_number: string, verification_id: string, verification_number: string) =>
    unlessRefused(
      await this.api.POST<unknown>('login/updateImei', {
        ...this.push.EndpointArn,
        phone_number,
        verification_id,
        verification_number,
        imei: await deviceId(),
      }),
    );

  /** Only tells the backend; the session here ends with `endSession`. */
  doLogout = () => this.api.notify('logout');

  lockValidate = (phone: { phone_number: string }): Promise<LockTime | undefined> =>
    this.api.POST<LockTime>('login/passwordlockexpiration', phone).catch(() => undefined);

  async getLoginAttemps(phone: string): Promise<number> {
    const entry = (await this.attempts.read())[phone];
    if (entry && isFresh(entry)) return entry.attemps;
    await this.setLoginAttemps(phone, ATTEMPTS);
    return ATTEMPTS;
  }

  async setLoginAttemps(phone: string, count: number): Promise<void> {
    await this.attempts.merge({ [phone]: { attemps: Math.max(0, count), date: Date.now() } });
  }

  resetAttempsCounter = async (phone: string): Promise<boolean> => {
    try {
      await this.cleanLoginAttemps();
      await this.setLoginAttemps(phone, ATTEMPTS);
      return true;
    } catch {
      return false;
    }
  };

  async cleanLoginAttemps(): Promise<void> {
    const entries = Object.entries((await this.attempts.read()) as LoginAttempts);
    await this.attempts.write(Object.fromEntries(entries.filter(([, entry]) => isFresh(entry))));
  }

  /** The older sign-in with the PIN. */
  async do(phone_number: string, pin: string): Promise<void> {
    const body = { ...this.push.EndpointArn, phone_number, pin, imei: await deviceId() };
    await openSession(this.storage, phone_number, await this.api.POST('login', body), 'token');
  }
}
