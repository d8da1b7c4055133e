import { costTotal, feeTotal } from './cost-quote';

it.each([
  [{ commission: 1000, iva: 190, gmf: 40 }, 1190, 1230],
  [{ commission: 1000, iva: 0 }, 1000, 1000],
  [{ commission: '1000', iva: '190' } as object, 1190, 1190],
  [undefined, 0, 0],
])('adds up %j', (costs, fee, total) => {
  expect([feeTotal({ costs }), costTotal({ costs })]).toEqual([fee, total]);
});
