import { type Operations, signedIn } from '../../operations.ts';
import { mapOperations } from './map/points.ts';
import { pointCodes } from './point-codes.ts';
import { liveCode, withdrawalCodes } from './withdrawal-codes.ts';

const CORRESPONDENTS = [
  {
    third_party_id: 1,
    third_party_name: 'Efecty',
    new_flow: true,
    logo: 'icon/retiro/onboarding/efecty_logo',
  },
  {
    third_party_id: 2,
    third_party_name: 'Tiendas aliadas',
    new_flow: false,
    logo: 'images/maps-CORRESPONSAL_QUIB',
  },
].map(({ logo, ...one }) => ({
  ...one,
  img: `/assets/${logo}.svg`,
  img_sec: `/assets/${logo}.svg`,
}));

export const cashOperations: Operations = {
  ...signedIn({
    'GET correspondents/correspondentsWithdrawal': (me, _call, world) => ({
      correspondents: CORRESPONDENTS,
      otp: !!liveCode(me, world),
    }),
  }),
  ...mapOperations,
  ...withdrawalCodes,
  ...pointCodes,
};
