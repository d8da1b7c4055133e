import { type Call, checkPin, refuse, signedIn } from '../../operations.ts';
import { levelOf, pointsOf } from './quib-level.ts';

interface Reward {
  redemption_id: number;
  /** 1 something to wear, 2 told by its own text, 3 and 4 sent by e-mail. */
  redemption_type: number;
  value: number;
  description: string;
  picture: string;
  level: number;
  detail?: string[];
  imageurl?: string;
}

const REWARDS: Reward[] = [
  {
    redemption_id: 1,
    redemption_type: 1,
    value: 800,
    description: 'Sombrero vueltiao para tu marrano',
    picture: 'hat',
    level: 1,
  },
  {
    redemption_id: 2,
    redemption_type: 3,
    value: 2500,
    description: '<b>Bono de cine</b> para dos personas',
    picture: 'gift',
    level: 1,
    imageurl: '/outside/metas/gift.svg',
    detail: [
      'Sirve en todas las salas del país, de lunes a jueves.',
      'Tienes 30 días para usarlo desde que lo recibes.',
      'Te llega al correo de tu cuenta.',
    ],
  },
  {
    redemption_id: 3,
    redemption_type: 2,
    value: 1200,
    description: 'Doble puntaje en tu próxima misión',
    picture: 'medal',
    level: 1,
  },
  {
    redemption_id: 4,
    redemption_type: 4,
    value: 4000,
    description: 'Bono de mercado de $20.000',
    picture: 'shop',
    level: 1,
  },
  {
    redemption_id: 5,
    redemption_type: 3,
    value: 9000,
    description: 'Audífonos inalámbricos',
    picture: 'phone',
    level: 12,
  },
];

interface Sent {
  redemption_id: number | string;
  redemption_type: number | string;
  pin: string;
}

export const rewardOperations = signedIn({
  'GET quib/getUserRedemptions': (me) =>
    REWARDS.map(({ picture, level, ...reward }) => ({
      ...reward,
      hach_icon: `/outside/metas/${picture}.svg`,
      blocked: levelOf(me) < level,
      block_to_level: level,
    })),
  'POST quib/setRedemptions': (me, { body }: Call<Sent>) => {
    const reward = REWARDS.find(({ redemption_id }) => redemption_id === Number(body.redemption_id));
    if (reward?.redemption_type !== Number(body.redemption_type) || levelOf(me) < reward.level)
      throw refuse(409, 'CONFLICT', 'Premio no disponible|Este premio ya no está disponible.');
    checkPin(me, body.pin);
    if (pointsOf(me) < reward.value)
      throw refuse(409, 'CONFLICT', 'Te faltan puntos|Completa misiones para alcanzar este premio.');
    me.quib.points -= reward.value;
    return { status: true };
  },
});
