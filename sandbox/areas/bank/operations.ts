import { type Call, join, type Operations, refuse, signedIn } from '../../operations.ts';
import { bankAccountOperations } from './accounts.ts';
import { favouriteOperations } from './favourites.ts';
import { gatewayOperations } from './gateway.ts';
import { topUpOperations } from './top-ups.ts';

export const bankOperations: Operations = join(
  topUpOperations,
  favouriteOperations,
  gatewayOperations,
  bankAccountOperations,
  signedIn({
    'GET home/remittance/userExists': ({ remittances }) => ({
      exists: !!remittances,
      user_info: remittances,
    }),
    'POST home/remittance/newUser': ({ id }, { body }: Call<{ accept_terms: boolean }>) => {
      if (!body.accept_terms) throw refuse(409, 'TERMS', 'Hay un problema|Acepta primero los términos.');
      return { url: `/outside/remesas?cliente=${id}` };
    },
  }),
);
