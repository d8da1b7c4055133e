import { Injectable } from '@angular/core';
import { Preferences } from '@capacitor/preferences';

/** What pages hand to one another about a customer: it goes when the session ends. */
const OF_SESSION = {
  /** The pocket or community from which money is sent, or for which it is requested. */
  SendFrom: 'send',
  RequestFor: 'request',
  Community: 'community',
  /** Whether that is one of the family fund. */
  IsFund: 'isDerirav',
  CommunityToJoin: 'communityInactive',
  Loans: 'loansData',
  Loan: 'credit',
  LoanOffers: 'calculatedTerms',
  LoanTerms: 'loanTerms',
  LoanSimulation: 'arrearData',
  LoanAgreement: 'agreementAndTerms',
  LoanPurpose: 'firstFormFired',
  /** The profile is to tell that the phone number has changed. */
  NumberUpdated: 'showUpdatedMessagePhone',
  /** The steps of the older registration. */
  ScannedPerson: 'secondStep',
  CreditBureau: 'cifinData',
  SecurityStep: 'thirdStep',
} as const;

/** What is kept on the phone, by its name there. */
export const StorageKeys = {
  Token: 'TAVLO_AUTH_TOKEN',
  Phone: 'PHONE_NUMBER',
  Balance: 'SHOW_BALANCE',
  LoginAttemps: 'LOGIN_ATTEMPS',
  mapCacheKey: 'MAP_POINT_CACHE',
  ListCountries: 'listCountries',
  IdentityCheck: 'IDENTITY_CHECK',
  SignsInByBiometrics: 'biometric_flag',
  /** The number of the customer to whom the secret behind that belongs. */
  SignInOwner: 'sign_in_secret_owner',
  /** The number of the customer whom partners' pages may know by their cookies. */
  KnownOutside: 'known_outside',
  IpAddress: 'IP',
  PushToken: 'deviceToken',
  OpenOrders: 'openOrders',
  MailedCodes: 'mailedCodes',
  SettledMovements: 'money',
  UnsettledInbox: 'settledInbox',
  Catalogues: 'signup',
  GoalCategories: 'goals',
  DiagnosisSeen: 'diagnosticSeen',
  DiagnosisHelp: 'tooltip-survey',
  /** These two once for each customer: `NAME:PHONE`. */
  BreBIntroduced: 'bre-b-first-time',
  BreBConsented: 'bre-b-consented',
  StoreSeen: 'BAZAR_SEEN',
  StoreIntroduced: 'bazarModalOpen',
  ...OF_SESSION,
} as const;

/** Device preferences, and the session token, which lives only as long as the process. */
@Injectable({ providedIn: 'root' })
export class StorageProvider {
  get token(): string | null {
    return sessionStorage.getItem(StorageKeys.Token);
  }

  /** Records are stored as JSON text; without a value the key is removed. */
  async set(key: string, value: unknown): Promise<void> {
    if (key === StorageKeys.Token) await this.setToken(value as string | null | undefined);
    else if (value === undefined) await this.remove(key);
    else {
      const text = typeof value === 'object' ? JSON.stringify(value) : String(value);
      await Preferences.set({ key, value: text });
    }
  }

  /** The stored text; fails for a preference that was never written. */
  async get(key: typeof StorageKeys.Token): Promise<string | null>;
  async get(key: string): Promise<string>;
  async get(key: string): Promise<string | null> {
    if (key === StorageKeys.Token) return this.token;
    const { value } = await Preferences.get({ key });
    if (value === null) throw new Error(`No se encuentra la llave ${key} en el storage`);
    return value;
  }

  async remove(key: string): Promise<void> {
    if (key === StorageKeys.Token) await this.removeToken();
    else await Preferences.remove({ key });
  }

  /** Ends the session; other preferences stay, so that the next start offers PIN entry to the last customer. */
  clear = (): Promise<void> => this.removeToken();

  async setToken(token?: string | null): Promise<string> {
    // A session that ended with the application has left its records.
    await this.removeToken();
    if (token) sessionStorage.setItem(StorageKeys.Token, token);
    return token ?? '';
  }

  /** Somebody new gets this number: what is kept by it here was told by the owner before. */
  async forgetOwner(phone: string): Promise<void> {
    const { BreBIntroduced, BreBConsented, KnownOutside, SignInOwner } = StorageKeys;
    for (const name of [BreBIntroduced, BreBConsented]) await this.remove(`${name}:${phone}`);
    for (const name of [KnownOutside, SignInOwner]) {
      // What has no owner is anybody's.
      const owner = await this.get(name).catch(() => phone);
      if (owner === phone) await this.set(name, 'nobody');
    }
  }

  getToken = async (): Promise<string | null> => this.token;

  async removeToken(): Promise<void> {
    // All that it holds belongs to the session.
    sessionStorage.clear();
    // Nobody waits for it: what is written later stays.
    for (const key of Object.values(OF_SESSION)) void Preferences.remove({ key }).catch(() => undefined);
  }
}
