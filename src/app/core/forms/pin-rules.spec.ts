/*
 * Holds the three PIN rules side by side, since they disagree about the same PIN.
 */
import { consecutiveDigits, isSameNumber, sameDigits } from './pin-rules';

// 8901 contains 890, a run for isSameNumber alone; 0321 runs down, which only consecutiveDigits
// looks for.
it.each([
  // pin, sameNumber, sameDigits, consecutiveDigits
  ['1119', true, true, false],
  ['1191', false, true, false],
  ['1199', false, false, false],
  ['5012', true, false, false],
  ['8901', true, false, false],
  ['0123', true, false, true],
  ['7894', true, false, true],
  ['0321', false, false, true],
  ['2468', false, false, false],
  ['', false, false, false],
])('judges the PIN "%s" by the rules of each page', (pin, ...expected) => {
  expect([isSameNumber(pin), sameDigits(pin), consecutiveDigits(pin)]).toEqual(expected);
});
