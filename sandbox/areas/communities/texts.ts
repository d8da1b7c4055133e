import { DAY } from '../../time.ts';

const answer = (category_id: number, category_name: string, Question: string, text: string) => ({
  category_id,
  category_name,
  Question,
  answer: text,
});

/** What members ask about their community. */
export const ANSWERS = [
  answer(
    2,
    'Retiros',
    '¿Cuándo puedo sacar mi dinero?',
    'Cuando quieras. Llega enseguida a tu saldo disponible.',
  ),
  answer(0, 'Tu comunidad', '¿Qué es una comunidad?', 'Un fondo de ahorro que abrimos con un aliado.'),
  answer(0, 'Tu comunidad', '¿Quién cuida mi dinero?', 'Tavlo, igual que el resto de tu saldo.'),
  answer(2, 'Retiros', '¿Tiene costo?', 'No. Meter y sacar dinero es gratis.'),
];

/** What the founders of the first community have claimed. */
export const awardsOf = (community: number, now: number) =>
  community === 21
    ? [
        { value: 25_000, date_transaction: new Date(now - 12 * DAY).toISOString() },
        { value: 10_000, date_transaction: new Date(now - 75 * DAY).toISOString() },
      ]
    : [];
