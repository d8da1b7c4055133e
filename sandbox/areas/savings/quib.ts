import { type Call, join, signedIn } from '../../operations.ts';
import type { Customer } from '../../world.ts';

/** What other customers may see of one. */
const avatar = ({ id, phone, names, lastNames }: Customer) => ({
  id,
  phone_number: phone,
  avatar_url: '/assets/images/tavlo-icon-quib.png',
  names,
  last_names: lastNames,
});

export const quibOperations = join(
  {
    'POST quib/getAvatarInfo': (
      { body }: Call<{ user_ids: string[]; phone_numbers: string[] }>,
      { customers },
    ) =>
      customers
        .filter(({ id, phone }) => body.user_ids.includes(id) || body.phone_numbers.includes(phone))
        .map(avatar),
  },
  signedIn({
    'GET quib/getAvatarInfo': (me) => [avatar(me)],
    'GET quib/getUserInfo': (me) => ({
      avatar_url: avatar(me).avatar_url,
      level: 1 + Math.floor(me.movements.length / 5),
      points: me.movements.length * 120,
      level_progress: (me.movements.length % 5) * 20,
    }),
    'GET quib/getUserQuibPng': () => ({ quib_hash: '/outside/quib.svg' }),
  }),
);
