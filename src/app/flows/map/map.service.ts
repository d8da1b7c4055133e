import { inject, Injectable } from '@angular/core';
import { asList } from '@core/backend/client/readers';
import { FacadeApi } from '@core/backend/facade-api';
import { type LocationType, MapEdges, type MapPoint } from '@core/backend/money/map.types';
import { GeolocationProvider } from '@core/device/geolocation.provider';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';
import { environment } from '@environment';

const { address, owner, style, token } = environment.map;
const STYLE = `${address}styles/v1/${owner}/${style}`;

/** The address of the style in which the map is drawn. */
export const MAP_STYLE = `${STYLE}?optimize=true`;

interface StaticImage {
  latitud: number;
  longitude: number;
  zoom: number;
  /** Whole pixels. */
  width: number;
  height: number;
}

/** Knows where cash is. The last list of points stays on the device. */
@Injectable({ providedIn: 'root' })
export class MapService {
  private readonly api = inject(FacadeApi).apiProviderV2;
  private readonly storage = inject(StorageProvider);
  private readonly geolocation = inject(GeolocationProvider);

  /** The list of last time, or a fresh one that is not kept. */
  getCachedPoints = async (): Promise<MapPoint[]> => (await this.cached()) ?? this.getPoints();

  updatePointsCache = async (): Promise<MapPoint[]> => {
    const points = await this.getPoints();
    await this.storage.set(StorageKeys.mapCacheKey, points);
    return points;
  };

  /** Fills an empty cache; answers whether it was. */
  async checkForPointCache(): Promise<boolean> {
    if (await this.cached()) return false;
    await this.updatePointsCache();
    return true;
  }

  async getPoints(): Promise<MapPoint[]> {
    const area = { ...(await this.here()), map_edges: MapEdges };
    const points = await this.api.post('maps/locations/polygon', area, { withAuth: true });
    if (!Array.isArray(points)) throw new Error('The map has no list of points');
    return points as MapPoint[];
  }

  getServiceTypes = (): Promise<unknown> => this.api.get('maps/locations/locationservices');
  getLocationTypes = (): Promise<LocationType[]> => this.api.get('maps/locations/locationtypes');

  /** The nearest ones. */
  async searchByText(search_text: string): Promise<MapPoint[]> {
    const search = { search_text, items_per_page: 15, page: 1, ...(await this.here()) };
    const found = await this.api.post<{ locations?: unknown } | null>('maps/locations/text', search, {
      withAuth: true,
    });
    return asList(found?.locations);
  }

  /** The address of a picture of the map. */
  getStaticImage = ({ latitud, longitude, zoom, width, height }: StaticImage): string =>
    `${STYLE}/static/${longitude},${latitud},${zoom}/${width}x${height}@2x?access_token=${token}&attribution=false&logo=false`;

  private here = async () => ({
    user_date: new Date(),
    user_location: await this.geolocation.getPositionOrDefault(),
  });

  private async cached(): Promise<MapPoint[] | undefined> {
    try {
      const points = JSON.parse(await this.storage.get(StorageKeys.mapCacheKey)) as unknown;
      return Array.isArray(points) ? (points as MapPoint[]) : undefined;
    } catch {
      return undefined;
    }
  }
}
