import {
  afterNextRender,
  Component,
  computed,
  DestroyRef,
  effect,
  ElementRef,
  inject,
  input,
  output,
  type Signal,
  signal,
  viewChild,
} from '@angular/core';
import type { MapPoint } from '@core/backend/money/map.types';
import { DEFAULT_POSITION, GeolocationProvider, type Position } from '@core/device/geolocation.provider';
import { HomeQueries } from '@core/query/home.queries';
import { injectQuery } from '@core/query/query';
import { within } from '@core/time/within';
import { NoteComponent } from '@ui/page/note.component';
import { MapService } from './map.service';
import { isOnMap } from './point-filter';
import { PointImagePipe } from './point-image.pipe';
import { PointListComponent } from './point-list.component';
import type { PointMap } from './point-map';

/** Where the customer is not known by then, the whole city is shown. */
const PATIENCE = 3000;

/** Points around the customer: on a map, or one below the other where there is none. */
@Component({
  selector: 'app-map-canvas',
  imports: [NoteComponent, PointImagePipe, PointListComponent],
  templateUrl: './map-canvas.component.html',
  host: { class: 'absolute inset-0' },
})
export class MapCanvasComponent {
  private readonly maps = inject(MapService);
  private readonly geolocation = inject(GeolocationProvider);
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly owner = inject(DestroyRef);

  readonly points = input.required<MapPoint[]>();
  /** The one whose card is open. */
  readonly opened = input<MapPoint>();
  readonly chosen = output<MapPoint>();
  /** The map stands, or will not come. */
  readonly loadEnd = output();

  protected readonly map = signal<PointMap | undefined>(undefined);
  protected readonly hasFailed = signal(false);
  /** The address of a picture that stands there until the map does. */
  protected readonly staticImage = signal('');
  protected readonly quib = injectQuery(inject(HomeQueries).quibImage);

  /** Where the customer is, when the device tells. */
  private readonly position = signal<Position | undefined>(undefined);
  private readonly place = computed(() => this.position() ?? DEFAULT_POSITION);
  protected readonly nearest = computed(() => {
    const { latitude, longitude } = this.place();
    const far = (point: MapPoint) => Math.hypot(point.latitude - latitude, point.longitude - longitude);
    return [...this.points()].sort((one, other) => far(one) - far(other));
  });

  private readonly canvas = viewChild.required<ElementRef<HTMLElement>>('canvas');
  private readonly ownMark = viewChild.required<ElementRef<HTMLElement>>('ownMark');
  private readonly openMark = viewChild.required<ElementRef<HTMLElement>>('openMark');

  constructor() {
    afterNextRender(() => void this.open());
    effect(() => this.map()?.show(this.points()));
    this.pin(this.ownMark, 'center', this.position);
    this.pin(this.openMark, 'bottom', this.opened);
    this.owner.onDestroy(() => this.map()?.remove());
  }

  /** The card of the point covers the foot of the map. */
  focus(point: MapPoint, covered: number): void {
    if (isOnMap(point)) this.map()?.focus(point, covered);
  }

  /** To where the customer was last seen, and on to where they are now. The card that is open closes with it. */
  goHere(): void {
    this.map()?.goTo(this.place());
    void this.locate(this.opened());
  }

  protected async open(): Promise<void> {
    this.hasFailed.set(false);
    await within(PATIENCE, this.locate(), undefined);
    const place = this.place();
    const zoom = this.position() ? 13 : 11;
    const { clientWidth: width, clientHeight: height } = this.host;
    const { latitude: latitud, longitude } = place;
    this.staticImage.set(this.maps.getStaticImage({ latitud, longitude, zoom, width, height }));
    try {
      const { PointMap } = await import('./point-map');
      if (this.owner.destroyed) return;
      const map = await PointMap.open(this.canvas().nativeElement, place, zoom, (id) => this.tapped(id));
      if (this.owner.destroyed) return map.remove();
      this.map.set(map);
      // Where it asks for the position, the answer may come only now.
      if (this.place() !== place && !this.opened()) map.goTo(this.place());
    } catch {
      if (this.owner.destroyed) return;
      this.hasFailed.set(true);
    }
    this.loadEnd.emit();
  }

  /** A map that is open already moves there, but never away from an opened point. */
  private async locate(closing?: MapPoint): Promise<void> {
    const position = await this.geolocation.getCurrentPosition().catch(() => undefined);
    if (!position || this.owner.destroyed) return;
    this.position.set(position);
    if (!this.opened() || this.opened() === closing) this.map()?.goTo(position);
  }

  private tapped(id: MapPoint['id']): void {
    const point = this.points().find((one) => one.id === id);
    if (point) this.chosen.emit(point);
  }

  /** The element stands on the map as long as there is a place for it. */
  private pin(
    element: Signal<ElementRef<HTMLElement>>,
    anchor: 'bottom' | 'center',
    place: Signal<Position | undefined>,
  ): void {
    effect((onCleanup) => {
      const position = place();
      if (!position || !isOnMap(position)) return;
      const marker = this.map()?.pin(element().nativeElement, position, anchor);
      onCleanup(() => marker?.remove());
    });
  }
}
