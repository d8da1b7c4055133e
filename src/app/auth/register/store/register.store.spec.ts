import { TestBed } from '@angular/core/testing';
import {
  selectDisplayDocumentNumber,
  selectFullName,
  selectRawPhoneNumber,
  selectRegisterState,
} from './register.selectors';
import {
  type RegisterDocumentData,
  resetUser,
  setDocumentData,
  setPartial,
  setPhone,
} from './register.state';
import { RegisterStore } from './register.store';

const data = {
  name: 'Ana María',
  lastName: 'Ruiz',
  documentNumber: '10',
  personalNumber: '',
} as RegisterDocumentData;

it('collects a registration and forgets it whole', () => {
  const register = TestBed.inject(RegisterStore);
  const state = register.select(selectRegisterState);
  const empty = state();

  register.dispatch(setPartial({ data: { countryCode: '57', phone: '300 123 4567' } }));
  expect(register.select(selectRawPhoneNumber)()).toBe('573001234567');
  register.dispatch(setDocumentData({ data, isPep: true }));
  register.dispatch(setDocumentData({ data }));
  expect(state().isPep).toBeUndefined();
  expect(register.select(selectFullName)()).toBe('Ana María Ruiz');
  expect(register.select(selectDisplayDocumentNumber)()).toBe('10');

  register.dispatch(resetUser());
  expect(state()).toEqual(empty);
  register.dispatch(setPhone({ phone: '3001234567' }));
  // Of an unknown country: no number, rather than somebody else's.
  expect(register.select(selectRawPhoneNumber)()).toBe('');
});
