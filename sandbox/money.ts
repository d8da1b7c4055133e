import { Operation } from '../src/app/core/backend/money/operation.ts';
import { canPay, costsOf, type PocketId, purseOf, quote, totalOf, vaultIdOf } from './ledger.ts';
import { type Call, type Operations, pageOf, type Paging, refuse, signedIn } from './operations.ts';
import { receiptOf } from './receipts.ts';
import type { Customer } from './world.ts';

interface Quote {
  amount: number;
  operation_id: number;
  correspondent_id?: number;
  pocket_id?: number;
}

const OPERATIONS: number[] = Object.values(Operation);
/** Who hands out cash or reaches the banks; the costs are theirs. */
const CORRESPONDENTS: Record<number, number[]> = {
  [Operation.WITHDRAWAL_CNP]: [1, 2],
  [Operation.ACH_TRANSFER]: [2],
};

/** Only the commission can be asked for without a correspondent. */
function checkQuestion({ amount, operation_id, correspondent_id = 0 }: Quote): void {
  const isReachable = !amount || (CORRESPONDENTS[operation_id]?.includes(correspondent_id) ?? true);
  if (!(amount >= 0) || !OPERATIONS.includes(operation_id) || !isReachable)
    throw refuse(409, 'NOT_ACCEPTABLE', 'Hay un problema|Esta operación no existe.');
}

interface History extends Paging {
  filter?: PocketId;
}

function historyPage(me: Customer, { body }: Call<History>) {
  const wanted = vaultIdOf(me, body.filter);
  const movements = me.movements.filter(({ vault }) => !wanted || vault === wanted);
  return {
    count: movements.length,
    historic_items: pageOf(movements, body).map((one) => receiptOf(me, one)),
  };
}

/** What every feature with money asks: balances, costs and histories. */
export const moneyOperations: Operations = signedIn({
  'GET money/balance': (me) => ({ account_id: me.id, available_balance: totalOf(me) }),
  'GET pockets/money/availablebalance': ({ balance }) => ({ available_balance: balance }),
  'GET pockets/money/GetPocketsUsersBalances': ({ balance, vaults }) => [
    {
      pocket_id: '',
      vault_name: 'Saldo disponible',
      balance,
      logo: '/assets/images/tavlo-icon-quib.png',
    },
    ...vaults.map(({ id, name, balance, logo }) => ({ pocket_id: id, vault_name: name, balance, logo })),
  ],

  'POST cash/get_costs': (me, { body }: Call<Quote>) => {
    checkQuestion(body);
    const { amount, operation_id, pocket_id } = body;
    const costs = costsOf(operation_id, amount);
    const purse = purseOf(me, pocket_id);
    quote(me, purse, operation_id, amount);
    const lacks_of_cash = !canPay(me, purse, operation_id, amount);
    const gmf_first_time = costs.gmf > 0 && !me.knowsTax && !lacks_of_cash;
    me.knowsTax ||= gmf_first_time;
    return { costs: { amount, ...costs, gmf_first_time }, lacks_of_cash };
  },

  'POST home/historial': historyPage,
  'POST money/userhistoric_v3': historyPage,
  'POST money/userhistoric/details_v1': (me, { body }: Call<{ transaction_id: string }>) => {
    const movement = me.movements.find(({ id }) => id === body.transaction_id);
    if (!movement) throw refuse(404, 'NOT_FOUND', 'Hay un problema|Este movimiento no existe.');
    return receiptOf(me, movement);
  },
});
