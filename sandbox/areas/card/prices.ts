import { totalOf } from '../../ledger.ts';
import type { Customer } from '../../world.ts';

/** Before tax. */
export const PRICES = { VIRTUAL: 5000, PHYSICAL: 10_000, PHYSICAL_QUIB: 0 };
/** What somebody who asks for a card has saved. */
export const MINIMUM_BALANCE = 20_000;

const IVA = 0.19;

/** What each kind of card costs the customer. */
export const pricesFor = (me: Customer) =>
  Object.entries(PRICES).map(([kind, cost_without_iva]) => ({
    enum: kind,
    cost_without_iva,
    iva_percentage: IVA,
    activation_fee: 0,
    handling_fee: 0,
    delivery_fee: cost_without_iva * (1 + IVA),
    physical_takeoff_tavlo: 0,
    minimum_balance: MINIMUM_BALANCE,
    balance: totalOf(me),
    first: !me.cards.some(({ card_type_id }) => card_type_id === (kind === 'VIRTUAL' ? 1 : 2)),
    can_pay: true,
  }));
