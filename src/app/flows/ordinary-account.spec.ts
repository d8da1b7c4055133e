import { TestBed } from '@angular/core/testing';
import { ApiProvider } from '@core/backend/client/api.provider';
import { BareFailure, SessionEnded } from '@core/backend/client/failure';
import { WebviewController } from '@core/browser/webview.controller';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { AlertService } from '@core/messages/alert.service';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { NavController } from '@ionic/angular/nav-controller';
import { OrdinaryAccount } from './ordinary-account';

/** What the customer sees after the backend has told where the registration stands. */
async function seen(status: unknown, handshake: unknown = { redirect_url: 'https://socio.example' }) {
  const shown: string[] = [];
  const show = (name: string) => async (what: unknown) => void shown.push(`${name} ${String(what)}`);
  const answer = async (value: unknown) => {
    if (value instanceof BareFailure || value instanceof SessionEnded) throw value;
    return value;
  };
  const page = { on: (event: string, listener: () => void) => event === 'exit' && listener() };
  const open = async (url: string) => (await show('open')(url), page);
  const loading = {
    during: async (work: () => Promise<unknown>) => {
      shown.push('busy');
      return work().finally(() => shown.push('done'));
    },
  };
  TestBed.configureTestingModule({
    providers: [
      { provide: ApiProvider, useValue: { ask: () => answer(status), POST: () => answer(handshake) } },
      { provide: LoadingProvider, useValue: loading },
      { provide: NavController, useValue: { navigateForward: show('page'), navigateRoot: show('root') } },
      {
        provide: AlertService,
        useValue: {
          presentErrorAlertTryAgain: show('alert'),
          tellFailure: () => show('alert')('Se ha presentado un inconveniente'),
        },
      },
      { provide: WebviewController, useValue: { open } },
      { provide: AlertModalController, useValue: {} },
    ],
  });
  await TestBed.inject(OrdinaryAccount).userPendingOrdinaryVertification();
  expect([shown.shift(), shown.pop()]).toEqual(['busy', 'done']);
  return shown;
}

const home = '/dashboard-menu/home';

it.each([
  [{ pending: true, ordinarysignupstatus_id: 3 }, [`page ${home}/pending-ordinary`]],
  [{ pending: false, ordinarysignupstatus_id: 2 }, [`page ${home}/pending-ordinary`]],
  [{ pending: false, ordinarysignupstatus_id: 0 }, [`page ${home}/change-account`]],
  [{ pending: false, ordinarysignupstatus_id: 3 }, ['open https://socio.example', `root ${home}`]],
  [{ pending: false, ordinarysignupstatus_id: 1 }, ['alert Hubo un error']],
  [new BareFailure(500), ['alert Hubo un error']],
  [new SessionEnded(), []],
])('goes on with the registration where it stands: %j', async (status, expected) => {
  expect(await seen(status)).toEqual(expected);
});

it.each([
  [new BareFailure(500), ['alert Se ha presentado un inconveniente']],
  [{}, ['alert Se ha presentado un inconveniente']],
  [new SessionEnded(), []],
])('says once that the partner cannot be reached: %j', async (handshake, expected) => {
  expect(await seen({ pending: false, ordinarysignupstatus_id: 3 }, handshake)).toEqual(expected);
});
