import { TestBed } from '@angular/core/testing';
import type { VaultRecord } from '@core/backend/savings/pocket.types';
import { Moves } from '@core/navigation/moves';
import { COMMUNITIES, COMMUNITY, PARTNER_CREDIT } from '@core/navigation/pages/communities';
import { HOME } from '@core/navigation/pages/roots';
import { StorageProvider } from '@core/session/storage.provider';
import { PartnerGate } from './partner-gate';
import { Vaults } from './vaults';

const detail = (isChest: boolean, isHome: boolean) => ({
  action: 'TIENE_COFRES',
  isHome,
  isAlly: !isChest,
  isChest,
});

it.each([
  { type_vault: 3, isHome: true, opened: [COMMUNITY, detail(false, true)] },
  { type_vault: 4, isHome: false, opened: [COMMUNITY, detail(true, false)] },
  { type_vault: 6, vault_status: 1, isHome: true, opened: [COMMUNITY, detail(false, true)] },
  { type_vault: 6, vault_status: 3, isHome: true, partner: [9, HOME] },
  { type_vault: 6, vault_status: 3, isHome: false, partner: [9, COMMUNITIES] },
  { type_vault: 7, isHome: true, opened: [PARTNER_CREDIT], isStored: true },
])('opens a vault of type $type_vault with status $vault_status', async (wanted) => {
  const { isHome, opened, partner, isStored, ...kind } = wanted;
  const vault = { vault_id: 9, name_vault: 'Fondo', ...kind } as VaultRecord;
  const [open, gate, set] = [vi.fn(), vi.fn(), vi.fn()];
  TestBed.configureTestingModule({
    providers: [
      { provide: Moves, useValue: { open } },
      { provide: PartnerGate, useValue: { open: gate } },
      { provide: StorageProvider, useValue: { set } },
    ],
  });
  await TestBed.inject(Vaults).open(vault, isHome);
  const [page, given] = opened ?? [];
  expect(open.mock.calls).toEqual(opened ? [given ? [page, { community: vault, ...given }] : [page]] : []);
  expect(gate.mock.calls).toEqual(partner ? [partner] : []);
  expect(set.mock.calls).toEqual([['isDerirav', false], ...(isStored ? [['community', vault]] : [])]);
});
