import { inject, Injectable } from '@angular/core';
import { ApiProvider, TOKEN } from '../client/api.provider';
import { withText } from '../client/readers';
import type { VaultId } from '../savings/pocket.types';

/** What a partner's page is asked for: the registration of an ordinary account, or a community. */
export type PartnerHandshake =
  { handshake_type_id: number } | { pocket_id: VaultId; timestamp?: string; ip?: string };

/** Pages of partners that know the customer. */
@Injectable({ providedIn: 'root' })
export class ThirdpartyProvider {
  private readonly api = inject(ApiProvider);

  getHandshake = async (handshake: PartnerHandshake) =>
    withText(
      await this.api.POST<{ redirect_url: string }>('thirdparty/request_handshake', handshake, TOKEN),
      'redirect_url',
    );
}
