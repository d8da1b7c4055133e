/*
 * Makes up the cash points of the city and answers searches among them. When the module loads,
 * each district gets one point of each entry in KINDS, 72 in all, and this list is shared by all
 * requests. The polygon search narrows it by third party alone, while the text search filters,
 * measures, sorts and cuts out a page, working on copies. The lists of types and services are open
 * to callers who are not signed in.
 */
import { type Call, type Operations, pageOf, signedIn } from '../../../operations.ts';

interface Place {
  latitude: number;
  longitude: number;
}

/**
 * The position of a district in this list decides the ids, addresses and layout of its points, so
 * a new one belongs at the end; anywhere else it would renumber those after it.
 */
const DISTRICTS: Record<string, Place> = {
  'La Candelaria': { latitude: 4.597, longitude: -74.0735 },
  'San Victorino': { latitude: 4.6015, longitude: -74.0805 },
  'Los Mártires': { latitude: 4.6052, longitude: -74.0892 },
  'Ciudad Jardín': { latitude: 4.5868, longitude: -74.0912 },
  'La Macarena': { latitude: 4.6138, longitude: -74.0667 },
  Teusaquillo: { latitude: 4.6262, longitude: -74.0765 },
  'Puente Aranda': { latitude: 4.6166, longitude: -74.1045 },
  Chapinero: { latitude: 4.6428, longitude: -74.0632 },
  Salitre: { latitude: 4.6562, longitude: -74.1072 },
  'Siete de Agosto': { latitude: 4.6589, longitude: -74.0725 },
  Engativá: { latitude: 4.6805, longitude: -74.1015 },
  Andino: { latitude: 4.6668, longitude: -74.0531 },
};

/**
 * There is no entry for the seventh day.
 */
const WEEK = [
  ...[1, 2, 3, 4, 5].map((day_of_week) => ({ day_of_week, open_time: '08:00', close_time: '18:00' })),
  { day_of_week: 6, open_time: '09:00', close_time: '14:00' },
];

/** One of each in every district: how it lies there, and what it offers. */
const KINDS = [
  { type: 1, name: 'QUIB CENTRO COMERCIAL', east: 0, north: 0, quibs_quantity: 2 },
  { type: 2, name: 'EFECTY', east: 0.0042, north: 0.0018, withdrawal_limit: 500_000, third_party_id: 1 },
  {
    type: 2,
    name: 'TIENDA ALIADA',
    east: -0.0036,
    north: -0.0028,
    withdrawal_limit: 150_000,
    third_party_id: 2,
  },
  { type: 3, name: 'DROGUERÍA', east: 0.0024, north: -0.0034 },
  { type: 4, name: 'DOÑA MARTHA', east: -0.0018, north: 0.0036, isAlwaysOpen: true },
  { type: 5, name: 'QUIB VISA', east: 0.0058, north: 0.0049, quibs_quantity: 1 },
];

const POINTS = Object.entries(DISTRICTS).flatMap(([district, { latitude, longitude }], row) => {
  // No two districts look alike.
  const [right, up] = [Math.cos(row * 2), Math.sin(row * 2)];
  return KINDS.map(({ name, east, north, isAlwaysOpen, ...kind }, column) => ({
    ...kind,
    id: row * 10 + column + 1,
    name: `${name} ${district.toUpperCase()}`,
    address: `Carrera ${7 + row * 3} # ${20 + row * 4}-${10 + column * 7}, Bogotá`,
    latitude: latitude + north * right + east * up,
    longitude: longitude + east * right - north * up,
    schedules: isAlwaysOpen ? undefined : WEEK,
  }));
});

/**
 * The place in this list plus one is the type used in KINDS, so the order matters.
 */
const TYPES = ['Quib', 'Corresponsal', 'Comercio aliado', 'Aliado persona natural', 'Quib Visa'];

/** In metres. */
const distance = (one: Place, other: Place) =>
  Math.round(Math.hypot(one.latitude - other.latitude, one.longitude - other.longitude) * 111_320);

/**
 * NFD splits an accented letter into the letter and its mark, and the marks are then dropped:
 * "DROGUERÍA" becomes "drogueria", and "DOÑA" becomes "dona".
 */
const bare = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

interface Search {
  search_text: string;
  items_per_page: number;
  page: number;
  user_location: Place;
}

export const mapOperations: Operations = {
  'GET maps/locations/locationtypes': () =>
    TYPES.map((description, index) => ({ id: index + 1, description })),
  'GET maps/locations/locationservices': () => [
    { id: 1, description: 'Retiros' },
    { id: 2, description: 'Depósitos' },
  ],
  ...signedIn({
    'POST maps/locations/polygon': (_me, { body }: Call<{ third_party_id?: number }>) =>
      POINTS.filter(
        (point) => body.third_party_id === undefined || point.third_party_id === body.third_party_id,
      ),
    'POST maps/locations/text': (_me, { body }: Call<Search>) => {
      const { search_text, items_per_page, page, user_location } = body;
      // Both sides go through bare, so neither accents nor capitals matter, and an empty text
      // finds every point. The distance is added to a copy, since it depends on who asks and
      // POINTS is shared.
      const found = POINTS.filter(({ name, address }) =>
        bare(`${name} ${address}`).includes(bare(search_text)),
      )
        .map((point) => ({ ...point, distance: distance(point, user_location) }))
        .sort((one, other) => one.distance - other.distance);
      return { locations: pageOf(found, { page_number: page, items_per_page }) };
    },
  }),
};
