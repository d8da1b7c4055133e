import { HttpErrorResponse } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { CapacitorException } from '@capacitor/core';
import { BareFailure, SessionEnded } from '../backend/client/failure';
import { captureException } from '../native/error-tracking';
import { ModalProvider } from '../overlays/modal.provider';
import { AlertModalController } from './alert-modal.controller';
import { AlertProvider } from './alert.provider';
import { AlertService } from './alert.service';
import { ErrorProvider } from './error.provider';
import { ReadableError } from './readable-error';

const refused = (message?: string) =>
  new HttpErrorResponse({ status: 409, error: { message }, url: '/api/money/send?apiKey=123456' });
const shownAlert = vi.fn();
const shownModal = vi.fn();

beforeEach(() => {
  vi.resetAllMocks();
  TestBed.configureTestingModule({
    providers: [
      { provide: AlertProvider, useValue: { alertOptions: shownAlert } },
      { provide: ModalProvider, useValue: { present: shownModal } },
    ],
  });
});

const general = ['Se ha presentado un inconveniente', 'No se ha completado la operación. Intenta más tarde.'];

it.each([
  [refused('Tope|Ya tienes 5 metas|x'), ['Tope', 'Ya tienes 5 metas']],
  [refused('Sin saldo'), ['Sin saldo', general[1]]],
  [refused(), general],
  [new BareFailure(500), general],
  [new ReadableError('PIN inválido|Intenta de nuevo'), ['PIN inválido', 'Intenta de nuevo']],
  [new Error('Not a secure address'), general],
  [undefined, general],
])('alerts with what the backend said, never with the address of the call: %#', async (error, texts) => {
  await TestBed.inject(ErrorProvider).setErrorAlert(error);
  const { header, message } = shownAlert.mock.calls[0][0];
  expect([header, message]).toEqual(texts);
});

const later = ['Hubo un error', 'Algo salió mal. Por favor, intenta más tarde.'];

it.each([
  [refused('Tope|Ya tienes 5 metas'), ['Tope', 'Ya tienes 5 metas']],
  [refused('Sin saldo|'), ['Hubo un error', 'Sin saldo']],
  [refused(), later],
  [new CapacitorException('Must provide a URL'), later],
  [new ReadableError('Permiso|Activa el GPS'), ['Permiso', 'Activa el GPS']],
  [new TypeError('Cannot read properties of null'), later],
  ['texto', ['Hubo un error', 'Por favor vuelve a intentarlo mas tarde.']],
])('opens a card for any error: %#', async (error, texts) => {
  await TestBed.inject(AlertModalController).fromError(error);
  const { title, message, type } = shownModal.mock.calls[0][0].componentProps;
  expect([title, message, type]).toEqual([...texts, 'error']);
});

it('reports what a card tells by the page in front, unless it has a better name or is no failure', async () => {
  const before = window.device!.errors.length;
  const named = refused('Tope');
  captureException('LimitsPage.save', named);
  for (const error of [named, refused('Sin saldo'), new ReadableError('Permiso|Activa el GPS')])
    await TestBed.inject(AlertModalController).fromError(error);
  const reports = window.device!.errors.slice(before);
  const places = ['LimitsPage.save', location.pathname];
  expect(reports.map(({ context }) => context)).toEqual(places.map((where) => ({ where })));
});

it('says nothing about a call that ended the session', async () => {
  const errors = TestBed.inject(ErrorProvider);
  const ended = new SessionEnded();
  await errors.setErrorAlert(ended);
  await errors.present(ended);
  const card = await TestBed.inject(AlertModalController).fromError(ended);
  expect(await card.onDidClose()).toEqual({});
  expect([shownAlert, shownModal].flatMap((spy) => spy.mock.calls)).toEqual([]);
});

it('shows the general error for a key that the table lacks', async () => {
  await TestBed.inject(AlertService).presentAlert('error:cofres:transaccion');
  expect(shownAlert.mock.calls[0][0].message).toBe(general[1]);
});
