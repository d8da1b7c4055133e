import type { QuibAccessory } from '@core/backend/savings/quib.types';
import { dress, keptOf, layersOf, type Look, lookOf, undress } from './look';

const layer = (accessory_id: number, category_id: number, base_color?: string): QuibAccessory => ({
  accessory_id,
  category_id,
  base_color,
  accessory_hash: '',
  ordering: [100, 1, 3, 2, 5, 4, 6].indexOf(category_id),
});
const [pink, eyes, arms] = [layer(10, 1, '#pink'), layer(30, 3, '#pink'), layer(99, 100, '#pink')];
const [glasses, sunglasses, hat, hero] = [layer(20, 2), layer(21, 2), layer(40, 4), layer(60, 6)];
const plain = lookOf([pink, eyes, arms]);

const ids = (look: Look) => layersOf(look).map(({ accessory_id }) => accessory_id);

it.each<[name: string, look: Look, shown: number[]]>([
  [
    'one accessory in place of another of its kind',
    dress(dress(plain, [glasses]), [sunglasses]),
    [99, 10, 30, 21],
  ],
  ['one accessory less', undress(dress(dress(plain, [glasses]), [hat]), 2), [99, 10, 30, 40]],
  ['always a colour', undress(plain, 1), [99, 10, 30]],
  ['a costume alone', dress(plain, [hero]), [60]],
  ['what was worn before a costume', undress(dress(dress(plain, [hat]), [hero]), 6), [99, 10, 30, 40]],
  ['what the backend keeps below a costume', undress(lookOf([hero, pink, eyes, arms]), 6), [99, 10, 30]],
  ['glasses in place of a costume', dress(dress(plain, [hero]), [glasses]), [99, 10, 30, 20]],
  ['no less without a costume to take off', undress(dress(plain, [hat]), 6), [99, 10, 30, 40]],
  ['a costume with nothing below', undress(lookOf([hero]), 6), [60]],
  ['a body in place of such a costume', dress(dress(lookOf([hero]), [glasses]), [pink, arms]), [99, 10, 20]],
])('shows %s', (_, look, shown) => {
  expect(ids(look)).toEqual(shown);
});

it('dyes eyes and arms with the body, also while a costume hides them', () => {
  const mint = dress(plain, [layer(11, 1, '#mint')]);
  for (const look of [mint, undress(dress(mint, [hero]), 6)])
    expect(layersOf(look).map(({ base_color }) => base_color)).toEqual(['#mint', '#mint', '#mint']);
});

it('takes a costume off another day', () => {
  const kept = lookOf(keptOf(dress(plain, [hero])));
  expect(ids(kept)).toEqual([60]);
  expect(ids(undress(kept, 6))).toEqual([99, 10, 30]);
});
