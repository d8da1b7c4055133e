/** Metres east and north of the middle of the city. */
type Spot = readonly [east: number, north: number];

export interface Layer {
  colour: string;
  /** In metres; a surface has none. */
  width?: number;
  lines: Spot[][];
}

export const GROUND = '#F3F8F5';
const REACH = 13_000;
const TURN = (-14 * Math.PI) / 180;

/** The grid of streets stands a little turned. */
const turned = ([east, north]: Spot): Spot => [
  east * Math.cos(TURN) - north * Math.sin(TURN),
  east * Math.sin(TURN) + north * Math.cos(TURN),
];

/** Parallel streets from one end of the city to the other; the distances between them repeat. */
function streets(distances: number[], isAcross: boolean): Spot[][] {
  const lines: Spot[][] = [];
  for (let at = -REACH, count = 0; at < REACH; at += distances[count++ % distances.length]!)
    lines.push([-REACH, REACH].map((end) => turned(isAcross ? [end, at] : [at, end])));
  return lines;
}

/** A way from west to east that follows a curve. */
const curve = (northOf: (east: number) => number): Spot[] =>
  Array.from({ length: 131 }, (_, step) => step * 200 - REACH).map((east) => [east, northOf(east)]);

const park = (east: number, north: number, width: number, height: number): Spot[] =>
  (
    [
      [0, 0],
      [width, 0],
      [width, height],
      [0, height],
      [0, 0],
    ] as const
  ).map(([right, up]) => turned([east + right, north + up]));

/** Parks repeat every few kilometres. */
const parks = [-3, -2, -1, 0, 1, 2, 3].flatMap((column) =>
  [-3, -2, -1, 0, 1, 2, 3].flatMap((row) => [
    park(column * 3700 + 420, row * 3300 - 260, 490, 510),
    park(column * 3700 - 1310, row * 3300 + 1180, 330, 300),
    park(column * 3700 - 640, row * 3300 - 1350, 140, 300),
  ]),
);

const river = curve((east) => 700 * Math.sin(east / 2100) + 300 * Math.cos(east / 900) - 900);
const diagonals = [
  curve((east) => 0.55 * east + 500 * Math.sin(east / 3000) + 300),
  curve((east) => -0.4 * east + 400 * Math.sin(east / 2500) + 4200),
];

/** A city without names, from the ground up. */
export const CITY: Layer[] = [
  { colour: '#E8F0EC', width: 17, lines: streets([122, 160, 122, 185, 122], true) },
  { colour: '#E8F0EC', width: 17, lines: streets([155], false) },
  { colour: '#D3EFDF', lines: parks },
  { colour: '#D3EFDF', width: 72, lines: [river] },
  { colour: '#BFE3DA', width: 22, lines: [river] },
  { colour: '#FFFFFF', width: 32, lines: [...streets([1085], false), ...streets([1090], true)] },
  { colour: '#DDE8E2', width: 50, lines: diagonals },
  { colour: '#FFFFFF', width: 43, lines: diagonals },
];
