import { type Operations, refuse } from '../../operations.ts';

const PLACES = [
  { name: 'Antioquia', cities: ['Medellín', 'Envigado', 'Rionegro'] },
  { name: 'Atlántico', cities: ['Barranquilla', 'Soledad'] },
  { name: 'Bogotá D.C.', cities: ['Bogotá'] },
  { name: 'Cundinamarca', cities: ['Chía', 'Soacha', 'Zipaquirá'] },
  { name: 'Valle del Cauca', cities: ['Cali', 'Palmira'] },
];

/** The first department is "01", its cities are "01001", "01002" … */
const states = PLACES.map(({ name, cities }, index) => ({
  id: `0${index + 1}`,
  name,
  cities: cities.map((city, at) => ({ id: `0${index + 1}00${at + 1}`, name: city })),
}));

/** The names of a city and its department. */
export function placeOf(state_id?: string, city_id?: string) {
  const state = states.find(({ id }) => id === state_id);
  const city = state?.cities.find(({ id }) => id === city_id);
  if (!state || !city) throw refuse(409, 'NOT_FOUND', 'Hay un problema|Esta ciudad no existe.');
  return { state_name: state.name, city_name: city.name };
}

export const placeOperations: Operations = {
  'GET signup/locations/states': () => states.map(({ id, name }) => ({ id, name })),
  ...Object.fromEntries(
    states.map(({ id, cities }) => [`GET signup/locations/states/${id}/cities`, () => cities]),
  ),
};
