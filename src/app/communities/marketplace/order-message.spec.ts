import { readOrder, termsOf } from './order-message';

const product = { productName: 'Bici', price: 900_000, productId: 5, data: '{"pickupPlace":{"id":3}}' };
const message = (more: object) => JSON.stringify({ ...product, ...more });

it('reads an order, which is text within text', () => {
  expect(readOrder(message({}))).toEqual({ ...product, data: { pickupPlace: { id: 3 } } });
});

it.each([
  undefined,
  {},
  'ready',
  'null',
  '[]',
  message({ price: 0 }),
  message({ productName: { html: '' } }),
])('takes %j for no order', (other) => expect(readOrder(other)).toBeUndefined());

it.each([
  [undefined, null, null, null, null],
  [{ type: 'coahorro', discount: 20 }, '2026-12-01', null, 20, null],
  [{ type: 'percent', discount: 15 }, null, '2026-12-01', null, 15],
  [{ type: 'other', discount: 15 }, null, null, null, null],
])(
  'has the terms of the deal %j',
  (deal, limit_date_cosaving, limit_date_deal, savings_value, deal_value) => {
    expect(termsOf(readOrder(message({ deal }))!, '2026-12-01')).toEqual({
      product_id: 5,
      limit_date_cosaving,
      limit_date_deal,
      savings_value,
      deal_value,
      data_order: product.data,
    });
  },
);
