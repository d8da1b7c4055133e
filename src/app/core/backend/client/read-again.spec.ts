import { TestBed } from '@angular/core/testing';
import { Loaded } from '../../query/loaded';
import { PagedList } from '../../query/paged-list';
import { QUERY_CLIENT } from '../../query/query';
import { BareFailure } from './failure';
import { isReadAgain, readAgain } from './read-again';

type Read = () => Promise<never>;

it.each<[string, (read: Read) => () => Promise<unknown>]>([
  ['page', (read) => new Loaded('Page.load', read).load],
  ['list', (read) => new PagedList('Page.list', read).renew],
  [
    'query',
    (queryFn) => {
      const queries = TestBed.inject(QUERY_CLIENT);
      return async () => {
        await queries.fetchQuery({ queryKey: ['any'], queryFn }).catch(() => undefined);
        // As after an order: what was known is forgotten.
        await queries.resetQueries();
      };
    },
  ],
])('a %s without an answer is read again by itself, also after several tries', async (_name, start) => {
  const isAgain: boolean[] = [];
  const load = start(async () => {
    isAgain.push(isReadAgain());
    throw new BareFailure(0);
  });
  for (let time = 0; time < 3; time++) await load();
  expect(isAgain).toEqual([false, true, true]);
});

it('means all that is read in one go, also what follows a read of the same kind', () => {
  const isAgain = readAgain(() => [readAgain(isReadAgain), isReadAgain()]);
  expect([...isAgain, isReadAgain()]).toEqual([true, true, false]);
});
