import { type Call, join as joinTables, pageOf, signedIn } from '../../operations.ts';
import type { Customer, World } from '../../world.ts';
import type { Community } from './catalogue.ts';
import { cryptoOperations } from './crypto.ts';
import { diagnosisOperations } from './diagnosis.ts';
import { communityOf, isGuest, leave, logoOf } from './membership.ts';
import { checkPaidBack, partnerCreditOperations } from './partner-credit.ts';
import { ANSWERS, awardsOf } from './texts.ts';

interface Asked {
  vault_id: number | string;
}
/** Pages from 0. */
interface List {
  page_number: number;
  items_per_page: number;
}

const entryOf = (me: Customer, community: Community) => ({
  vault_id: community.id,
  vault_type: community.type,
  name_vault: community.name,
  logo: logoOf(community),
  first_color: community.colours[0],
  second_color: community.colours[1],
  general_description: community.summary,
  isconfama: !!community.isFund,
  survey_id: community.preregistration,
  survey_user_status: me.preregistrations.includes(community.preregistration ?? 0),
});

function notJoined(me: Customer, { body }: Call<List>, { communities }: World) {
  const open = communities.filter(({ id }) => !me.vaults.some((vault) => vault.id === id));
  const page = pageOf(open, { ...body, page_number: body.page_number + 1 });
  return { list_Vaults_items: page.map((community) => entryOf(me, community)), total_vault: open.length };
}

const membershipOperations = signedIn({
  'POST pockets/getlistvaults': notJoined,
  'POST pockets/getvaultswithoutuser': notJoined,
  'POST pockets/getvaultsdetail': (me, { body }: Call<Asked>, world) => {
    const community = communityOf(body.vault_id, world);
    return {
      type_vault: community.type,
      name_vault: community.name,
      image_vault: logoOf(community),
      first_color_vault: community.colours[0],
      second_color_vault: community.colours[1],
      general_description: community.summary,
      internal_description_vault: community.description,
      main_features: community.features,
      restrictive: !!community.guests,
      user_exist_list: isGuest(me, community),
      message: 'Solo pueden unirse quienes están en la lista del aliado. Escríbele para que te agregue.',
    };
  },

  'POST pockets/gettermconditions': (_, { body }: Call<Asked>, world) => ({
    term_conditions: communityOf(body.vault_id, world).terms,
  }),
  /** 0 until the newest terms are accepted; a pocket has none. */
  'POST pockets/getstatustermcondition': (me, { body }: Call<Asked>, { communities }) => {
    const community = communities.find(({ id }) => id === Number(body.vault_id));
    return community && me.acceptedTerms[community.id] !== community.termsVersion ? 0 : 1;
  },
  'POST pockets/accepttermconditions': (me, { body }: Call<Asked & { accept: 0 | 1 }>, world) => {
    const { id, termsVersion } = communityOf(body.vault_id, world);
    if (body.accept) me.acceptedTerms[id] = termsVersion;
    else leave(me, id);
    return { status: true };
  },
  'POST pockets/unlinkUser': (me, { body }: Call<Asked>, { communities }) => {
    const community = communities.find(({ id }) => id === Number(body.vault_id));
    if (community) checkPaidBack(me, community);
    leave(me, body.vault_id);
    return { status: true };
  },

  'POST pockets/getlistFAQs': () => ANSWERS,
  'POST pockets/getpromotions': (_, { body }: Call<{ pocket_id: number | string }>, { now }) =>
    awardsOf(Number(body.pocket_id), now()),
});

export const communityOperations = joinTables(
  membershipOperations,
  cryptoOperations,
  diagnosisOperations,
  partnerCreditOperations,
);
