import { inject, Injectable } from '@angular/core';
import { PushProvider } from '../../device/push.provider';
import { deviceId, deviceTypeId } from '../../native/device';
import { captureException } from '../../native/error-tracking';
import { StorageProvider } from '../../session/storage.provider';
import { shortener } from '../account/deep-links.provider';
import { ApiProvider, TOKEN } from '../client/api.provider';
import { BareFailure, isUnjudged, NothingSaid } from '../client/failure';
import { needed, pick, statusFlag, unlessRefused, withText } from '../client/readers';
import { openSession } from './open-session';
import type {
  BarcodeAnswer,
  CifinQuery,
  CountryRecord,
  DocumentCheck,
  DocumentCheckAnswer,
  DocumentValidation,
  ListQuery,
  SignUpLog,
  SignUpRecord,
  ValidatedNames,
} from './sign-up.types';

/** What a registration cannot go on without. */
const answered = <Answer>(answer: Answer): Answer => needed(unlessRefused(answer));
/** What holds nobody up when it says nothing. */
const whatIsSaid = <Answer>(answer: Answer): Partial<Answer> => unlessRefused(answer) ?? {};

/** The registration of a customer, up to the first session, and a few services of the account. */
@Injectable({ providedIn: 'root' })
export class SignUpProvider {
  private readonly api = inject(ApiProvider);
  private readonly storage = inject(StorageProvider);
  private readonly push = inject(PushProvider);

  getSignUpIdLog = (log: SignUpLog) => this.api.POST<{ log_signup_id: string }>('signup/signuplog', log);

  /** The id of the code that was sent, or false. Fails with 406 after three codes. */
  async sendSmsVerificationNumber(
    phone_number: string,
    log_signup_id: string | null = null,
  ): Promise<string | false> {
    const body = { phone_number, log_signup_id, device_type_id: deviceTypeId() };
    const path = 'signup/sendSmsVerificationNumber';
    const answer = unlessRefused(await this.api.POST<{ verification_id?: unknown } | null>(path, body));
    return typeof answer?.verification_id === 'string' && answer.verification_id;
  }

  /** `status` is the text "true" when the code is right. */
  async verifyNumber(
    phone_number: string,
    verification_number: string,
    verification_id: string,
    log_signup_id: string | null = null,
  ): Promise<{ status: unknown; phone_number: string }> {
    const body = { verification_number, verification_id, phone_number, log_signup_id };
    return { status: needed(await this.api.POST('signup/verifyNumber', body)), phone_number };
  }

  checkBurstLocks = async () =>
    whatIsSaid(await this.api.POST<{ ban: boolean }>('check/checkBurstLocks', { imei: await deviceId() }));
  /** `result` is "OK" when the address may be used. */
  checkEmail = async (check: { email: string; log_id: string | null; ip_address: string }) =>
    withText(
      await this.api.POST<{ result: string }>('check/email', { imei: await deviceId(), ...check }),
      'result',
    );
  checkRiskLevel = async (check: {
    log_id: string | null;
    phonenumber: string;
    email: string;
    ip_address: string;
  }) =>
    whatIsSaid(await this.api.POST<{ level: string }>('check/rLevel', { imei: await deviceId(), ...check }));
  checkDocument = async (check: DocumentCheck) =>
    answered(await this.api.POST<DocumentCheckAnswer>('check/document', check));

  /** Fails with 403 when the guardian of a minor has withdrawn the consent. */
  async verifyDocument(
    document_id: string,
    document_number: string,
    log_signup_id: string | null = null,
  ): Promise<boolean> {
    const body = { document_id, document_number, log_signup_id };
    const answer = await this.api.POST('signup/verifyDocument', body);
    if (typeof answer !== 'boolean') throw answer ?? new NothingSaid();
    return answer;
  }

  validateDocumentCifinAndKonivin = (validation: DocumentValidation) =>
    this.api.POST<ValidatedNames>('signup/documentvalidator', validation);

  /** Reads a photo, given as a data address. */
  validateBarcodeDocument = (image: string): Promise<BarcodeAnswer | undefined> =>
    this.api.SimplePost<BarcodeAnswer>('signup/barcode', image).catch((failure: unknown) => {
      captureException('SignUpProvider.validateBarcodeDocument', failure);
      return undefined;
    });

  saveListQuery = async (query: ListQuery) =>
    unlessRefused(
      await this.api.POST<{ query_id: string }>(
        'signup/savelistquery',
        pick(query, 'names', 'last_names', 'document_number', 'log_signup_id'),
      ),
    );
  verifyEmail = async (email: string, log_signup_id: string | null = null) =>
    statusFlag(await this.api.POST('signup/verifyEmail', { email, log_signup_id }));

  /** Creates the customer and opens the first session. */
  async do(data: SignUpRecord, query_id: string, log_signup_id: string | null = null) {
    const record = {
      ...data,
      log_signup_id,
      query_id,
      ...this.push.EndpointArn,
      imei: await deviceId(),
      referrer_phonenumber: localStorage.getItem('phoneNumberRefAux'),
    };
    const answer = unlessRefused(await this.api.POST('signup/v4', record));
    await openSession(this.storage, data.phone_number, answer, 'token');
    return answer;
  }

  listCountries = () => this.api.ask<CountryRecord[] | null>('signup/listCountries');
  /** The address of the customer's contract. */
  getAgreements = () => this.api.ask<{ url: string }>('signup/getAgreements');
  /** The e-mail address of an account, masked. */
  getEmailByPhone = async (phonenumber: string): Promise<string | undefined> => {
    const answer = await this.api.POST('signup/emailMask', { phonenumber });
    return typeof answer === 'string' ? answer : undefined;
  };

  /** Whether this device may sign in with biometrics; nothing when that could not be learnt. */
  consultBiometrics = async (phonenumber: string): Promise<boolean | undefined> => {
    const body = { phonenumber, imei: await deviceId() };
    const answer = await this.api
      .POST('signup/consultBiometrics', body)
      .catch((failure: unknown) => (isUnjudged(failure) ? undefined : false));
    return answer == null ? undefined : answer === true || answer === 'true';
  };
  /** The secret that the device keeps for biometric sign-in. */
  registerBiometrics = async () => {
    const body = { imei: await deviceId() };
    return (await this.api.POST<{ token: string }>('signup/registerBiometrics', body, TOKEN)).token;
  };

  getLastConnection = () => this.api.ask<{ user_last_connection: string }>('signup/getlastconnection', TOKEN);
  sendConfirmationEmail = () => this.api.ask('signup/sendConfirmationEmail', TOKEN);
  sendCurrentLocation = async (position: { latitude: number; longitude: number }) =>
    statusFlag(await this.api.POST('signup/savelocation', position, TOKEN));

  verifyCifin = (query: CifinQuery) => this.withoutStatus('signup/cifin', query);
  verifyKonivin = (query: Pick<CifinQuery, 'document_number' | 'log_signup_id'>) =>
    this.withoutStatus('signup/konivin', query);
  getUserLock = () => this.api.ask<unknown>('signup/getuserlocks', TOKEN);
  async createDeepLink(link: object): Promise<object> {
    const answer = await this.api.NormalPOST<unknown>(shortener, link);
    if (!answer || typeof answer !== 'object') throw new BareFailure(401);
    return answer;
  }

  private async withoutStatus(path: string, query: object): Promise<unknown> {
    const answer = await this.api.POST<{ status?: unknown } | null>(path, query);
    if (answer?.status) throw answer;
    return answer;
  }
}
