import { byCategory } from './answers';

it('puts questions in the order of their categories, under the latest name of each', () => {
  const given = [
    [2, 'Old', 'a'],
    [0, 'First', 'b'],
    [-1, 'Hidden', 'x'],
    [2, 'New', 'c'],
    [1.5, 'Hidden', 'y'],
  ] as const;
  const items = given.map(([category_id, category_name, Question]) => ({
    category_id,
    category_name,
    Question,
    answer: '',
  }));
  expect(byCategory(items).map((item) => [item.category_name, item.Question])).toEqual([
    ['First', 'b'],
    ['New', 'a'],
    ['New', 'c'],
  ]);
});
