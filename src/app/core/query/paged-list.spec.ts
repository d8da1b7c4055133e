import { PagedList } from './paged-list';

it('asks again for a failed page and ends at an empty one', async () => {
  const answers = [['a', 'b'], new Error('no connection'), ['c'], []];
  const asked: number[] = [];
  const list = new PagedList<string>(async (page) => {
    asked.push(page);
    const answer = answers.shift()!;
    if (answer instanceof Error) throw answer;
    return answer;
  });

  await list.reload();
  await expect(list.more()).rejects.toThrow('no connection');
  await Promise.all([list.more(), list.more()]);
  await list.more();
  await list.more();

  expect(asked).toEqual([1, 2, 2, 3]);
  expect([list.items(), list.isComplete()]).toEqual([['a', 'b', 'c'], true]);
});

it('drops the answer of an older load', async () => {
  const answers: ((items: string[]) => void)[] = [];
  const list = new PagedList<string>(() => new Promise((resolve) => answers.push(resolve)));
  const loads = [list.reload(), list.reload()];

  answers[1](['new']);
  answers[0](['old']);
  await Promise.all(loads);

  expect(list.items()).toEqual(['new']);
});
