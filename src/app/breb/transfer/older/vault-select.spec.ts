import { TestBed } from '@angular/core/testing';
import { QUERY_CLIENT } from '@core/query/query';
import { QueryKeys } from '@core/query/query-keys';
import { VaultSelectModal } from './vault-select.modal';

it('lets only pockets be chosen that hold a whole peso, and the amount', async () => {
  const vaults = [
    { pocket_id: null, vault_name: 'Saldo disponible', balance: 50_000.9 },
    { pocket_id: 1, vault_name: 'Viaje', balance: 49_999.9 },
    { pocket_id: 2, vault_name: 'Regalo', balance: 0.9 },
  ];
  TestBed.inject(QUERY_CLIENT).setQueryData([QueryKeys.UserVaults], vaults);
  const sheet = TestBed.createComponent(VaultSelectModal);
  const choosable = async (amount: number) => {
    sheet.componentRef.setInput('amount', amount);
    await sheet.whenStable();
    const rows = (sheet.nativeElement as HTMLElement).querySelectorAll('input');
    return [...rows].map(({ disabled }) => !disabled);
  };
  expect(await choosable(50_000)).toEqual([true, false, false]);
  expect(await choosable(0)).toEqual([true, true, false]);
});
