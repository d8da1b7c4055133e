import { randomUUID } from 'node:crypto';
import { type Call, type Operations, signedIn } from '../../operations.ts';

export const bankOperations: Operations = signedIn({
  'GET home/remittance/userExists': ({ remittances }) => ({
    exists: !!remittances,
    user_info: remittances,
  }),
  'GET ach_accounts/exists_accounts': ({ bankAccounts }) => ({
    exists_ach_accounts: bankAccounts.length > 0,
  }),
  'GET pse/isFirstTime': ({ topUps }) => ({ is_first_time: topUps.length === 0 }),
  'GET pse/havePendingTransactions': ({ topUps }) => ({
    have_pending_transactions: topUps.some(({ state }) => state === 'pending'),
  }),
  'POST pse/createTrn': (me, { body }: Call<{ amount: number; pocket_id?: number | null }>) => {
    const id = randomUUID();
    me.topUps.push({
      id,
      amount: Number(body.amount),
      vault: body.pocket_id ?? undefined,
      state: 'pending',
    });
    return { url: `/outside/banco?recarga=${id}` };
  },
});
