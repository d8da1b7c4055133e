/** How the backend numbers the states of a top-up; any other has no name, and the colour of one that waits. */
const STATES: Record<number, { name: string; tone: string } | undefined> = {
  1: { name: 'Creada', tone: 'text-warning' },
  2: { name: 'Aprobada', tone: 'text-success' },
  3: { name: 'Rechazada', tone: 'text-danger' },
  6: { name: 'Fallida', tone: 'text-danger' },
  8: { name: 'Pendiente', tone: 'text-warning' },
  15: { name: 'Pendiente', tone: 'text-warning' },
};

export const topUpState = (id: number) => STATES[id] ?? { name: '', tone: 'text-warning' };
