import { TestBed } from '@angular/core/testing';
import { PocketProvider } from '@core/backend/savings/pocket.provider';
import { Moves } from '@core/navigation/moves';
import { Busy } from '@core/overlays/busy';
import { ModalProvider } from '@core/overlays/modal.provider';
import { StorageProvider } from '@core/session/storage.provider';
import { StoreCommunity } from './store-community';

it('introduces the store once, and opens its community to who goes on', async () => {
  const stored = new Map<string, string>();
  const storage = {
    get: async (key: string) => stored.get(key) ?? Promise.reject(new Error(key)),
    set: async (key: string, value: string) => stored.set(key, value),
  };
  const store = { type_vault: 5, vault_id: 8 };
  const vaults = vi.fn(async () => [{ type_vault: 3, vault_id: 7 }, store]);
  const [open, shown] = [vi.fn(), vi.fn()];
  const chosen: { data?: object } = {};
  const present = async () => (shown(), { onWillDismiss: async () => chosen });
  TestBed.configureTestingModule({
    providers: [
      { provide: PocketProvider, useValue: { getListCommunityActive: vaults } },
      { provide: StorageProvider, useValue: storage },
      { provide: ModalProvider, useValue: { present } },
      { provide: Moves, useValue: { open } },
      { provide: Busy, useValue: { run: (work: () => unknown) => work() } },
    ],
  });
  const visit = () => TestBed.inject(StoreCommunity).openBazar();

  await visit();
  expect([shown, open].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  stored.clear();
  chosen.data = { openBazar: true };
  await visit();
  await visit();
  expect([shown, open].map(({ mock }) => mock.calls.length)).toEqual([2, 2]);
  expect(open).toHaveBeenLastCalledWith(expect.anything(), expect.objectContaining({ community: store }));
  vaults.mockRejectedValueOnce(new Error('lost'));
  await visit();
  expect([shown, open].map(({ mock }) => mock.calls.length)).toEqual([3, 2]);
});
