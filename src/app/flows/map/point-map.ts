import type { MapPoint } from '@core/backend/money/map.types';
import type { Position } from '@core/device/geolocation.provider';
import { environment } from '@environment';
import type { FeatureCollection } from 'geojson';
import { type GeoJSONSource, Map as MapView, Marker, type PositionAnchor, setWorkerUrl } from 'maplibre-gl';
import worker from 'maplibre-gl/dist/maplibre-gl-worker.mjs' with { loader: 'text' };
import { drawIcon } from './draw-icon';
import { MAP_STYLE } from './map.service';
import { PointImageName } from './point-image.pipe';

const SOURCE_ID = 'locations';
const UNCLUSTER_LAYER = 'unclustered-point';
/** A customer who waits longer has another way. */
const PATIENCE = 10_000;
const CLOSE = 15;
/** Half the height of the mark that stands on an opened point. */
const HALF_MARK = 28;

// As a text it needs no address, whatever protocol the application has.
setWorkerUrl(URL.createObjectURL(new Blob([worker], { type: 'text/javascript' })));

const { address, token } = environment.map;
/** What belongs to the map service carries the key to it. */
const transformRequest = (url: string) =>
  token && url.includes(address)
    ? { url: `${url}${url.includes('?') ? '&' : '?'}access_token=${token}` }
    : { url };

const lngLat = ({ latitude, longitude }: Position): [number, number] => [longitude, latitude];

const features = (points: MapPoint[]): FeatureCollection => ({
  type: 'FeatureCollection',
  features: points.map(({ id, type, ...place }) => ({
    type: 'Feature',
    geometry: { type: 'Point', coordinates: lngLat(place) },
    properties: { id, type, imageName: PointImageName[type] },
  })),
});

/** The vector map with its points. */
export class PointMap {
  private constructor(private readonly view: MapView) {}

  /** Rejects when the map service or the graphics of the device do not give a map. */
  static async open(
    container: HTMLElement,
    place: Position,
    zoom: number,
    tapped: (id: MapPoint['id']) => void,
  ): Promise<PointMap> {
    const view = new MapView({
      container,
      style: MAP_STYLE,
      center: lngLat(place),
      zoom,
      attributionControl: false,
      transformRequest,
    });
    view.setMissingStyleImageResolver(async (name) => {
      view.addImage(name, await drawIcon(name), { pixelRatio: 2 });
    });
    // WebKit does not show what was drawn while the page was still appearing. The map may be there before Ionic
    // knows its page, so this hears of all pages.
    const repaint = (): void => view.triggerRepaint();
    document.addEventListener('ionViewDidEnter', repaint, true);
    void view.once('remove', () => document.removeEventListener('ionViewDidEnter', repaint, true));
    try {
      await drawn(view);
    } catch (failure) {
      view.remove();
      throw failure;
    }
    view.addSource(SOURCE_ID, { type: 'geojson', data: features([]) });
    view.addLayer({
      id: UNCLUSTER_LAYER,
      type: 'symbol',
      source: SOURCE_ID,
      layout: { 'icon-image': ['get', 'imageName'], 'icon-anchor': 'bottom', 'icon-allow-overlap': true },
    });
    view.on('click', UNCLUSTER_LAYER, ({ features }) => {
      const [feature] = features ?? [];
      if (feature?.geometry.type === 'Point') tapped((feature.properties as MapPoint).id);
    });
    return new PointMap(view);
  }

  show = (points: MapPoint[]): void =>
    void this.view.getSource<GeoJSONSource>(SOURCE_ID)?.setData(features(points));

  /** An element of the page stands on the map. */
  pin = (element: HTMLElement, place: Position, anchor: PositionAnchor): Marker =>
    new Marker({ element, anchor }).setLngLat(lngLat(place)).addTo(this.view);

  /** To the middle of what a card at the foot of the map leaves free. */
  focus = (place: Position, covered: number): void =>
    void this.view.easeTo({ center: lngLat(place), zoom: CLOSE, offset: [0, HALF_MARK - covered / 2] });

  goTo = (place: Position): void => void this.view.flyTo({ center: lngLat(place), zoom: CLOSE });

  remove = (): void => this.view.remove();
}

/** Resolves when the map stands. One tile that does not come is no reason to give up, no style is. */
const drawn = (view: MapView): Promise<void> =>
  new Promise((resolve, reject) => {
    let hasStyle = false;
    setTimeout(reject, PATIENCE, new Error('The map takes too long'));
    void view.once('style.load', () => (hasStyle = true));
    view.on('error', ({ error }) => hasStyle || reject(error));
    void view.once('load', () => resolve());
  });
