import { type Operations, signedIn } from '../../operations.ts';

const CORRESPONDENTS = [
  { third_party_id: 1, third_party_name: 'Efecty', new_flow: true },
  { third_party_id: 2, third_party_name: 'Tiendas aliadas', new_flow: false },
].map((one) => ({
  ...one,
  img: '/assets/icon/retiro/onboarding/efecty_logo.svg',
  img_sec: '/assets/icon/retiro/onboarding/corresponsal_efecty.svg',
}));

export const cashOperations: Operations = signedIn({
  'GET correspondents/correspondentsWithdrawal': ({ withdrawalCode }, _call, { now }) => ({
    correspondents: CORRESPONDENTS,
    otp: !!withdrawalCode && withdrawalCode.until > now(),
  }),
});
