import { TestBed } from '@angular/core/testing';
import { Loaded } from '../../query/loaded';
import { PagedList } from '../../query/paged-list';
import { QUERY_CLIENT } from '../../query/query';
import { BareFailure } from './failure';
import { isStaying, stayWhenLost } from './stay-when-lost';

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
])('only the first read of a %s may end the session, however often it is tried', async (_name, start) => {
  const stays: boolean[] = [];
  const load = start(async () => {
    stays.push(isStaying());
    throw new BareFailure(0);
  });
  for (let time = 0; time < 3; time++) await load();
  expect(stays).toEqual([false, true, true]);
});

it('means all that is read in one go, also what follows a read of the same kind', () => {
  const stays = stayWhenLost(() => [stayWhenLost(isStaying), isStaying()]);
  expect([...stays, isStaying()]).toEqual([true, true, false]);
});
