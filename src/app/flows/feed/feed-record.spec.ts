import { lineOf, pointsOf } from './feed-record';

it('fills the texts of an entry with its fields, whatever markup those hold', () => {
  const record = { subtitle: 'Ahorra <b>%goal%</b> con %name%, %later%', goal: 30000, name: '<img src=x>' };
  expect(lineOf(record, 'subtitle', '')).toBe('Ahorra <b>30.000</b> con &#60;img src=x&#62;, %later%');
  expect(lineOf(record, 'Hola %goal%', '')).toBe('Hola 30.000');
  expect(lineOf(record, undefined, 'otra')).toBe('otra');
  expect(lineOf(record, 'title', null)).toBe('');
});

it.each([
  [{ description: '30 días', points_gained: 2500 }, 2500],
  [{ pts: '1200 pts', points: 5 }, 1200],
  [{ description: '30 días', points: 0 }, undefined],
  [{ description: '30 días', appoint: 7 }, undefined],
])('reads the points of %j', (record, points) => {
  expect(pointsOf(record)).toBe(points);
});
