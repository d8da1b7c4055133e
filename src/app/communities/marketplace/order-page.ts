import type { VaultRecord } from '@core/backend/savings/pocket.types';
import { secureAddress } from '@core/browser/secure-address';
import { environment } from '@environment';

/** Where a customer orders in the marketplace of a community. */
export function orderPage({ provider_id, segments_id, first_color }: VaultRecord, uid: string): URL {
  const address = new URL(secureAddress(environment.pages.marketplace));
  const query = {
    provider: provider_id,
    uid,
    segments: segments_id || undefined,
    lang: 'es',
    color: first_color?.replace('#', ''),
  };
  for (const [name, value] of Object.entries(query))
    if (value !== undefined) address.searchParams.set(name, String(value));
  return address;
}
