import { TestBed } from '@angular/core/testing';
import type { NativeBiometricPlugin } from '@capgo/capacitor-native-biometric';
import { BiometricController } from './biometric.controller';

const phone = window.device!;
// Other tests in the same process use the same phone.
beforeEach(() =>
  Object.assign(phone, { platform: 'web', biometrics: 'finger', prompt: 'accept', errors: [] }),
);

it('gives the sign-in secret away only to the right finger', async () => {
  const controller = TestBed.inject(BiometricController);
  await controller.saveSecretToken('secret');
  expect(await controller.getSecretToken()).toBe('secret');

  phone.prompt = 'cancel';
  await expect(controller.getSecretToken()).rejects.toMatchObject({ code: controller.BIOMETRIC_DISMISSED });
  phone.prompt = 'no match';
  await expect(controller.authenticate()).rejects.toSatisfy(controller.isUnrecognised);
  expect(phone.errors.map(({ context }) => context)).toEqual([{ where: 'Biometric.authenticate' }]);
});

it('asks for the finger again where Android closes the question after one wrong touch', async () => {
  const controller = TestBed.inject(BiometricController);
  await controller.saveSecretToken('secret');
  const touch = Object.assign(new Error('Too many failed attempts'), { code: '4' });
  vi.spyOn(phone.plugins['biometrics'] as NativeBiometricPlugin, 'getSecureData').mockRejectedValueOnce(
    touch,
  );
  expect(await controller.getSecretToken()).toBe('secret');
});

it('keeps a new secret where Android has lost the old one with the screen lock', async () => {
  const controller = TestBed.inject(BiometricController);
  await controller.saveSecretToken('old');
  Object.assign(phone, { platform: 'android', prompt: 'other lock' });
  await controller.saveSecretToken('new');
  phone.prompt = 'accept';
  expect(await controller.getSecretToken()).toBe('new');
});

it('keeps the secret for the customer who has activated it, not for the next one on this phone', async () => {
  const controller = TestBed.inject(BiometricController);
  const signInAs = (phone: string) => localStorage.setItem('CapacitorStorage.PHONE_NUMBER', phone);
  signInAs('573001234567');
  await controller.saveSecretToken('secret');
  await controller.setBiometricFalg(true);
  expect(await controller.getBiometricFlag()).toBe(true);
  signInAs('573123456789');
  expect(await controller.getBiometricFlag()).toBe(false);
  expect(await controller.getBiometricFlag('573001234567')).toBe(true);
});

it('fails on a device that recognises nobody, or too weakly to keep a secret', async () => {
  phone.biometrics = 'none';
  const controller = TestBed.inject(BiometricController);
  await expect(controller.isAvailable()).rejects.toThrow();
  const plugin = phone.plugins['biometrics'] as NativeBiometricPlugin;
  const weak = { ...(await plugin.isAvailable()), isAvailable: true };
  vi.spyOn(plugin, 'isAvailable').mockResolvedValueOnce(weak);
  await expect(controller.isAvailable()).rejects.toThrow();
  phone.biometrics = 'face';
  expect(await controller.isAvailable()).toBe('face');
});

it.each([
  [undefined, false],
  ['{broken', false],
  ['null', false],
  ['{"isActive":"true"}', false],
  ['{"isActive":true}', true],
])('reads the switch %s as %s', async (stored, isActive) => {
  localStorage.clear();
  if (stored) localStorage.setItem('CapacitorStorage.biometric_flag', stored);
  expect(await TestBed.inject(BiometricController).getBiometricFlag()).toBe(isActive);
});
