import { type Call, join, refuse, signedIn } from '../../operations.ts';
import type { Customer } from '../../world.ts';
import { OTHER_MISSIONS } from './missions.ts';
import { levelOf, pointsOf, progressOf } from './quib-level.ts';
import { isDrawn } from './quib-pictures.ts';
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

function available(layers: Layer[]): Layer[] {
  if (!layers.length) throw refuse(409, 'NOT_FOUND', 'Hubo un problema|Este accesorio no está disponible.');
  return layers;
}

/** One layer of each category, and the picture that they make. */
function checkLook({ accessories_list, quib_png_64_bist }: Look): void {
  const categories = new Set(accessories_list.map(({ category_id }) => category_id));
  const isWorn = categories.size === accessories_list.length && accessories_list.every(isDrawn);
  if (!isWorn || !quib_png_64_bist.startsWith('data:image/png;base64,'))
    throw refuse(409, 'CONFLICT', 'Hubo un problema|Tu marrano no se puede vestir así.');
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
      available(accessoriesOf(body.category_id)),
    'POST quib/getQuibAccessoriesById': (_, { body }: Call<{ category_id: number; accessory_id: number }>) =>
      available(layersOf(body.category_id, body.accessory_id)),
    'POST quib/setUserQuib': ({ quib }, { body }: Call<Look>) => {
      checkLook(body);
      quib.look = body.accessories_list;
      quib.picture = body.quib_png_64_bist;
      return { status: true };
    },

    'GET quib/getUserMissions': ({ quib }) => quib.missions,
    'POST quib/changeUserMission': ({ quib }, { body }: Call<{ mission_id: number }>) => {
      const at = quib.missions.findIndex(
        ({ mission_id, can_change }) => can_change && mission_id === body.mission_id,
      );
      const next = OTHER_MISSIONS.find(({ mission_id }) =>
        quib.missions.every((mission) => mission.mission_id !== mission_id),
      );
      if (at < 0 || !next) return { status: false };
      quib.missions[at] = next;
      return { status: true };
    },
  }),
);
