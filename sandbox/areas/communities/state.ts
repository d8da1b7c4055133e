import type { Start } from '../../world.ts';
import { COMMUNITIES, type Community } from './catalogue.ts';
import type { CryptoAccount } from './crypto.ts';
import type { Diagnosis } from './diagnosis.ts';

/** The communities that a customer has joined are among their `vaults`. */
export interface CommunitiesState {
  /** The version that was accepted, by the number of the community. */
  acceptedTerms: Record<number, number>;
  /** Surveys of programmes that have not begun. */
  preregistrations: number[];
  diagnosis: Diagnosis;
  crypto: CryptoAccount;
}

const newest = (id: number): Record<number, number> => ({ [id]: 1 });

export const communitiesState: Start<CommunitiesState> = (who) => ({
  acceptedTerms: who === 'Laura' ? newest(21) : {},
  preregistrations: [],
  diagnosis: { answers: {} },
  crypto: { status: 0 },
});

export interface CommunitiesWorld {
  communities: Community[];
}

export const communitiesWorld = (): CommunitiesWorld => ({ communities: structuredClone(COMMUNITIES) });
