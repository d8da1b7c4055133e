import { TestBed } from '@angular/core/testing';
import { MoneyProvider } from '../backend/money/money.provider';
import { StorageProvider } from '../session/storage.provider';
import { AlertProvider } from './alert.provider';
import { PopProvider } from './pop.provider';

const present = vi.fn();
const details = vi.fn();
const getToken = vi.fn();
let pop: PopProvider;

beforeEach(() => {
  vi.resetAllMocks();
  TestBed.configureTestingModule({
    providers: [
      { provide: MoneyProvider, useValue: { details } },
      { provide: StorageProvider, useValue: { getToken } },
      { provide: AlertProvider, useValue: { alertOptions: present } },
    ],
  });
  pop = TestBed.inject(PopProvider);
});

it('fills the entry, shows typed markup as text, and lets given options win', () => {
  const { header, message } = pop.alert(
    'error:phone_number',
    { header: undefined, cssClass: 'x' },
    { number: '<i>300</i>' },
  );
  expect(header).toBe('Error');
  expect(message).toBe(
    'Este número <strong>&#60;i&#62;300&#60;/i&#62;</strong> ya esta asociado con otro usuario.',
  );
  expect(pop.alert('error:create-vault', { header: 'Tope', message: undefined })).toMatchObject({
    header: 'Tope',
    message: 'No se ha completado la operación. Intenta más tarde.',
  });
});

it('tells an unknown error by its key, and an unknown notice by the options alone', () => {
  expect(pop.alert('error:nuevo', { message: 'sin saldo' })).toEqual({
    header: 'Hubo un error',
    message: 'error:nuevo:sin saldo',
    buttons: [{ text: 'Ok' }],
  });
  expect(pop.alert('nuevo', { message: 'sin saldo' })).toEqual({ message: 'sin saldo' });
});

it('lists the details of a movement up to what it does not know', async () => {
  const movement = {
    transaction_type_description: 'Retiro',
    transaction_type_id: 1,
    status: 200,
    date: '2026-10-01T03:30:00Z',
    amount: '1500.5',
    subject: '',
  };
  details.mockResolvedValue(movement);
  const { header, message } = await pop.vaucherV2('7');
  const shown = document.createElement('div');
  shown.innerHTML = String(message);
  expect(header).toBe('DETALLES DE LA TRANSACCIÓN');
  expect([...shown.children].map((row) => row.textContent)).toEqual([
    'Retiro',
    'Estado EXITOSA',
    'Fecha/Hora sep 30 2026, 22:30',
    'Monto 1.500,50',
  ]);
  expect(await pop.vaucherV2({ ...movement, transaction_type_id: 99 })).toMatchObject({
    header: 'Hubo un error',
    message: expect.stringContaining('Retiro'),
  });
});

it.each([
  [false, 'token', 0],
  [true, null, 0],
  [true, 'token', 1],
])('tells an empty list (%s) only to a signed-in customer (%s)', async (failed, token, alerts) => {
  getToken.mockResolvedValue(token);
  expect(await pop.fails('home/feed', failed, 'list')).toBe('list');
  expect(present).toHaveBeenCalledTimes(alerts);
});
