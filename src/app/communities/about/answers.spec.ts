import { byCategory } from './answers';

const item = (category_id: number, Question: string, category_name = `C${category_id}`) => ({
  category_id,
  category_name,
  Question,
  answer: '',
});

it('groups questions by the number of their category, under its latest name', () => {
  const groups = byCategory([
    item(2, 'a', 'Old'),
    item(0, 'b'),
    item(-1, 'x'),
    item(2, 'c', 'New'),
    item(5, 'd'),
  ]);
  const shown = groups.map(({ category_name, questions }) => [
    category_name,
    ...questions.map(({ Question }) => Question),
  ]);
  expect(shown).toEqual([
    ['C0', 'b'],
    ['New', 'a', 'c'],
    ['C5', 'd'],
  ]);
});
