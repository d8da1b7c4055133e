import { TestBed } from '@angular/core/testing';
import { BareFailure } from '@core/backend/client/failure';
import { PocketProvider } from '@core/backend/savings/pocket.provider';
import { GoalPlaces } from './goal-places';

it('finds the pocket of a goal although another one cannot be read, and never guesses that it has none', async () => {
  const pockets = [11, 12].map((vault_id) => ({ vault_id, type_vault: 4 }));
  const getListCommunityActive = vi.fn().mockResolvedValue(pockets);
  const getListGoalPerCommunity = async ({ pocket_id }: { pocket_id: number }) =>
    pocket_id === 11 ? Promise.reject(new BareFailure(500)) : [{ goal_id: 33 }];
  TestBed.configureTestingModule({
    providers: [{ provide: PocketProvider, useValue: { getListCommunityActive, getListGoalPerCommunity } }],
  });
  const places = TestBed.inject(GoalPlaces);
  expect(await places.find(33)).toEqual({ community: pockets[1], type_vault: 'vault' });
  await expect(places.find(34)).rejects.toThrow(BareFailure);
  getListCommunityActive.mockRejectedValue(new BareFailure(500));
  await expect(places.find(33)).rejects.toThrow(BareFailure);
});
