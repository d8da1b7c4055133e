import { TestBed } from '@angular/core/testing';
import { BareFailure } from '@core/backend/failure';
import { AlertModalController } from '@core/device/alert-modal.controller';
import { OpenTransfers } from './open-transfers';

const OUTCOMES = {
  accepted: async () => ({ sequence: 1 }),
  refused: () => Promise.reject(new BareFailure(409)),
  lost: () => Promise.reject(new BareFailure(0)),
};

it.each<[tries: (keyof typeof OUTCOMES)[], choice: string | undefined, id: string | undefined]>([
  [['accepted'], undefined, 'second'],
  [['refused'], undefined, 'second'],
  [['lost', 'accepted'], undefined, 'second'],
  [['lost'], 'Es el mismo', 'first'],
  [['lost'], 'Es otro', 'second'],
  [['lost'], undefined, undefined],
  // Whether the first try was carried out is still not known.
  [['lost', 'refused'], 'Es el mismo', 'first'],
])('after %j and the answer "%s" the same transfer is sent as the %s', async (tries, actionName, id) => {
  localStorage.clear();
  const open = async () => ({ onDidClose: async () => ({ actionName }) });
  TestBed.configureTestingModule({ providers: [{ provide: AlertModalController, useValue: { open } }] });
  const transfers = TestBed.inject(OpenTransfers);
  for (const outcome of tries) {
    expect(await transfers.identify('to Andrés', 'first')).toBe('first');
    await transfers.send('to Andrés', 'first', OUTCOMES[outcome]).catch(() => undefined);
  }
  expect(await transfers.identify('to Andrés', 'second')).toBe(id);
  expect(await transfers.identify('to Camila', 'second')).toBe('second');
});
