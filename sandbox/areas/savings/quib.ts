import { type Call, join, signedIn } from '../../operations.ts';
import type { Customer } from '../../world.ts';
import { OTHER_MISSIONS } from './missions.ts';
import { levelOf, pointsOf, progressOf } from './quib-level.ts';
import { rewardOperations } from './rewards.ts';
import { accessoriesOf, type Layer, layersOf, quibCategories } from './wardrobe.ts';

/** What other customers may see of one. */
const avatar = ({ id, phone, names, lastNames }: Customer) => ({
  id,
  phone_number: phone,
  avatar_url: '/assets/images/tavlo-icon-quib.png',
  names,
  last_names: lastNames,
});

interface Look {
  accessories_list: Layer[];
  quib_png_64_bist: string;
}

export const quibOperations = join(
  rewardOperations,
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
      level: levelOf(me),
      points: pointsOf(me),
      level_progress: progressOf(me),
    }),
    'GET quib/getUserQuibPng': ({ id }) => ({ quib_hash: `/outside/quib/retrato-${id}.svg` }),
    'GET quib/shareQuib': () => ({ status: true }),

    'GET quib/getUserQuib': ({ quib }) => quib.look,
    'GET quib/getQuibCategories': () => quibCategories,
    'POST quib/getQuibAccessories': (_, { body }: Call<{ category_id: number }>) =>
      accessoriesOf(body.category_id),
    'POST quib/getQuibAccessoriesById': (_, { body }: Call<{ category_id: number; accessory_id: number }>) =>
      layersOf(body.category_id, body.accessory_id),
    'POST quib/setUserQuib': ({ quib }, { body }: Call<Look>) => {
      quib.look = body.accessories_list;
      quib.picture = body.quib_png_64_bist;
      return { status: true };
    },

    'GET quib/getUserMissions': ({ quib }) => quib.missions,
    'POST quib/changeUserMission': ({ quib }, { body }: Call<{ mission_id: number }>) => {
      const at = quib.missions.findIndex(({ mission_id }) => mission_id === body.mission_id);
      const next = OTHER_MISSIONS.find(({ mission_id }) =>
        quib.missions.every((mission) => mission.mission_id !== mission_id),
      );
      if (at < 0 || !next) return { status: false };
      quib.missions[at] = next;
      return { status: true };
    },
  }),
);
