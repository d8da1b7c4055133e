import { TestBed } from '@angular/core/testing';
import { firstValueFrom, throwError } from 'rxjs';
import { BareFailure, refusedBy } from '../backend/client/failure';
import { DeepLinkService } from '../navigation/deep-link.service';
import { LoadingProvider } from '../overlays/loading.provider';
import { AlertModalController } from './alert-modal.controller';
import { AlertService } from './alert.service';
import { Changes } from './changes';

/** The words on screen, as Ionic shows them. */
function setUp() {
  let close = (): void => undefined;
  const show = async () => {
    const closed = new Promise<void>((resolve) => (close = resolve));
    const alert = Object.assign(document.createElement('ion-alert'), { onDidDismiss: () => closed });
    document.body.append(alert);
    void closed.then(() => alert.remove());
    return closed;
  };
  const release = vi.fn();
  TestBed.configureTestingModule({
    providers: [
      { provide: AlertModalController, useValue: { confirm: show } },
      { provide: AlertService, useValue: { tellFailure: async () => void show() } },
      { provide: DeepLinkService, useValue: { hold: () => release } },
      { provide: LoadingProvider, useValue: { during: (work: () => unknown) => work() } },
    ],
  });
  return { changes: TestBed.inject(Changes), close: () => close(), release };
}

it.each([
  ['why it was refused', refusedBy({ code: 'X', message: 'Hoy no' })],
  ['that nobody knows the result', new BareFailure(0)],
])('a failure is reported, and a link waits until the customer has read %s', async (_, failure) => {
  const { changes, close, release } = setUp();
  const made = changes.make(() => firstValueFrom(throwError(() => failure)), {
    advice: 'Mira aquí.',
    where: 'MyAccountPage.editGenre',
  });
  await vi.waitFor(() => expect(document.querySelector('ion-alert')).not.toBeNull());
  await new Promise((resolve) => setTimeout(resolve));
  expect(release).not.toHaveBeenCalled();
  expect(window.device!.errors.at(-1)!.context).toEqual({ where: 'MyAccountPage.editGenre' });
  close();
  expect(await made).toBeUndefined();
  await vi.waitFor(() => expect(release).toHaveBeenCalledOnce());
});
