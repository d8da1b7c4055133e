import { readFileSync } from 'node:fs';

/** One layer of the piggy's picture, as the application draws it. */
export interface Layer {
  accessory_id: number;
  category_id: number;
  accessory_hash: string;
  ordering: number;
  base_color?: string;
  enabled: boolean;
}

const read = (file: string) => readFileSync(new URL(file, import.meta.url), 'utf8');

const clothes = read('wardrobe.svg');
const piece = (name: string) => new RegExp(`^<g data-name="${name}"[^]*?^</g>`, 'm').exec(clothes)![0];

const quib = read('../../../artwork/quib-front.svg').replace(/<svg[^>]*>|<title>.*<\/title>|<\/svg>/g, '');
const between = (start: string, end: string) => quib.slice(quib.indexOf(start), quib.indexOf(end));
const sprout = between('<g data-name="sprout"', '<g data-name="cheeks"');
const eyes = between('<g data-name="eyes"', '<path data-name="mouth"');
const trotters = between('<g data-name="feet"', '<g data-name="ears"');
const body = [sprout, eyes, trotters].reduce((rest, part) => rest.replace(part, ''), quib);

const hat = read('../../../artwork/hat.svg').replace(/<svg[^>]*>|<title>.*<\/title>|<\/svg>/g, '');

/** Light, shade, dark, snout, shine and cheeks. */
const PINK = ['#FFB8AA', '#F79A8C', '#E0746A', '#F48A7E', '#FFD9CF', '#FF7F78'];
const COLOURS = {
  rosa: PINK,
  menta: ['#B7EBD2', '#93D6B6', '#5FAE8C', '#7CC7A4', '#DDF7EB', '#5FAE8C'],
  cielo: ['#B5DDF7', '#8FC4E8', '#5C98C4', '#79B2DC', '#DCF0FC', '#5C98C4'],
  lila: ['#D9C6F7', '#BFA5E8', '#9070C0', '#AC8DDC', '#EEE4FD', '#9070C0'],
  oro: ['#FCE08A', '#F2C65A', '#C8922C', '#E6B046', '#FFF3C9', '#D99B3A'],
};

const dyed = (drawing: string, colour: string[]) =>
  PINK.reduce((drawn, pink, at) => drawn.replaceAll(pink, colour[at]!), drawing);

/** The application colours what is written like this; these colours stay. */
const fast = (drawing: string) => drawing.replaceAll('#001B24', 'rgb(0 27 36)').replaceAll('#fff', 'white');

const bodies = Object.entries(COLOURS).map(([name, colour]) => [`cuerpo-${name}`, dyed(body, colour)]);
const wholes = Object.entries(COLOURS).map(([name, colour]) => [
  `color-${name}`,
  dyed(trotters + body + eyes, colour),
]);

const DRAWINGS: Record<string, string> = {
  ...Object.fromEntries([...bodies, ...wholes]),
  patas: piece('trotters'),
  'ojos-abiertos': fast(eyes),
  'ojos-dormilones': piece('sleepy'),
  'ojos-felices': piece('happy'),
  'gafas-lectura': piece('reading'),
  'gafas-sol': piece('sunglasses'),
  brote: sprout,
  sombrero: `<g transform="translate(120 70) scale(.5) translate(-120 -220)">${hat}</g>`,
  gorra: piece('cap'),
  corona: piece('crown'),
  corbatin: piece('bow-tie'),
  bufanda: piece('scarf'),
  medalla: piece('medal'),
  heroe: piece('cape') + trotters + body + piece('mask') + eyes,
  astronauta: trotters + body + piece('suit') + eyes + piece('helmet'),
};

/** Every layer fills the frame that the application draws on. */
export const frame = (drawing: string, viewBox = '-10.8 -12 261.7 244') =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="373" viewBox="${viewBox}" fill="none">${drawing}</svg>`;

/** Where to look for what is worn, by category. */
const CLOSE_UP: Record<string, string> = {
  2: '32 42 176 164',
  3: '44 58 152 142',
  4: '52 -28 136 127',
  5: '52 146 136 110',
};

/** A piece of clothing from near, for the list to choose from. */
export function closeUpOf(name: string): string | undefined {
  const category = CATEGORIES.find(([, , ...names]) => names.some((one) => one.endsWith(name)))?.[0];
  const drawing = drawingOf(name);
  return drawing && frame(drawing, CLOSE_UP[category ?? 0]);
}

export const drawingOf = (name: string): string | undefined => DRAWINGS[name];

const addressOf = (name: string) => `/outside/quib/${name}.svg`;

/** By the id of their category: the icon, and what there is to wear; what follows a "!" is for higher levels. */
const CATEGORIES: [id: number, icon: string, ...names: string[]][] = [
  [1, 'palette', 'color-rosa', 'color-menta', 'color-cielo', 'color-lila', '!color-oro'],
  [3, 'eye', 'ojos-abiertos', 'ojos-felices', 'ojos-dormilones'],
  [2, 'eyeglasses', 'gafas-lectura', 'gafas-sol'],
  [4, 'baseball-cap', 'brote', 'sombrero', 'gorra', '!corona'],
  [5, 't-shirt', 'corbatin', 'bufanda', '!medalla'],
  [6, 'mask-happy', 'heroe', 'astronauta'],
];

/** Arms and legs come with the colour. */
const TROTTERS = 100;
/** Who lies above whom. */
const ORDER = [TROTTERS, 1, 3, 2, 5, 4, 6];

const layer = (accessory_id: number, category_id: number, name: string): Layer => ({
  accessory_id,
  category_id,
  accessory_hash: addressOf(name.replace('!', '')),
  ordering: ORDER.indexOf(category_id) + 1,
  enabled: !name.startsWith('!'),
});

export const quibCategories = CATEGORIES.map(([category_id, icon], at) => ({
  category_id,
  category_hash: `/outside/quib/icono-${icon}.svg`,
  category_order: at + 1,
}));

const layersIn = (category: number): Layer[] => {
  const [, , ...names] = CATEGORIES.find(([id]) => id === category) ?? [0, ''];
  return names.map((name, at) => layer(category * 10 + at, category, name));
};

/** To choose from; what is then worn comes with `layersOf`. */
export const accessoriesOf = (category: number): Layer[] =>
  layersIn(category).map((one) => ({
    ...one,
    accessory_hash: one.accessory_hash.replace('/quib/', '/quib/cerca-'),
  }));

/** What wearing an accessory brings. */
export function layersOf(category: number, accessory: number): Layer[] {
  const chosen = layersIn(category).find(({ accessory_id }) => accessory_id === accessory);
  if (!chosen?.enabled || category !== 1) return chosen?.enabled ? [chosen] : [];
  const colour = chosen.accessory_hash.match(/color-(\w+)/)![1] as keyof typeof COLOURS;
  const base_color = COLOURS[colour][0];
  return [
    { ...layer(accessory, 1, `cuerpo-${colour}`), base_color },
    { ...layer(1000, TROTTERS, 'patas'), base_color },
  ];
}

/** How a piggy comes into the world. */
export const firstLook = (): Layer[] => [
  ...layersOf(1, 10),
  { ...layersOf(3, 30)[0]!, base_color: PINK[0] },
  ...layersOf(4, 40),
];
