import { join, type Operations, signedIn } from '../../operations.ts';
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
    'POST home/remittance/newUser': ({ id }) => ({ url: `/outside/remesas?cliente=${id}` }),
  }),
);
