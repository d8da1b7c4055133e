import { inject, Injectable } from '@angular/core';
import type { Position } from '../../device/geolocation.provider';
import { ApiProvider, TOKEN } from '../client/api.provider';
import { asList } from '../client/readers';
import type { MapEdges, MapPoint } from './map.types';

/** Points on the map that belong to one correspondent. */
@Injectable({ providedIn: 'root' })
export class MapsProvider {
  private readonly api = inject(ApiProvider);

  polygonWithThirdParty = async (
    map_edges: typeof MapEdges,
    user_location: Position | undefined,
    third_party_id: string | number,
  ): Promise<MapPoint[]> => {
    const area = { map_edges, user_date: new Date(), user_location, third_party_id, services: [1, 2] };
    return asList(await this.api.POST('maps/locations/polygon', area, TOKEN));
  };
}
