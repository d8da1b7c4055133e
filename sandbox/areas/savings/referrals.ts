import { book } from '../../ledger.ts';
import { type Call, join, refuse, signedIn } from '../../operations.ts';

const REWARD = 5000;

export const referralOperations = join(
  {
    'POST prizes/referal/checkCode': ({ body }: Call<{ code: string }>, { referralCodes }) => ({
      valid: referralCodes.includes(body.code.toUpperCase()),
    }),
  },
  signedIn({
    'POST prizes/referal/createReward': (me, { body }: Call<{ code: string }>, world) => {
      if (!world.referralCodes.includes(body.code.toUpperCase()))
        throw refuse(409, 'INVALID_CODE', 'Código inválido|Este código no existe.');
      if (me.movements.some(({ operation }) => operation === 48))
        throw refuse(409, 'CONFLICT', 'Código usado|Ya recibiste tu premio.');
      book(world, me, {
        operation: 48,
        sign: '+',
        amount: REWARD,
        title: 'Premio por referidos',
        party: 'Tavlo',
      });
      return { status: true };
    },
  }),
);
