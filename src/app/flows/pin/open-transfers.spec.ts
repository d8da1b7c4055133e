/*
 * Runs visits of one customer through `identify` and `send` with a faked question and checks which
 * transfer id each visit gets. A row lists the visits, each with the answer and the outcomes of
 * its tries, and then the ids, given as the position of their first appearance. So `[0, 1, 0]`
 * says that the third visit sends under the id of the first.
 */
import { TestBed } from '@angular/core/testing';
import { BareFailure } from '@core/backend/client/failure';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { OpenTransfers } from './open-transfers';

const OUTCOMES = {
  accepted: async () => ({ sequence: 1 }),
  refused: () => Promise.reject(new BareFailure(409)),
  lost: () => Promise.reject(new BareFailure(0)),
};
const SAME = 'Es el mismo';
const OTHER = 'Es otro';

/** What the customer answers when asked, and what becomes of each try. */
type Visit = [answer: string | undefined, ...tries: (keyof typeof OUTCOMES)[]];

// With 'lost' and then 'refused' the id stays open, because it was already open when the second
// try began.
it.each<[visits: Visit[], ids: (number | undefined)[]]>([
  [
    [[SAME, 'accepted'], [SAME]],
    [0, 1],
  ],
  [
    [[SAME, 'refused'], [SAME]],
    [0, 1],
  ],
  [
    [[SAME, 'lost', 'accepted'], [SAME]],
    [0, 1],
  ],
  [
    [[SAME, 'lost'], [SAME]],
    [0, 0],
  ],
  [
    [[SAME, 'lost'], [undefined]],
    [0, undefined],
  ],
  // Whether the first try was carried out is still not known.
  [
    [[SAME, 'lost', 'refused'], [SAME]],
    [0, 0],
  ],
  [
    [[SAME, 'lost'], [OTHER, 'refused', 'accepted'], [SAME]],
    [0, 1, 0],
  ],
])('the visits %j send the same transfer under the ids %j', async (visits, expected) => {
  localStorage.clear();
  let actionName: string | undefined;
  // Reads `actionName` when called, so the loop can change the answer before each visit.
  const confirm = async () => ({ actionName });
  TestBed.configureTestingModule({ providers: [{ provide: AlertModalController, useValue: { confirm } }] });
  const transfers = TestBed.inject(OpenTransfers);
  const ids: (string | undefined)[] = [];
  for (const [answer, ...tries] of visits) {
    actionName = answer;
    const id = await transfers.identify('to Andrés');
    ids.push(id);
    for (const outcome of tries)
      await transfers.send('to Andrés', id!, OUTCOMES[outcome]).catch(() => undefined);
  }
  expect(ids.map((id) => id && ids.indexOf(id))).toEqual(expected);
  // Another text matches no open transfer, so it gets a fresh id.
  expect(ids).not.toContain(await transfers.identify('to Camila'));
});
