import { inject, Injectable } from '@angular/core';
import { ApiProvider, TOKEN } from '../client/api.provider';
import { asList } from '../client/readers';

/** Points on the map that belong to one correspondent. */
@Injectable({ providedIn: 'root' })
export class MapsProvider {
  private readonly api = inject(ApiProvider);

  polygonWithThirdParty = async <Point>(
    map_edges: unknown,
    user_location: unknown,
    third_party_id: string | number,
  ): Promise<Point[]> => {
    const area = { map_edges, user_date: new Date(), user_location, third_party_id, services: [1, 2] };
    return asList(await this.api.POST('maps/locations/polygon', area, TOKEN));
  };
}
