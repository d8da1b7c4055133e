import type { TransactionRecord } from '@core/backend/money/transaction.types';
import { receiptNumber, receiptSections } from './receipt-lines';

const me = { full_name: 'LAURA GÓMEZ', account_number: '900100' };

/** The lines of both sides as a customer reads them. */
const sides = (record: TransactionRecord) =>
  receiptSections(record, me)
    .slice(0, 2)
    .map(({ lines }) => lines.map(({ label, text = '', figures = '' }) => `${label}: ${text}${figures}`));

it.each<[string, TransactionRecord, string[], string[]]>([
  [
    'a withdrawal at a correspondent',
    { sign: '-', operation_id: 1, place_name: 'Efecty', dataContactOrigin: { phoneNumber: '3001234567' } },
    ['Canal: Retiro en Efecty'],
    ['Nombre: Laura Gómez', 'Cuenta: Tavlo · 3001234567', 'Cofre: Saldo disponible'],
  ],
  [
    'a card purchase',
    { sign: '-', operation_id: 18, place_name: 'Cine', description: 'Datáfono', cardNumber: '*4821' },
    ['Comercio: Cine', 'Canal: Datáfono'],
    ['Cuenta: Tavlo · 900100', 'Cofre: Saldo disponible', 'Tarjeta: *4821'],
  ],
  [
    'a purchase whose description says no more than the place',
    { sign: '-', operation_id: 18, place_name: 'Cine', description: 'Cine', vaultName: 'Viajes' },
    ['Comercio: Cine'],
    ['Nombre: Laura Gómez', 'Cuenta: Tavlo · 900100', 'Cofre: Viajes'],
  ],
  [
    'an instant payment',
    { sign: '-', operation_id: 71, dataContactDestination: { name: 'ana ruiz', phoneNumber: '@ana1' } },
    ['Nombre: Ana Ruiz', 'Llave: @ANA1'],
    ['Nombre: Laura Gómez', 'Cuenta: Tavlo · 900100', 'Cofre: Saldo disponible'],
  ],
  [
    'money from a bank',
    { sign: '+', operation_id: 63, bankInfo: { title: 'Banco Uno' }, dataContactOrigin: { name: 'ANA' } },
    ['Nombre: Laura Gómez', 'Cuenta: Tavlo · 900100'],
    ['Nombre: Ana', 'Banco: Banco Uno'],
  ],
  [
    'an operation nobody knows',
    { sign: '+', operation_id: 999, descriptionVoucher: 'Ajuste' },
    ['Nombre: Laura Gómez', 'Cuenta: Tavlo · 900100'],
    ['Comercio: Ajuste'],
  ],
])('names both sides of %s', (_, record, destination, origin) =>
  expect(sides(record)).toEqual([destination, origin]),
);

it.each([
  [undefined, ['Costos ¡Sin costo!']],
  [{ commission: 0, gmf: 200 }, ['Monto $50.000', '4×1000 (GMF) $200', 'Monto total $50.200']],
])('adds the costs %j', (costs, lines) => {
  const [, , section] = receiptSections({ amount: 50_000, costs });
  expect(section.lines.map(({ label, text, figures }) => `${label} ${text ?? figures}`)).toEqual(lines);
});

it.each<[TransactionRecord, string]>([
  [{ numberOperation: 'trx-2024-000123-xyz', id: 'x' }, '•••• 00123XYZ'],
  [{ dataContactOrigin: { requestId: '12' } }, '•••• 12'],
  [{}, '—'],
])('numbers %j', (record, number) => expect(receiptNumber(record)).toBe(number));
