import type { Operations } from '../../operations.ts';

const PLACES = [
  { name: 'Antioquia', cities: ['Medellín', 'Envigado', 'Rionegro'] },
  { name: 'Atlántico', cities: ['Barranquilla', 'Soledad'] },
  { name: 'Bogotá D.C.', cities: ['Bogotá'] },
  { name: 'Cundinamarca', cities: ['Chía', 'Soacha', 'Zipaquirá'] },
  { name: 'Valle del Cauca', cities: ['Cali', 'Palmira'] },
];

/** The first department is 1, its cities are 101, 102 … */
const states = PLACES.map(({ name, cities }, index) => ({
  id: index + 1,
  name,
  cities: cities.map((city, at) => ({ id: (index + 1) * 100 + at + 1, name: city })),
}));

export const placeOf = (state_id?: number, city_id?: number) => {
  const state = states.find(({ id }) => id === state_id);
  return { state_name: state?.name, city_name: state?.cities.find(({ id }) => id === city_id)?.name };
};

export const placeOperations: Operations = {
  'GET signup/locations/states': () => states.map(({ id, name }) => ({ id, name })),
  ...Object.fromEntries(
    states.map(({ id, cities }) => [`GET signup/locations/states/${id}/cities`, () => cities]),
  ),
};
