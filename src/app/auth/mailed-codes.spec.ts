import { TestBed } from '@angular/core/testing';
import { MailedCodes } from './mailed-codes';

it.each([
  ['573001234567', 9, 'sent'],
  ['573001234567', 11, undefined],
  ['573123456789', 1, undefined],
])('after a new start %s takes up the code of %i minutes ago as %s, once', async (phone, minutes, id) => {
  const date = Date.now() - minutes * 60_000;
  const kept = { forgottenPin: { id: 'sent', phone: '573001234567', date } };
  localStorage.setItem('CapacitorStorage.mailedCodes', JSON.stringify(kept));
  const codes = TestBed.inject(MailedCodes);
  expect(await codes.takeUp('newDevice', phone)).toBeUndefined();
  expect(await codes.takeUp('forgottenPin', phone)).toBe(id);
  expect(await codes.takeUp('forgottenPin', phone)).toBeUndefined();
});
