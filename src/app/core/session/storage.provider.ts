import { Injectable } from '@angular/core';
import { Preferences } from '@capacitor/preferences';

export const StorageKeys = {
  Token: 'TAVLO_AUTH_TOKEN',
  Phone: 'PHONE_NUMBER',
  Balance: 'SHOW_BALANCE',
  LoginAttemps: 'LOGIN_ATTEMPS',
  mapCacheKey: 'MAP_POINT_CACHE',
  ListCountries: 'listCountries',
  IdentityCheck: 'IDENTITY_CHECK',
} as const;

/** What pages hand to one another about a customer: loans, communities, the steps of an older registration. */
const OF_SESSION = [
  'agreementAndTerms',
  'arrearData',
  'calculatedTerms',
  'cifinData',
  'community',
  'communityInactive',
  'credit',
  'firstFormFired',
  'isDerirav',
  'loansData',
  'loanTerms',
  'request',
  'secondStep',
  'send',
  'showUpdatedMessagePhone',
  'thirdStep',
  'tooltip-survey',
];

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

  getToken = async (): Promise<string | null> => this.token;

  async removeToken(): Promise<void> {
    sessionStorage.removeItem(StorageKeys.Token);
    // Nobody waits for it: what is written later stays.
    for (const key of OF_SESSION) void Preferences.remove({ key }).catch(() => undefined);
  }
}
