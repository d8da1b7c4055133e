import { inject, Injectable } from '@angular/core';
import { deviceId } from '../../native/device';
import { captureException } from '../../native/error-tracking';
import { ApiProvider, TOKEN } from '../client/api.provider';
import { NothingDone, SessionEnded } from '../client/failure';
import { asList, needed, statusFlag, unlessRefused, withText } from '../client/readers';
import type { UserInfo } from './account.types';

interface SentCode {
  verification_id: string;
}

interface ForgottenPinChange {
  new_pin: string;
  verification_number: string;
  verification_number_id: string;
  phone_number: string;
}

/** The customer's profile, PIN, phone number and ways to sign in. */
@Injectable({ providedIn: 'root' })
export class SettingsProvider {
  private readonly api = inject(ApiProvider);

  getUser = async () =>
    withText(await this.api.ask<UserInfo | null>('settings/getUser', TOKEN), 'document_number');
  editEmail = (email: string) => this.api.POST('settings/editEmail', { email }, TOKEN);
  editGender = (gender: string | number) => this.api.POST('settings/editGender', { gender }, TOKEN);

  /** Sends a code to the new number, and gives its id. */
  async changePhoneNumber(phone: { country_code: string; phone_number: string }): Promise<string> {
    const body = { new_phone_number: `${phone.country_code}${phone.phone_number}` };
    const answer = await this.api.POST<SentCode | null>('settings/changePhoneNumber', body, TOKEN);
    return withText(answer, 'verification_id').verification_id;
  }
  /** Any other answer than "true" refuses the code. */
  editPhoneNumber = async (
    verification_id: string,
    verification_number: string,
    country_id: string | number,
  ) => {
    const body = { verification_id, verification_number, country_id, imei: await deviceId() };
    const answer = needed(await this.api.POST('settings/editPhoneNumber', body, TOKEN));
    if (answer !== 'true') throw new NothingDone();
  };

  editPin = (pin: string, new_pin: string) =>
    this.api.POST<unknown>('settings/editPin', { pin, new_pin }, TOKEN);
  lockAccount = (pin: string) => this.api.POST<unknown>('settings/lockAccount', { pin }, TOKEN);
  cancelAccount = (pin: string) => this.api.POST<unknown>('settings/cancelAccount', { pin }, TOKEN);

  /** Sends a code to the customer's e-mail address, and gives its id. Fails with 406 when asked too often. */
  async sendVerificationNumberForgottenPin(phone_number: string): Promise<string> {
    const path = 'settings/sendVerificationNumberForgottenPin';
    const answer = await this.api.POST<SentCode | null>(path, { phone_number });
    return withText(answer, 'verification_id').verification_id;
  }
  forgottenPinChange = async (change: ForgottenPinChange) =>
    unlessRefused(await this.api.POST('settings/forgottenPinChange', change));

  /** The address of the sound by which a device at a till knows the customer. */
  ultrasound = async () => String(await this.api.ask('settings/generateultrasound', TOKEN));
  generateUltrasoundOutSideRequest = async (phone_number: string) =>
    String(await this.api.POST('settings/generateultrasoundoutside', { phone_number }));

  /** Nothing when the change failed. */
  activeBiometrics = async (
    is_active: boolean,
  ): Promise<{ token: string; isActive: boolean } | undefined> => {
    try {
      const body = { is_active, imei: await deviceId() };
      const answer = unlessRefused(
        await this.api.POST<{ token: string; is_active: boolean }>('settings/biometrics', body, TOKEN),
      );
      return { token: answer.token, isActive: answer.is_active };
    } catch (failure) {
      if (failure instanceof SessionEnded) throw failure;
      captureException('SettingsProvider.activeBiometrics', failure, { activate: is_active });
      return undefined;
    }
  };

  editResidense = (residence: object) => this.change('settings/editResidense', residence);
  setAccessories = (accessories: object) => this.change('settings/nfc/setAccessories', accessories);
  validateAccessories = (nfc_code: string) =>
    this.api.POST<unknown>('settings/nfc/validateAccessories', { nfc_code }, TOKEN);
  deleteAccessories = (nfc_code: string) => this.change('settings/nfc/deleteAccessories', { nfc_code });
  getNFCByUserId = async () => asList(await this.api.GET('settings/nfc/getNFCByUserId', TOKEN));
  getNotificationStatus = async () =>
    asList(await this.api.GET('settings/notifications/getNotificationStatus', TOKEN));
  setNotificationStatus = (notification_type: unknown, notification_status: unknown) =>
    this.change('settings/notifications/setNotificationStatus', { notification_type, notification_status });

  private change = async (path: string, body: object): Promise<boolean> =>
    statusFlag(await this.api.POST(path, body, TOKEN));
}
