import type { LocationType, MapPoint, PointType } from '@core/backend/money/map.types';
import type { Position } from '@core/device/geolocation.provider';

/** Which types are shown; all of them without one. */
export type PointFilter = Partial<Record<PointType, boolean>>;

export const isShown = (type: PointType, filter: PointFilter = {}): boolean =>
  !Object.keys(filter).length || filter[type] === true;

/** No map can show what lies beyond the poles. */
export const isOnMap = ({ latitude }: Position): boolean => Math.abs(latitude) <= 90;

export const drawable = (points: MapPoint[], filter?: PointFilter): MapPoint[] =>
  points.filter((point) => isOnMap(point) && isShown(point.type, filter));

/** The types that a customer can choose, with one of them changed, or all when none is named. */
export function changed(
  types: LocationType[],
  filter: PointFilter | undefined,
  isOn: boolean,
  type?: PointType,
): PointFilter {
  return Object.fromEntries(
    types.map(({ id }) => [id, type === undefined || id === type ? isOn : isShown(id, filter)]),
  );
}
