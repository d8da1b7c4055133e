import { TestBed } from '@angular/core/testing';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { provideIonicAngular } from '@ionic/angular/provide';
import type { PinStrategy } from '../operation-strategy';
import { ConfirmationPinController } from '../step.controllers';
import { ConfirmationPinModal } from './confirmation-pin.modal';

it.each<[string, PinStrategy['validatePin'], 'goes on' | 'stays']>([
  ['that nobody checks', undefined, 'goes on'],
  ['found right', async () => ({ valid: true }), 'goes on'],
  ['found wrong', async () => ({ valid: false }), 'stays'],
  ['checked without a result', async () => ({}) as { valid: boolean }, 'stays'],
  ['that could not be checked', () => Promise.reject(new Error('x')), 'stays'],
])('with a PIN %s', async (_case, validatePin, outcome) => {
  const strategy = { validatePin, onContinue: vi.fn(), onBack: vi.fn(), onCancel: vi.fn() };
  const fromError = vi.fn();
  TestBed.configureTestingModule({
    providers: [
      provideIonicAngular(),
      { provide: AlertModalController, useValue: { fromError } },
      { provide: ConfirmationPinController, useValue: { getStrategy: () => strategy } },
    ],
  });
  const step = TestBed.createComponent(ConfirmationPinModal);
  await step.whenStable();
  const page = step.nativeElement as HTMLElement;
  for (const digit of '1234') page.querySelector<HTMLElement>(`#PinBtn${digit}`)!.click();
  await step.whenStable();
  expect(strategy.onContinue.mock.calls).toEqual(outcome === 'goes on' ? [['1234']] : []);
  expect(fromError).toHaveBeenCalledTimes(outcome === 'goes on' ? 0 : 1);
});
