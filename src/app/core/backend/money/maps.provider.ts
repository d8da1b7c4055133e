import { inject, Injectable } from '@angular/core';
import { environment } from '@environment';
import { GeolocationProvider, type Position } from '../../device/geolocation.provider';
import { AlertService } from '../../messages/alert.service';
import { captureWarning } from '../../native/error-tracking';
import { EventsProvider } from '../account/events.provider';
import { ApiProvider, TOKEN } from '../client/api.provider';
import { asList } from '../client/readers';
import type { LocationType, MapEdges, MapPoint } from './map.types';

const LOCATIONS = 'maps/locations';

export const GpsStatus = { wait: 0, off: 1, on: 2 } as const;
export type GpsStatus = (typeof GpsStatus)[keyof typeof GpsStatus];

/** Milliseconds for which a position counts as the current one. */
const GPS_TIMEOUT = 5000;

/** Points on the map, and where the phone is. */
@Injectable({ providedIn: 'root' })
export class MapsProvider {
  private readonly api = inject(ApiProvider);
  private readonly texts = inject(AlertService);
  private readonly geolocation = inject(GeolocationProvider);
  private readonly events = inject(EventsProvider);

  status: GpsStatus = GpsStatus.wait;
  /** The last position; at first the middle of Bogotá. */
  where: Position = environment.where;

  private readonly lists = new Map<string, unknown[]>();
  private timer?: ReturnType<typeof setTimeout>;

  polygon = (map_edges: typeof MapEdges, user_location?: Position): Promise<MapPoint[]> =>
    this.search({ map_edges, user_location });
  /** Those that belong to one correspondent. */
  polygonWithThirdParty = (
    map_edges: typeof MapEdges,
    user_location: Position | undefined,
    third_party_id: string | number,
  ): Promise<MapPoint[]> => this.search({ map_edges, user_location, third_party_id, services: [1, 2] });

  async text(search_text: string): Promise<{ count: number; locations: MapPoint[] }> {
    const search = { search_text, items_per_page: 10, page: 1 };
    const found = await this.api.POST<{ count: number; locations?: MapPoint[] | null } | null>(
      `${LOCATIONS}/text`,
      search,
      TOKEN,
    );
    return Array.isArray(found?.locations)
      ? { count: found.count, locations: found.locations }
      : { count: 0, locations: [] };
  }
  /** False when the answer is another point. */
  async id(id: MapPoint['id']): Promise<MapPoint | false> {
    const point = await this.api.POST<MapPoint | null>(`${LOCATIONS}/id`, { id }, TOKEN);
    return point?.id === id && point;
  }

  types = () => this.list<LocationType>('locationtypes');
  services = () => this.list('locationservices');
  daysOfWeek = () => this.list('daysofweek');

  /** Asks the phone for its position; who listens to "GPS:STATUS" hears when there is none any more. */
  async GPS(publish = true): Promise<void> {
    try {
      this.where = await this.geolocation.getCurrentPosition();
      this.status = GpsStatus.on;
    } catch {
      this.turnOff();
    }
    clearTimeout(this.timer);
    this.timer = setTimeout(() => {
      this.turnOff(publish);
      captureWarning('GPS timeout', { component: 'maps', timeoutMs: GPS_TIMEOUT });
    }, GPS_TIMEOUT);
  }

  private turnOff(publish = true): void {
    this.status = GpsStatus.off;
    if (publish) this.events.publish('GPS:STATUS', this.status);
  }

  private search = async (area: object): Promise<MapPoint[]> =>
    asList(await this.api.POST(`${LOCATIONS}/polygon`, { ...area, user_date: new Date() }, TOKEN));

  /** Asked for once; an empty one is told, and asked for again the next time. */
  private async list<Item>(name: string): Promise<Item[]> {
    const known = this.lists.get(name);
    if (known) return known as Item[];
    const list = asList<Item>(await this.api.ask(`${LOCATIONS}/${name}`));
    if (list.length) this.lists.set(name, list);
    else await this.texts.presentAlertGeneralError();
    return list;
  }
}
