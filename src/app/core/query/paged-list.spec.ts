import { signal } from '@angular/core';
import { inPages, type ListPage, PagedList } from './paged-list';

it('asks again for a failed page and ends at an empty one', async () => {
  const answers = [['a', 'b'], new Error('no connection'), ['c'], []];
  const asked: number[] = [];
  const list = new PagedList<string>('List', async (page) => {
    asked.push(page);
    const items = answers.shift()!;
    if (items instanceof Error) throw items;
    return { items };
  });

  await list.reload();
  await list.more();
  expect([list.items(), list.failure()]).toEqual([['a', 'b'], new Error('no connection')]);
  await Promise.all([list.more(), list.more()]);
  expect(list.failure()).toBeUndefined();
  await list.more();
  await list.more();

  expect(asked).toEqual([1, 2, 2, 3]);
  expect([list.items(), list.isComplete()]).toEqual([['a', 'b', 'c'], true]);
});

it('ends as soon as everything is there, when the backend says how much that is', async () => {
  const list = new PagedList<string>('List', async (page) => ({ items: [`${page}`], total: 2 }));
  await list.more();
  expect(list.isComplete()).toBe(false);
  await list.more();
  expect([list.items(), list.isComplete()]).toEqual([['1', '2'], true]);
});

it.each([
  [[2, 0, 1], 3],
  [[2, 0, 0, 1], 3],
])('reads on past one empty page where the backend counts more: %j', async (sizes, asked) => {
  let page = 0;
  const list = new PagedList('List', async () => ({
    items: Array.from({ length: sizes[page++]! }, (_, at) => `${page}.${at}`),
    total: 3,
  }));
  while (!list.isComplete()) await list.more();
  expect(page).toBe(asked);
});

it('drops the answer of an older load', async () => {
  const answers: ((page: ListPage<string>) => void)[] = [];
  const list = new PagedList<string>('List', () => new Promise((resolve) => answers.push(resolve)));
  const loads = [list.reload(), list.reload()];

  answers[1]({ items: ['new'] });
  answers[0]({ items: ['old'] });
  await Promise.all(loads);

  expect(list.items()).toEqual(['new']);
});

it('shows nothing outdated when it cannot be read again', async () => {
  const answers = [Promise.resolve({ items: ['old'] }), Promise.reject(new Error('no connection'))];
  const list = new PagedList<string>('List', () => answers.shift()!);
  await list.reload();
  await list.reload();
  expect([list.items(), list.failure()]).toEqual([undefined, new Error('no connection')]);
});

it('does not shrink while a lasting list is renewed, and ends with nothing of before', async () => {
  let world = ['a', 'b', 'c', 'd', 'e'];
  const shown: unknown[] = [];
  const fetch = async (page: number) => {
    shown.push(list.items());
    return { items: world.slice((page - 1) * 2, page * 2), total: world.length };
  };
  const list = new PagedList<string>('List', fetch, { isLasting: true });
  while (!list.isComplete()) await list.more();
  world = ['new', 'a', 'b', 'd', 'e'];
  shown.length = 0;
  await list.reload();
  while (!list.isComplete()) await list.more();
  expect(shown).toEqual([
    ['a', 'b', 'c', 'd', 'e'],
    ['new', 'a', 'c', 'd'],
    ['new', 'a', 'b', 'd'],
  ]);
  expect(list.items()).toEqual(world);
});

it('neither repeats nor misses what has moved to another page', async () => {
  const world = [5, 4, 3, 2, 1].map((id) => ({ id }));
  const list = new PagedList('List', async (page) => ({ items: world.slice((page - 1) * 2, page * 2) }));
  const shown = () => list.items()?.map(({ id }) => id);
  const remove = (gone: number) => {
    world.splice(
      world.findIndex(({ id }) => id === gone),
      1,
    );
    list.remove({ id: gone });
  };
  await list.more();
  world.unshift({ id: 6 });
  await list.more();
  expect(shown()).toEqual([5, 4, 3]);
  remove(4);
  while (!list.isComplete()) await list.more();
  expect(shown()).toEqual([5, 3, 2, 1]);

  await list.reload();
  remove(6);
  remove(5);
  while (!list.isComplete()) await list.more();
  expect(shown()).toEqual([3, 2, 1]);

  world.push({ id: 0 }, { id: -1 });
  await list.reload();
  const next = list.more();
  remove(3);
  await next;
  while (!list.isComplete()) await list.more();
  expect(shown()).toEqual([2, 1, 0, -1]);
});

it('shows a list at hand page by page, and another one from its start', () => {
  const all = signal(['a', 'b', 'c']);
  const list = inPages(all, 2);
  expect([list.items(), list.isComplete()]).toEqual([['a', 'b'], false]);
  list.more();
  expect([list.items(), list.isComplete()]).toEqual([['a', 'b', 'c'], true]);
  all.set(['d', 'e', 'f']);
  expect([list.items(), list.isComplete()]).toEqual([['d', 'e'], false]);
});

it('takes null for an empty list', async () => {
  const list = new PagedList<string>('List', async () => ({ items: null as unknown as string[] }));
  await list.more();
  expect([list.isEmpty(), list.failure()]).toEqual([true, undefined]);
});

it('takes an answer without a list for a failure, not for an empty list', async () => {
  const reason = { code: 'X', message: 'Hoy no|Intenta más tarde.' };
  const list = new PagedList<string>('List', async () => reason as unknown as ListPage<string>);
  await list.more();
  expect([list.items(), list.failure()]).toMatchObject([undefined, { error: reason }]);
});
