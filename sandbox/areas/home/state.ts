import { daysAgo } from '../../time.ts';
import type { Start } from '../../world.ts';

export interface HomeState {
  news: News[];
  /** Inbox entries that were answered or closed. */
  read: number[];
}

interface News {
  id: number;
  /** 2 informative, 3 link into the application, 4 link outside. */
  type: number;
  date: number;
  title: string;
  message: string;
  url?: string;
}

export const homeState: Start<HomeState> = (who) => ({
  news: who === 'Laura' ? [newQuib(), bonus()] : [],
  read: [],
});

const newQuib = (): News => ({
  id: 51,
  type: 2,
  date: daysAgo(3),
  title: 'Nuevo Quib',
  message: 'Ya puedes ahorrar monedas en el Quib del Centro Andino.',
});

const bonus = (): News => ({
  id: 52,
  type: 4,
  date: daysAgo(9),
  title: 'Primas bien guardadas',
  message: 'Aprende a separar tu prima en cofres antes de gastarla.',
  url: '/outside/sitio',
});
