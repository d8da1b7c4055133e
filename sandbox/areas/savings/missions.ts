export interface Mission {
  mission_id: number;
  description: string;
  subtitle: string;
  hach_url: string;
  progress: number;
  points_gained: number;
  /** The customer may ask for another one in its place. */
  can_change: boolean;
  [placeholder: string]: unknown;
}

const mission = (
  mission_id: number,
  description: string,
  subtitle: string,
  points_gained: number,
  rest: Partial<Mission> = {},
): Mission => ({
  mission_id,
  description,
  subtitle,
  points_gained,
  hach_url: '',
  progress: 0,
  can_change: true,
  ...rest,
});

export const firstMissions = (): Mission[] => [
  mission(1, 'Ahorro del mes', 'Ahorra <b>$%goal%</b>', 150, {
    goal: 50_000,
    progress: 68,
    can_change: false,
  }),
  mission(2, 'Paga con tu tarjeta', 'Llevas 2 de 5 compras', 200, { progress: 40 }),
  mission(3, 'Viste a tu marrano', 'Estrena un accesorio', 80, {
    hach_url: '/outside/metas/hat.svg',
    status: 2,
  }),
];

/** What may come in place of another one, in turn. */
export const OTHER_MISSIONS: Mission[] = [
  mission(4, 'Invita a un amigo', 'Comparte tu código', 300, { hach_url: '/outside/metas/gift.svg' }),
  mission(5, 'Llena una meta', 'Mete plata tres semanas seguidas', 250, { progress: 33 }),
  mission(6, 'Aprende a ahorrar', 'Lee la guía de este mes', 60, { hach_url: '/outside/metas/book.svg' }),
];
