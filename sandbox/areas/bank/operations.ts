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
  'GET pse/isFirstTime': ({ topUps }) => ({ is_first_time: topUps.every(({ state }) => state === 'begun') }),
  'GET pse/havePendingTransactions': ({ topUps }) => ({
    have_pending_transactions: topUps.some(({ state }) => state === 'pending'),
  }),
  /** The bank's page asks for the amount. */
  'POST v3/pse/load_request': (me, { body }: Call<{ pocket_id?: number | string | null }>) => {
    const id = randomUUID();
    me.topUps.push({ id, amount: 0, vault: Number(body.pocket_id) || undefined, state: 'begun' });
    return { pse_landing: `/outside/banco?recarga=${id}` };
  },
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
