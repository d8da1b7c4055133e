import { inject, Injectable } from '@angular/core';
import { AccessControl, BiometricAuthError, Biometrics, BiometryType } from '../native/biometrics';
import { Device } from '../native/device';
import { captureException } from '../native/error-tracking';
import { platformName } from '../native/platform';
import { StorageKeys, StorageProvider } from '../session/storage.provider';

const SECRET = 'sign_in_secret';
const PROMPT = {
  title: 'Inicia sesión en Tavlo',
  description: 'Inicia sesión en Tavlo',
  reason: 'Inicia sesión en Tavlo',
  negativeButtonText: 'Cancelar',
};

/** The customer has closed the question, nobody was recognised, or the phone has closed it. */
const UNRECOGNISED = [
  BiometricAuthError.USER_CANCEL,
  BiometricAuthError.AUTHENTICATION_FAILED,
  // Too many wrong touches.
  BiometricAuthError.USER_TEMPORARY_LOCKOUT,
  BiometricAuthError.USER_LOCKOUT,
  // A call, a dark screen, or half a minute without a touch.
  BiometricAuthError.SYSTEM_CANCEL,
];

/** The plugin writes its codes as text. */
const isOneOf = (codes: BiometricAuthError[], failure: unknown): boolean =>
  codes.map(String).includes(String((failure as { code?: unknown } | undefined)?.code));

/**
 * Whether nothing opens the secret any more: the phone knows other fingers, or its screen lock was taken off. At first
 * Android has no code for that, only these words.
 */
const isLost = (failure: unknown): boolean =>
  isOneOf([BiometricAuthError.NO_PROTECTED_CREDENTIALS_FOUND], failure) ||
  /enrollment changed|crypto object/i.test((failure as Error).message);

const ask = () => Biometrics.verifyIdentity({ ...PROMPT, useFallback: false, maxAttempts: 5 });

/** Android's plugin closes this question after one wrong touch, with these words: then it comes again. */
const readSecret = (): Promise<{ value: string }> =>
  Biometrics.getSecureData({ key: SECRET, ...PROMPT }).catch((failure: unknown) => {
    if ((failure as Error).message === 'Too many failed attempts') return readSecret();
    throw failure;
  });

/** The biometric prompt, the sign-in secret behind it and whether the customer signs in that way. */
@Injectable({ providedIn: 'root' })
export class BiometricController {
  private readonly storage = inject(StorageProvider);

  readonly BIOMETRIC_FLAG_KEY = StorageKeys.SignsInByBiometrics;
  /** `code` of a failure: the customer closed the prompt. */
  readonly BIOMETRIC_DISMISSED = String(BiometricAuthError.USER_CANCEL);
  /** `code` of a failure: the finger or face is not the right one. */
  readonly BIOMETRIC_AUTHENTICATION_FAILED = String(BiometricAuthError.AUTHENTICATION_FAILED);

  /** Whether a failure means no more than that: closed, or not recognised. */
  isUnrecognised = (failure: unknown): boolean => isOneOf(UNRECOGNISED, failure);

  /** What the device recognises the customer by; fails when it cannot, or not surely enough to keep a secret. */
  isAvailable = (): Promise<'face' | 'finger'> =>
    this.reported('Biometric.isAvailable', async () => {
      const { strongBiometryIsAvailable, biometryType, errorCode } = await Biometrics.isAvailable();
      if (!strongBiometryIsAvailable) throw Object.assign(new Error('No biometrics'), { code: errorCode });
      const isFace = [BiometryType.FACE_ID, BiometryType.FACE_AUTHENTICATION].includes(biometryType);
      return isFace ? 'face' : 'finger';
    });

  authenticate = (): Promise<void> => this.reported('Biometric.authenticate', ask);

  /** It is lost as soon as the device knows other fingers or faces. Only reading it asks for one by itself. */
  saveSecretToken = (value: string): Promise<void> =>
    this.reported('Biometric.saveSecretToken', async () => {
      await ask();
      // Older Androids make no new key beside what is left of one that went with the screen lock.
      await Biometrics.deleteData({ key: SECRET }).catch(() => undefined);
      await Biometrics.setData({ key: SECRET, value, accessControl: AccessControl.BIOMETRY_CURRENT_SET });
      await this.storage.set(StorageKeys.SignInOwner, await this.knownPhone());
    });

  /** Of two customers on one phone only the one who has activated it last signs in that way. */
  async belongsTo(phone: string): Promise<boolean> {
    const owner = await this.storage.get(StorageKeys.SignInOwner).catch(() => '');
    return !owner || owner === phone;
  }

  async getSecretToken(): Promise<string> {
    // The simulator of iOS gives protected data away without asking.
    if (platformName() === 'ios' && (await Device.getInfo()).isVirtual) await this.authenticate();
    try {
      const { value } = await readSecret();
      if (!value) throw new Error('Invalid token');
      return value;
    } catch (failure) {
      // Then the customer has to switch it on anew.
      if (isLost(failure)) await this.setBiometricFalg(false);
      throw failure;
    }
  }

  setBiometricFalg = (isActive: boolean): Promise<void> =>
    this.storage.set(this.BIOMETRIC_FLAG_KEY, { isActive });

  /** Whether a customer signs in that way: the one who is known here, unless another number is given. */
  async getBiometricFlag(phone?: string): Promise<boolean> {
    try {
      const flag = await this.storage.get(this.BIOMETRIC_FLAG_KEY);
      const { isActive } = JSON.parse(flag) as { isActive?: unknown };
      return isActive === true && (await this.belongsTo(phone ?? (await this.knownPhone())));
    } catch {
      return false;
    }
  }

  /** Whoever is known here no longer signs in that way; what another customer keeps here stays. */
  async forget(): Promise<void> {
    if (!(await this.belongsTo(await this.knownPhone()))) return;
    await this.setBiometricFalg(false);
    await Biometrics.deleteData({ key: SECRET }).catch(() => undefined);
  }

  private knownPhone = () => this.storage.get(StorageKeys.Phone).catch(() => '');

  private async reported<Result>(where: string, work: () => Promise<Result>): Promise<Result> {
    try {
      return await work();
    } catch (failure) {
      captureException(where, failure);
      throw failure;
    }
  }
}
