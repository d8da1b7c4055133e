import { TestBed } from '@angular/core/testing';
import { SettingsProvider } from '@core/backend/account/settings.provider';
import { BiometricController } from '@core/device/biometric.controller';
import { Busy } from '@core/overlays/busy';
import { BiometricModalComponent } from './biometric.modal';

const granted = { token: 'secret', isActive: true };
const cancelled = { code: '16' };

it.each([
  ['keeps the secret', granted, undefined, [true], granted],
  ['is refused by the backend', undefined, undefined, [true], { isActive: false, error: expect.any(Error) }],
  ['is cancelled by the customer', granted, cancelled, [true, false], { isActive: false, error: cancelled }],
])('%s', async (_name, answer, failure, switched, result) => {
  const activeBiometrics = vi.fn<SettingsProvider['activeBiometrics']>(async () => answer);
  const saveSecretToken = vi.fn(async () => {
    if (failure) throw failure;
  });
  const dismiss = vi.fn();
  TestBed.configureTestingModule({
    providers: [
      { provide: SettingsProvider, useValue: { activeBiometrics } },
      { provide: BiometricController, useValue: { saveSecretToken, setBiometricFalg: vi.fn() } },
      { provide: Busy, useValue: { run: (work: () => Promise<unknown>) => work() } },
    ],
  });
  const view = TestBed.createComponent(BiometricModalComponent);
  Object.assign(document.createElement('ion-modal'), { dismiss }).append(view.nativeElement);
  await view.componentInstance.onActivateBiometrics();
  expect(activeBiometrics.mock.calls.flat()).toEqual(switched);
  expect(dismiss.mock.calls).toEqual([[result, 'closed']]);
});
