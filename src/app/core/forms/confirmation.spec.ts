/*
 * Runs ValidatorSame on real form groups and checks both places where an error shows: the returned
 * value and the repeating control.
 */
import { FormControl, FormGroup } from '@angular/forms';
import { ValidatorSame } from './confirmation';

it.each([
  ['1357', '', null, null],
  ['1357', '1358', { sameInput: true }, { sameInput: true }],
  ['1357', '1357', null, null],
])('compares the PIN %s with "%s"', (pin, repeated, errors, groupErrors) => {
  const pin_sec = new FormControl(repeated);
  // An earlier error has to go even when the inputs agree, because the validator overwrites the
  // errors of this control.
  pin_sec.setErrors({ other: true });
  const group = new FormGroup({ pin: new FormControl(pin), pin_sec });
  expect(ValidatorSame({ sameInput: ['pin', 'pin_sec'] })(group)).toEqual(groupErrors);
  expect(pin_sec.errors).toEqual(errors);
});

it('compares addresses without regard to letter case', () => {
  const group = new FormGroup({ email: new FormControl('ana@a.co'), email_sec: new FormControl('ANA@a.co') });
  expect(ValidatorSame({ sameWord: ['email', 'email_sec'] })(group)).toBeNull();
});
