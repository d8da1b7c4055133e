import type { Customer } from '../../world.ts';

/** Every movement of the account counts, and what missions gave. */
export const pointsOf = ({ movements, quib }: Customer) => quib.points + movements.length * 120;

export const levelOf = ({ movements }: Customer) => 1 + Math.floor(movements.length / 5);

/** On the way to the next level, in percent. */
export const progressOf = ({ movements }: Customer) => (movements.length % 5) * 20;
