import { TestBed } from '@angular/core/testing';
import { SignUpProvider } from '../backend/sign-up/sign-up.provider';
import { SignupQueries } from './signup.queries';

it.each([
  [[{ list_id: 45, idd_root: '57' }], [{ list_id: '45', idd_root: '57' }]],
  [null, []],
])('knows the countries %j by the text of their ids', async (answer, countries) => {
  const listCountries = async () => answer;
  TestBed.configureTestingModule({ providers: [{ provide: SignUpProvider, useValue: { listCountries } }] });
  expect(await TestBed.inject(SignupQueries).countries().queryFn()).toEqual(countries);
});
