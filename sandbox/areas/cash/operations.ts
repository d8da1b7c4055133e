/*
 * Gathers all cash operations into one table and adds the list of correspondents who hand out
 * cash, together with whether the customer has a live withdrawal code.
 */
import { join, signedIn } from '../../operations.ts';
import { mapOperations } from './map/points.ts';
import { pointCodes } from './point-codes.ts';
import { liveCode, withdrawalCodes } from './withdrawal-codes.ts';

const correspondent = (third_party_id: number, third_party_name: string, new_flow: boolean, img: string) => ({
  third_party_id,
  third_party_name,
  new_flow,
  img,
  img_sec: img,
});

/**
 * The ids 1 and 2 are the third_party_id values that the points on the map carry and are filtered
 * by.
 */
const CORRESPONDENTS = [
  correspondent(1, 'Efecty', true, '/assets/icon/retiro/onboarding/efecty_logo.svg'),
  correspondent(2, 'Tiendas aliadas', false, '/assets/images/maps-CORRESPONSAL_QUIB.svg'),
];

export const cashOperations = join(
  signedIn({
    'GET correspondents/correspondentsWithdrawal': (me, _call, world) => ({
      correspondents: CORRESPONDENTS,
      otp: !!liveCode(me, world),
    }),
  }),
  mapOperations,
  withdrawalCodes,
  pointCodes,
);
