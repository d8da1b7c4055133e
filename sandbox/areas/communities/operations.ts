/*
 * Serves the communities: those a customer can still join, their details and terms, and the ways
 * out. A joined community is a vault on the customer with the same id as in world.communities, so
 * most operations find the vault first and then look for a community with its id; a vault without
 * one is an ordinary pocket. The operations for crypto, diagnosis and partner credit are added to
 * the same table at the end.
 */
import { vaultOf } from '../../ledger.ts';
import { type Call, checkAccount, join as joinTables, pageOf, refuse, signedIn } from '../../operations.ts';
import type { Customer, World } from '../../world.ts';
import type { Community } from './catalogue.ts';
import { cryptoOperations } from './crypto.ts';
import { diagnosisOperations } from './diagnosis.ts';
import { communityOf, isGuest, leave, logoOf } from './membership.ts';
import { checkPaidBack, partnerCreditOperations } from './partner-credit.ts';
import { ANSWERS, awardsOf } from './texts.ts';

interface Asked {
  vault_id: number | string;
  user_id?: string | null;
}
/** Pages from 0. */
interface List extends Pick<Asked, 'user_id'> {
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
  // A missing, null or empty user_id means the customer's own.
  checkAccount(me, body.user_id || me.id);
  const open = communities.filter(({ id }) => !me.vaults.some((vault) => vault.id === id));
  // The application counts pages from 0 and pageOf from 1. The total is that of all open
  // communities, not of the page.
  const page = pageOf(open, { ...body, page_number: body.page_number + 1 });
  return { list_Vaults_items: page.map((community) => entryOf(me, community)), total_vault: open.length };
}

const membershipOperations = signedIn({
  'POST pockets/getlistvaults': notJoined,
  'POST pockets/getvaultswithoutuser': notJoined,
  'POST pockets/getvaultsdetail': (me, { body }: Call<Asked>, world) => {
    checkAccount(me, body.user_id || me.id);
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
    checkAccount(me, body.user_id || me.id);
    const vault = vaultOf(me, body.vault_id);
    const community = communities.find(({ id }) => id === vault.id);
    // Someone who accepted version 1 gets 0 as soon as the community stands at version 2.
    return community && me.acceptedTerms[community.id] !== community.termsVersion ? 0 : 1;
  },
  'POST pockets/accepttermconditions': (me, { body }: Call<Asked & { accept: 0 | 1 }>, world) => {
    const vault = vaultOf(me, body.vault_id);
    // Declining is leaving: the vault goes and its money, goals included, returns to the available
    // balance. Accepting for an ordinary pocket is refused by communityOf, as it has no terms.
    if (body.accept) me.acceptedTerms[vault.id] = communityOf(vault.id, world).termsVersion;
    else leave(me, vault);
    return { status: true };
  },
  'POST pockets/unlinkUser': (me, { body }: Call<Asked & { State_id: number }>, { communities }) => {
    const vault = vaultOf(me, body.vault_id);
    // Who is in one of type 8 is let go by the partner only.
    if (body.State_id !== 2 || vault.type === 8)
      throw refuse(409, 'CONFLICT', 'Hubo un problema|No puedes abandonar esta comunidad.');
    const community = communities.find(({ id }) => id === vault.id);
    // Has to come before leave, which removes the vault at once. An ordinary pocket owes no
    // partner and skips it.
    if (community) checkPaidBack(me, community);
    leave(me, vault);
    return { status: true };
  },

  'POST pockets/getlistFAQs': (_, { body }: Call<Asked>, world) => {
    // Called only for its refusal of an unknown id; the answers are the same for every community.
    communityOf(body.vault_id, world);
    return ANSWERS;
  },
  'POST pockets/getpromotions': (me, { body }: Call<{ pocket_id: number | string }>, { now }) =>
    awardsOf(vaultOf(me, body.pocket_id).id, now()),
});

export const communityOperations = joinTables(
  membershipOperations,
  cryptoOperations,
  diagnosisOperations,
  partnerCreditOperations,
);
