import { TestBed } from '@angular/core/testing';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { LocationPermissionModal } from './location-permission.modal';

const phone = window.device!;
beforeEach(() => Object.assign(phone, { platform: 'android', answer: 'denied' }));
afterEach(() => {
  Object.assign(phone, { platform: 'web', answer: 'granted' });
  phone.permissions.location = 'granted';
});

it.each([
  ['PERMITIR', true],
  ['ABANDONAR', false],
])('insists where Android asks once more, and takes "%s" as the answer', async (actionName, granted) => {
  const dismiss = vi.fn();
  const confirm = vi.fn(async () => {
    phone.answer = 'granted';
    return { actionName };
  });
  TestBed.configureTestingModule({
    providers: [{ provide: AlertModalController, useValue: { confirm } }],
  });
  phone.permissions.location = 'prompt';
  const view = TestBed.createComponent(LocationPermissionModal);
  Object.assign(document.createElement('ion-modal'), { dismiss }).append(view.nativeElement);
  await view.whenStable();

  (view.nativeElement as HTMLElement).querySelector<HTMLElement>('#PermissionBtnGPS')!.click();

  await vi.waitFor(() => expect(dismiss.mock.calls).toEqual([[{ granted }, 'closed']]));
  expect(confirm).toHaveBeenCalledOnce();
});
