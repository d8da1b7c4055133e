import { TestBed } from '@angular/core/testing';
import type { CountryRecord } from '@core/backend/sign-up/sign-up.types';
import { CheckedCountry } from './checked-country';

it('knows the countries of several people who wait for a decision on one phone', async () => {
  const [peru, spain] = [{ idd_root: '51' }, { idd_root: '34' }] as CountryRecord[];
  const checked = TestBed.inject(CheckedCountry);
  await Promise.all([checked.keep('1', peru!), checked.keep('2', spain!)]);
  expect([await checked.isOf(peru!, '1'), await checked.isOf(spain!, '2')]).toEqual([true, true]);
  expect(await checked.isOf(peru!, '2')).toBe(false);
});
