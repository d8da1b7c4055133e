import { rowGroups } from './row-groups';

it('puts a heading wherever it changes, and cuts what is long', () => {
  const months = ['mar', 'mar', 'mar', 'feb', 'mar'];
  expect(rowGroups(months, (month) => month, 2)).toEqual([
    { heading: 'mar', start: 0, items: ['mar', 'mar'] },
    { heading: undefined, start: 2, items: ['mar'] },
    { heading: 'feb', start: 3, items: ['feb'] },
    { heading: 'mar', start: 4, items: ['mar'] },
  ]);
});
