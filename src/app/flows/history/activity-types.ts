import type { ActivityItem } from '@core/backend/savings/pocket.types';

type Place = 'name_vault' | 'name_goal' | 'available';

/** By `type_activite`: where the money came from, and where it went. */
const TYPE_ACTIVITY: Record<string, [from: Place, to: Place, isPutIn: boolean] | undefined> = {
  'Carga de cofre': ['available', 'name_vault', true],
  'Descarga de cofre': ['name_vault', 'available', false],
  'Carga de meta': ['available', 'name_goal', true],
  'Descarga de meta': ['name_goal', 'available', false],
  'Carga meta cofre': ['name_vault', 'name_goal', true],
  'Descarga de meta cofre': ['name_goal', 'name_vault', false],
  'Carga de comunidad': ['available', 'name_vault', true],
  'Descarga de comunidad': ['name_vault', 'available', false],
  'Carga meta comunidad': ['name_vault', 'name_goal', true],
  // The backend writes two blanks.
  'Descarga de  meta comunidad': ['name_goal', 'name_vault', false],
};

const GREEN = { src: 'assets/images/historial/Layer-green.png', alt: 'FlechaMeter' };
const RED = { src: 'assets/images/historial/flecha_horizontal_roja.png', alt: 'FlechaSacar' };

/** Nothing for a kind of movement that is not known. */
export function wayOf(item: ActivityItem) {
  const way = TYPE_ACTIVITY[item.type_activite];
  if (!way) return undefined;
  const [from, to, isPutIn] = way;
  const name = (place: Place) => (place === 'available' ? 'Saldo disponible' : item[place]);
  return { from: name(from), to: name(to), arrow: isPutIn ? GREEN : RED };
}

const VAULT = { src: 'assets/images/historial/cofre-cerrado.png', alt: 'Cofre Cerrado' };
const GOAL = { src: 'assets/images/metas/2_meta.png', alt: 'Diana' };

/** By `type_query`. */
export const ACTIVITY_PICTURES: Record<number, typeof VAULT | undefined> = { 0: VAULT, 1: GOAL, 3: GOAL };
