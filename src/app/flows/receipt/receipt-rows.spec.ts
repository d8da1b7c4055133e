/*
 * Checks the rows of a receipt as pairs of label and value, in their order: how costs are
 * itemised, and how the account rows change once money has come back.
 */
import type { TransactionRecord } from '@core/backend/money/transaction.types';
import { receiptRows } from './receipt-rows';

const rows = (record: TransactionRecord) => receiptRows(record).map(({ label, value }) => [label, value]);

// A zero fee gets a row beside another cost, but a fee that is missing gets none. If nothing was
// charged, one 'Costo' row remains.
it.each<[TransactionRecord['costs'], string[][]]>([
  [
    { commission: 0, iva: 1900, gmf: 0 },
    [
      ['Costo de la transacción', '$ 0'],
      ['IVA', '$ 1.900'],
    ],
  ],
  [{ gmf: 40.5 }, [['GMF (4x1000)', '$ 40,50']]],
  [{ commission: 0, iva: 0 }, [['Costo', '$ 0']]],
  [undefined, [['Costo', '$ 0']]],
])('itemises the costs %j', (costs, lines) => {
  expect(rows({ costs })).toEqual(lines);
});

const transfer: TransactionRecord = {
  dataContactOrigin: { phoneNumber: '3004445566' },
  bankInfo: { title: 'Banco Uno', description: '123' },
  entityTitle: 'Cuenta destino',
};

it('hides the number that paid', () => {
  expect(rows(transfer)).toEqual([
    ['Celular / Cuenta origen', 'xxx-xxx-5566'],
    ['Cuenta destino', 'Banco Uno - 123'],
    ['Costo', '$ 0'],
  ]);
});

// The same number as above, now in full and as the destination.
it('shows where money that came back has gone', () => {
  expect(rows({ ...transfer, status: { statusId: 7, rejectReason: 'Cuenta cerrada' } })).toEqual([
    ['Cuenta destino', 'Banco Uno - 123'],
    ['Cuenta destino', '300-444-5566'],
    ['Costo', '$ 0'],
    ['MOTIVO DEL RECHAZO', 'Cuenta cerrada'],
  ]);
});
