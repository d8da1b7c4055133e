import { TestBed } from '@angular/core/testing';
import { ApiProvider } from '../client/api.provider';
import { ApiProviderV2 } from '../client/api.provider.v2';
import { BareFailure } from '../client/failure';
import { PocketProvider } from './pocket.provider';

const api = { ask: vi.fn(), POST: vi.fn() };
const apiV2 = { get: vi.fn() };
const pockets = () => {
  TestBed.configureTestingModule({
    providers: [
      { provide: ApiProvider, useValue: api },
      { provide: ApiProviderV2, useValue: apiV2 },
    ],
  });
  return TestBed.inject(PocketProvider);
};

it.each([
  ['0', true],
  [0, true],
  ['1', false],
  [null, false],
  [true, false],
])('reads terms answered with %j as changed: %s', async (answer, changed) => {
  api.POST.mockResolvedValue(answer);
  const accepted = await pockets().getAcceptTerminos({ user_id: 'a', vault_id: 7 });
  expect(accepted === 0).toBe(changed);
});

it('lists the origins of a payment, and nothing when they cannot be read', async () => {
  apiV2.get.mockResolvedValueOnce({ status: 200 }).mockRejectedValueOnce(new BareFailure(500));
  const provider = pockets();
  expect(await provider.getPocketsOriginV2()).toEqual([]);
  expect(await provider.getPocketsOriginV2({ operation: 31 })).toBeUndefined();
  expect(apiV2.get.mock.calls.map(([, options]: { params: object }[]) => options?.params)).toEqual([
    {},
    { operation: '31' },
  ]);
});

it('takes an answer without a goal for a failure: the goal would be gone', async () => {
  api.POST.mockResolvedValue({ status: 200 });
  await expect(pockets().getDetailGoal({ goal_id: 7 })).rejects.toBeInstanceOf(BareFailure);
});

it('takes a refused list for a failure: the money in goals and vaults would seem gone', async () => {
  api.POST.mockResolvedValue({ status: false });
  const provider = pockets();
  await expect(provider.getListGoalPerCommunity({ pocket_id: null })).rejects.toMatchObject({ status: 409 });
  await expect(provider.getListCommunityActive()).rejects.toMatchObject({ status: 409 });
});
