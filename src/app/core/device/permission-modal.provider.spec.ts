import { TestBed } from '@angular/core/testing';
import { ModalProvider } from '../overlays/modal.provider';
import { PermissionModalProvider } from './permission-modal.provider';

it('asks for a refused position once for each start', async () => {
  const { permissions } = Object.assign(window.device!, { platform: 'android' });
  permissions.location = 'denied';
  const ends = [undefined, { authorized: false }];
  const present = vi.fn(async () => ({ onWillDismiss: async () => ({ data: ends.shift() }) }));
  TestBed.configureTestingModule({ providers: [{ provide: ModalProvider, useValue: { present } }] });
  const provider = TestBed.inject(PermissionModalProvider);
  // A link has closed the first one.
  for (const at of [1, 2, 2]) {
    expect(await provider.requestLocationPermission()).toBe(false);
    expect(present).toHaveBeenCalledTimes(at);
  }
  permissions.location = 'granted';
  expect(await provider.requestLocationPermission()).toBe(true);
  window.device!.platform = 'web';
});
