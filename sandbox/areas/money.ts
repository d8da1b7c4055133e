import { type Operations, signedIn } from '../operations.ts';
import type { Customer } from '../world.ts';

const total = ({ balance, pockets }: Customer) =>
  Math.round(pockets.reduce((sum, pocket) => sum + pocket.balance, balance) * 100) / 100;

export const moneyOperations: Operations = signedIn({
  'GET money/balance': (me) => ({ account_id: me.id, available_balance: total(me) }),
  'GET pockets/money/availablebalance': ({ balance }) => ({ available_balance: balance }),
  'GET pockets/money/GetPocketsUsersBalances': ({ balance, pockets }) => [
    { pocket_id: '', vault_name: 'Saldo disponible', balance, logo: '' },
    ...pockets.map((pocket) => ({
      pocket_id: pocket.id,
      vault_name: pocket.name,
      balance: pocket.balance,
      logo: '',
    })),
  ],
});
