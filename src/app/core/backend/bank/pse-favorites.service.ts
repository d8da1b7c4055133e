import { inject, Injectable } from '@angular/core';
import { ApiProviderV2 } from '../client/api.provider.v2';

export const TrustRelationshipStatus = { ACTIVE: 1, DISABLED: 2, DELETE: 3 } as const;

/** A shop that may ask the customer's bank for money. */
export interface PseTrustRelation {
  pse_user_trust_relationship_id: number | string;
  entity_name: string;
  /** Its tax number. */
  beneficiary_entity_identification: string;
}

/** The shops that a customer trusts in the network of the banks. */
@Injectable({ providedIn: 'root' })
export class PseFavoritesService {
  private readonly api = inject(ApiProviderV2);

  getFavoritesPse = (
    items_per_page: number,
    current_page: number,
    filters?: { entity_name: string },
  ): Promise<{ items: PseTrustRelation[] }> =>
    this.api.post(
      'v3/pse/get_trust_relations',
      { items_per_page, current_page, filters },
      { withAuth: true },
    );

  deleteFavorite = (
    pse_user_trust_relationship_id: PseTrustRelation['pse_user_trust_relationship_id'],
    trust_relationship_status_id: number,
  ): Promise<unknown> =>
    this.api.post(
      'v3/pse/set_trust_relations',
      { pse_user_trust_relationship_id, trust_relationship_status_id },
      { withAuth: true },
    );
}
