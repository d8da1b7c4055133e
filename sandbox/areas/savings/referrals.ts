import { Operation } from '../../../src/app/core/backend/money/operation.ts';
import { book } from '../../ledger.ts';
import { type Call, join, refuse, signedIn } from '../../operations.ts';
import type { Customer, World } from '../../world.ts';

const REWARD = 5000;

/** What a customer gives to friends. */
const codeOf = ({ names, phone }: Customer) =>
  `${names.normalize('NFD').replace(/[^a-z]/gi, '')}${phone.slice(-4)}`.toUpperCase();

const isValid = (code: string, { customers, referralCodes }: World) =>
  [...referralCodes, ...customers.map(codeOf)].includes(code.toUpperCase());

export const referralOperations = join(
  {
    'POST prizes/referal/checkCode': ({ body }: Call<{ code: string }>, world) => ({
      valid: isValid(body.code, world),
    }),
  },
  signedIn({
    'GET prizes/referal/getReferalLink': (me) => ({
      message: `Ahorra conmigo en Tavlo. Regístrate con mi código ${codeOf(me)}.`,
      url: `https://tavlo.example/invitacion/${codeOf(me)}`,
      reward_value: REWARD,
    }),
    'GET prizes/referal/getReferalCode': (me) => ({ code: codeOf(me) }),
    'POST prizes/referal/createReward': (me, { body }: Call<{ code: string }>, world) => {
      if (!isValid(body.code, world) || body.code.toUpperCase() === codeOf(me))
        throw refuse(409, 'INVALID_CODE', 'Código inválido|Este código no existe.');
      if (me.movements.some(({ operation }) => operation === 48))
        throw refuse(409, 'CONFLICT', 'Código usado|Ya recibiste tu premio.');
      book(world, me, {
        operation: Operation.REWARDS,
        sign: '+',
        amount: REWARD,
        title: 'Premio por referidos',
        party: 'Tavlo',
      });
      return { status: true };
    },
  }),
);
