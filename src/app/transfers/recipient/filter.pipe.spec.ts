import { FilterPipe } from './filter.pipe';

const rows = [
  { displayName: 'Óscar (tío)', contactNumber: '573004445566', contactImageUrl: undefined },
  { displayName: 'andrés', contactNumber: '573123456789', contactImageUrl: 'a.png' },
  { displayName: 'Zoe', contactNumber: '573017654321', contactImageUrl: null },
];

it.each([
  ['', ['andrés', 'Óscar (tío)', 'Zoe']],
  ['(T', ['Óscar (tío)']],
  ['3123', ['andrés']],
  ['.*', []],
])('finds %j', (text, names) => {
  const found = new FilterPipe().transform(rows, text);
  expect(found.map(({ displayName }) => displayName)).toEqual(names);
});
