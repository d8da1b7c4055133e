import { add } from '../../ledger.ts';
import { refuse } from '../../operations.ts';
import type { Customer, World } from '../../world.ts';
import type { Vault } from '../savings/state.ts';
import type { Community } from './catalogue.ts';

export const logoOf = ({ id }: Community) => `/outside/comunidades/${id}.svg`;

export function communityOf(id: number | string, { communities }: Pick<World, 'communities'>): Community {
  const community = communities.find((one) => one.id === Number(id));
  if (!community) throw refuse(409, 'NOT_FOUND', 'Hubo un problema|Esta comunidad ya no existe.');
  return community;
}

export const isGuest = ({ phone }: Customer, { guests }: Community) => !guests || guests.includes(phone);

/** The customer has read the terms as they are now; a second time changes nothing. */
export function join(me: Customer, community: Community): void {
  const { id, type, name, colours } = community;
  if (!isGuest(me, community))
    throw refuse(409, 'CONFLICT', 'Hubo un problema|No estás en la lista de esta comunidad.');
  me.acceptedTerms[id] = community.termsVersion;
  if (me.vaults.some((vault) => vault.id === id)) return;
  // The crypto partner registers its members itself.
  const status = type === 6 ? 3 : 1;
  me.vaults.push({ id, type, name, colours, status, logo: logoOf(community), balance: 0 });
}

/** All that lies in the pocket or community, its goals too, becomes available. */
export function leave(me: Customer, vault: Vault): void {
  const goals = me.goals.filter((goal) => goal.vault === vault.id);
  me.balance = add(me.balance, vault.balance, ...goals.map(({ balance }) => balance));
  me.goals = me.goals.filter((goal) => !goals.includes(goal));
  me.vaults = me.vaults.filter((one) => one !== vault);
}
