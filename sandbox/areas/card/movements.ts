import { Operation } from '../../../src/app/core/backend/money/operation.ts';
import type { Call } from '../../operations.ts';
import type { Customer } from '../../world.ts';

interface Page {
  /** The number of the page, from 0. */
  rows_to_skip: number;
  rows_to_get: number;
}

/** Purchases with a card, and cash from a machine: what each card books. */
const MADE_WITH: Record<'digital' | 'physical', number[]> = {
  digital: [Operation.POS_VIRTUAL_VISA],
  physical: [Operation.POS_PHYSICAL_VISA, Operation.ATM_PHYSICAL_VISA],
};
const NAMES: Record<number, string> = { 18: 'Compra', 19: 'Compra en línea', 20: 'Retiro en cajero' };
const MONEY_IN = { digital: 25, physical: 24 };

const historyOf =
  (card: keyof typeof MADE_WITH) =>
  (me: Customer, { body }: Call<Page>) => {
    const start = body.rows_to_skip * body.rows_to_get;
    const own = me.movements.filter(({ operation }) => MADE_WITH[card].includes(operation));
    return {
      historic_items: own.slice(start, start + body.rows_to_get).map((one) => ({
        transaction_name: NAMES[one.operation],
        establishment_name: one.party,
        date: new Date(one.date).toISOString(),
        amount: one.amount,
        vault_name: me.vaults.find(({ id }) => id === one.vault)?.name ?? 'Saldo disponible',
        transaction_type_id: one.sign === '+' ? MONEY_IN[card] : one.operation,
      })),
    };
  };

export const cardMovements = {
  'POST debitcards/historic/ecard': historyOf('digital'),
  'POST debitcards/historic/pcard': historyOf('physical'),
};
