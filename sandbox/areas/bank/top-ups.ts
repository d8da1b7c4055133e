import { randomUUID } from 'node:crypto';
import { Operation } from '../../../src/app/core/backend/money/operation.ts';
import { book, checkQuote, type PocketId, vaultIdOf, whereOpen } from '../../ledger.ts';
import { type Call, checkAccount, type Operations, pageOf, signedIn } from '../../operations.ts';
import type { Customer, World } from '../../world.ts';
import type { TopUp } from './state.ts';

const STATUS: Record<TopUp['state'], number> = { begun: 1, approved: 2, rejected: 3, failed: 6, pending: 8 };

const known = ({ topUps }: Customer) => topUps.filter(({ state }) => state !== 'begun');

/** The bank's answer: only now the money arrives. */
export function answerTopUp(
  world: World,
  me: Customer,
  topUp: TopUp,
  state: 'approved' | 'rejected' | 'failed',
): void {
  if (topUp.state !== 'pending') return;
  topUp.state = state;
  if (state === 'approved')
    book(world, me, {
      operation: Operation.DEPOSIT_PSE_APP,
      sign: '+',
      amount: topUp.amount,
      title: 'Depósito PSE APP',
      party: topUp.bank,
      vault: whereOpen(me, topUp.vault),
    });
}

const begin = (me: Customer, world: World, topUp: Pick<TopUp, 'amount' | 'vault' | 'state'>): string => {
  const id = randomUUID();
  me.topUps.unshift({ id, date: world.now(), bank: 'BANCO ANDINO', ...topUp });
  return `/outside/banco?recarga=${id}`;
};

export const topUpOperations: Operations = signedIn({
  'GET pse/isFirstTime': (me) => ({ is_first_time: !known(me).length }),
  'GET pse/havePendingTransactions': ({ topUps }) => ({
    have_pending_transactions: topUps.some(({ state }) => state === 'pending'),
  }),
  'POST pse/historic': (me, { body }: Call<{ current_page: number; items_per_page: number }>) => ({
    items: pageOf(known(me), { ...body, page_number: body.current_page }).map(
      ({ date, bank, amount, vault, state }) => ({
        bank_name: bank,
        status_id: STATUS[state],
        date: new Date(date).toISOString(),
        amount,
        vaultName: me.vaults.find(({ id }) => id === vault)?.name ?? 'Saldo disponible',
      }),
    ),
  }),
  /** The bank's page asks for the amount. */
  'POST v3/pse/load_request': (me, { body }: Call<{ pocket_id?: PocketId; account_id: string }>, world) => {
    checkAccount(me, body.account_id);
    return {
      pse_landing: begin(me, world, { amount: 0, vault: vaultIdOf(me, body.pocket_id), state: 'begun' }),
    };
  },
  'POST pse/createTrn': (me, { body }: Call<{ amount: number; pocket_id?: PocketId }>, world) => {
    const { amount, pocket_id } = body;
    checkQuote(me, me, Operation.DEPOSIT_PSE_WEB, amount);
    return { url: begin(me, world, { amount, vault: vaultIdOf(me, pocket_id), state: 'pending' }) };
  },
});
