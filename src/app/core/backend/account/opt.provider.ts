import { inject, Injectable } from '@angular/core';
import { ApiProvider, TOKEN } from '../client/api.provider';

interface MailCode {
  otp_id: string;
  /** The code as typed. */
  otp: string;
}

/** The code by e-mail that confirms a new bank account. */
@Injectable({ providedIn: 'root' })
export class OptProvider {
  private readonly api = inject(ApiProvider);

  sendOTPACH = () => this.api.ask<Pick<MailCode, 'otp_id'>>('user_otp/send_email', TOKEN);
  verifyOTH = ({ otp_id, otp }: MailCode) =>
    this.api.POST<unknown>('user_otp/verify', { otp_id, otp }, TOKEN);
}
