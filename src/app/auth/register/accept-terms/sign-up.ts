import { inject, Injectable } from '@angular/core';
import { isRefusal, type RequestFailure } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import type { SignUpRecord } from '@core/backend/sign-up/sign-up.types';
import { AnalyticsProvider } from '@core/device/analytics.provider';
import { EngagementService } from '@core/device/engagement.service';
import { SocialEventsProvider } from '@core/device/social-events.provider';
import { Engagement } from '@core/native/engagement';
import { captureException } from '@core/native/error-tracking';
import { IdleProvider } from '@core/session/idle.provider';
import { StorageProvider } from '@core/session/storage.provider';
import { selectRawPhoneNumber, selectRegisterState } from '../store/register.selectors';
import { RegisterStore } from '../store/register.store';
import { engagementProfile, signUpRecord } from './sign-up-record';

/** The last step of a registration: everything that the customer has told becomes an account. */
@Injectable({ providedIn: 'root' })
export class SignUp {
  private readonly api = inject(FacadeApi);
  private readonly analytics = inject(AnalyticsProvider);
  private readonly engagement = inject(EngagementService);
  private readonly social = inject(SocialEventsProvider);
  private readonly storage = inject(StorageProvider);
  private readonly idle = inject(IdleProvider);
  private readonly register = inject(RegisterStore);
  private readonly state = this.register.select(selectRegisterState);
  private readonly phone = this.register.select(selectRawPhoneNumber);

  /** A sign-up that got no answer: its account may exist. */
  private unanswered?: SignUpRecord;

  /** Ends with an open session, or fails and may be tried again: nobody gets two accounts. */
  async openAccount(): Promise<void> {
    const record = signUpRecord(this.state(), this.phone());
    // Not later: who gets no answer may come back another day, and sign in.
    await this.storage.forgetOwner(record.phone_number);
    try {
      if (!(await this.signIn(record))) await this.create(record);
    } finally {
      // The home is still pages away, and the phone may change hands here.
      if (this.storage.token) this.idle.startTime();
    }
    this.unanswered = undefined;
    this.welcome(record);
  }

  report(Success: boolean): void {
    this.engagement.recordEventWithNameAndProps('Sign Up - User registered', { Success });
    void this.analytics.logEvent('Sign_Up_User_registered', { Success });
  }

  private async create(record: SignUpRecord): Promise<void> {
    const { signUpProvider } = this.api;
    const { idLog } = this.state();
    const { names, last_names, document_number } = record;
    const person = { names, last_names, document_number, log_signup_id: idLog };
    const { query_id } = await signUpProvider.saveListQuery(person);
    try {
      await signUpProvider.do(record, query_id, idLog);
    } catch (failure) {
      if (isRefusal(failure)) throw failure;
      this.unanswered = record;
      if (!(await this.signIn(record).catch(() => false))) throw failure;
    }
  }

  /** Into the account of the unanswered sign-up; false when there is none. */
  private async signIn({ phone_number: phone, pin }: SignUpRecord): Promise<boolean> {
    if (this.unanswered?.phone_number !== phone) return false;
    const { loginProvider, settingsProvider } = this.api;
    try {
      await loginProvider.verifyDirectLogin(phone);
    } catch (failure) {
      if ((failure as RequestFailure).status === 404) return false;
      throw failure;
    }
    await loginProvider.login({ phone, pinCode: this.unanswered.pin });
    // The customer may have gone back and chosen another.
    if (pin !== this.unanswered.pin) await settingsProvider.editPin(this.unanswered.pin, pin);
    return true;
  }

  /** The account stands: what fails from here on is only reported. */
  private welcome(record: SignUpRecord): void {
    const reported = (failure: unknown) => captureException('SignUp.welcome', failure);
    try {
      const code = this.state().referalCode;
      if (code) {
        void this.api.referralsServicio.createReward({ code }).catch(reported);
        this.engagement.recordEventWithNameAndProps('Sign Up - Insert code', { Code: code });
      }
      void Engagement.login({ profile: engagementProfile(record) }).catch(reported);
      this.report(true);
      void this.social.logEvent('Sign Up - User registered').catch(reported);
    } catch (failure) {
      reported(failure);
    }
  }
}
