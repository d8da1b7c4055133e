import { add } from '../../ledger.ts';
import { type Call, type Operations, refuse, signedIn } from '../../operations.ts';
import { type Customer, nextNumber, type World } from '../../world.ts';
import { surveyOf } from '../communities/diagnosis.ts';
import { communityOf, join } from '../communities/membership.ts';
import { quotaOf } from '../communities/partner-credit.ts';
import { shiftVault, typed } from './purses.ts';
import type { Goal, Vault } from './state.ts';

const sum = (goals: Goal[]) => add(...goals.map(({ balance }) => balance));

function vaultRecord(me: Customer, vault: Vault, { communities }: World) {
  const { id, type, name, balance, logo, status = 1, colours = ['#004b40', '#ffffff'] } = vault;
  const community = communities.find((one) => one.id === id);
  const inside = me.goals.filter((goal) => goal.vault === id);
  return {
    vault_id: id,
    type_vault: type,
    name_vault: name,
    image_vault: logo,
    logo,
    first_color: colours[0],
    second_color: colours[1],
    balance,
    balance_total: add(balance, sum(inside)),
    count_goals: inside.length,
    goal_balance: sum(inside),
    vault_status: status,
    vault_status_desc: status === 1 ? 'Activo' : 'En validación',
    main_features: community?.features ?? 'Tu dinero, aparte y a la vista.\nMétele y sácale cuando quieras.',
    isconfama: !!community?.isFund,
    provider_id: community?.provider,
    segments_id: community?.segments,
    survey_list: community?.hasSurvey ? [surveyOf(me)] : [],
    ...(community && quotaOf(me, community)),
  };
}

const AVATARS = ['globe', 'gift', 'medal', 'book', 'shop', 'shield', 'phone', 'hat'].map((name, at) => ({
  avatar: `/outside/metas/${name}.svg`,
  avatar_id: at + 1,
  imagen_name: `cofre_${name}`,
}));

/** One of ours by its name, or a photo as Base64. */
function logoOf(picture: string): string | undefined {
  const ours = AVATARS.find(({ imagen_name }) => imagen_name === picture);
  return ours?.avatar ?? (/^[a-z\d+/]+=*$/i.test(picture) ? `data:image/png;base64,${picture}` : undefined);
}

interface Moved {
  pocket_id: number | string;
  value: number;
}

interface Activation {
  vault_id: number | string | null;
  accept_terms_data: boolean;
  accept_terms_vault: boolean;
  name_vault: string | null;
  image_vault: string | null;
}

export const vaultOperations: Operations = signedIn({
  'POST pockets/v1/getvaultstouser': (me, _, world) =>
    me.vaults.map((vault) => vaultRecord(me, vault, world)),
  'GET pockets/getlistavatars': () => ({ list: AVATARS }),
  'POST pockets/activevaultbyuser': (me, { body }: Call<Activation>, world) => {
    const { vault_id, name_vault, image_vault } = body;
    if (!body.accept_terms_data || !body.accept_terms_vault)
      throw refuse(409, 'CONFLICT', 'Hubo un problema|Falta aceptar los términos.');
    if (vault_id) {
      join(me, communityOf(vault_id, world));
      return { status: true };
    }
    const { vaults } = me;
    const logo = logoOf(image_vault ?? '');
    if (!name_vault || !logo)
      throw refuse(409, 'CONFLICT', 'Hubo un problema|Tu cofre necesita un nombre y una imagen.');
    if (vaults.some(({ name }) => name === name_vault))
      throw refuse(409, 'CONFLICT', 'Ese nombre ya existe|Elige otro nombre para tu cofre.');
    vaults.push({ id: nextNumber(world), type: 4, name: name_vault, balance: 0, logo });
    return { status: true };
  },

  'POST pockets/money/depositmoney': (me, { body }: Call<Moved>, { now }) =>
    shiftVault(me, body.pocket_id, typed(body), now()),
  'POST pockets/money/withdrawal': (me, { body }: Call<Moved>, { now }) =>
    shiftVault(me, body.pocket_id, -typed(body), now()),
});
