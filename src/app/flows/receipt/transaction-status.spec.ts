/*
 * Pins down the colours, texts and dates that a status leads to, and the lookup of operations by
 * id. Expected colours are class names, so renaming a class in the tables breaks these tests.
 */
import { findOperationType } from './operation-types';
import { amountClass, type Direction, ReceiptStatusStyles, statusBadge } from './transaction-status';

// Columns: status id, direction, background of the round plate, background of the badge. Plate and
// badge differ where the direction colours the plate, as for an approved debit.
it.each<[number | undefined, Direction, string, string]>([
  [2, 'credit', 'bg-success-soft', 'bg-success-soft'],
  [2, 'debit', 'bg-danger-soft', 'bg-success-soft'],
  [8, 'credit', 'bg-warning-soft', 'bg-warning-soft'],
  [7, 'credit', 'bg-danger-soft', 'bg-danger-soft'],
  [3, 'credit', 'bg-success-soft', 'bg-sunken'],
  [undefined, 'debit', 'bg-danger-soft', 'bg-sunken'],
])('draws status %s of a %s', (statusId, direction, plate, badge) => {
  const styles = ReceiptStatusStyles(statusId, direction);
  // `statusBadge` holds background and text colour in one string; the first word is the
  // background.
  expect([styles.statusBg, styles.statusBadge.split(' ')[0]]).toEqual([plate, badge]);
});

it('colours a reversed amount red, whatever its sign, and takes one without a sign as paid', () => {
  expect(amountClass({ sign: '+', status: { statusId: 7 } })).toBe('text-danger');
  expect(amountClass({ sign: '+' })).toBe('text-success');
  expect(amountClass({ direction: 'DESTINO' })).toBe('text-ink');
});

it.each([
  [{ statusId: 7, status: 'Otra', rejectedDate: '2026-03-12' }, 'Transacción rechazada', '2026-03-12'],
  [{ statusId: 3, status: 'Rechazada' }, 'Rechazada', undefined],
  [{ statusId: 8, status: 'En proceso', rejectedDate: '2026-03-12' }, 'En proceso', undefined],
])('names the state of %j', (status, text, date) => {
  expect(statusBadge(status)).toMatchObject({ text, date });
});

// Ids run from 0 to 78, so the checks take both ends, and 79 as the first one outside.
it('knows 79 operations', () => {
  expect([0, 35, 78].map((id) => findOperationType(id)?.counterparty)).toEqual([
    'CORRESPONDENT',
    'TAVLO',
    'SELF',
  ]);
  expect([79, -1, undefined].map(findOperationType)).toEqual([undefined, undefined, undefined]);
});
