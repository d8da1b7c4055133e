import {
  afterRenderEffect,
  Component,
  computed,
  ElementRef,
  inject,
  input,
  model,
  type OnInit,
  output,
  signal,
  viewChild,
} from '@angular/core';
import { type MapPoint, PointType } from '@core/backend/money/map.types';
import { TapticEngine } from '@core/device/taptic-engine';
import { Tracker } from '@core/device/tracker';
import { captureException } from '@core/native/error-tracking';
import { NoteComponent } from '@ui/page/note.component';
import { PointDetailModal } from './detail.modal';
import { MapCanvasComponent } from './map-canvas.component';
import { MapService } from './map.service';
import { drawable, type PointFilter } from './point-filter';
import { SearchBoxComponent } from './search-box.component';

/** The first of these that is shown names the choice. */
const FILTER_EVENTS: [PointType, string][] = [
  [PointType.QUIB, 'Select_Map_Quib'],
  [PointType.QUIB_VISA, 'Select_Map_Quib_Visa'],
  [PointType.CORRESPONSAL_QUIB, 'Select_Map_Third_Party_Correspondant'],
  [PointType.ALIADO_NATURAL, 'Select_Map_Commercial_Ally'],
];

/** Where there is cash: all points, or those that a page hands in. A tap opens the card of a point. */
@Component({
  selector: 'app-map',
  imports: [MapCanvasComponent, NoteComponent, PointDetailModal, SearchBoxComponent],
  templateUrl: './map.component.html',
  host: { class: 'relative block overflow-hidden bg-sunken' },
})
export class MapComponent implements OnInit {
  private readonly maps = inject(MapService);
  private readonly taptic = inject(TapticEngine);
  private readonly tracker = inject(Tracker);

  readonly showSearchBar = input(true);
  readonly pointFilter = model<PointFilter>();
  /** In place of all points. */
  readonly customPoint = input<MapPoint[]>();
  /** The map stands, or will not come. */
  readonly loadEnd = output();

  /** Absent until one list has come. */
  private readonly fetched = signal<MapPoint[] | undefined>(undefined);
  protected readonly points = computed(() =>
    drawable(this.customPoint() ?? this.fetched() ?? [], this.pointFilter()),
  );
  protected readonly hasNoPoints = signal(false);
  protected readonly point = signal<MapPoint | undefined>(undefined);
  protected readonly openDetails = signal(false);
  protected readonly canvas = viewChild.required(MapCanvasComponent);
  private readonly card = viewChild.required<unknown, ElementRef<HTMLElement>>(PointDetailModal, {
    read: ElementRef,
  });

  constructor() {
    afterRenderEffect(() => {
      const point = this.point();
      if (point && this.openDetails()) this.canvas().focus(point, this.card().nativeElement.offsetHeight);
    });
  }

  ngOnInit(): void {
    if (!this.customPoint()) void this.loadPoints();
  }

  /** What was known last time comes first. */
  protected async loadPoints(): Promise<void> {
    this.hasNoPoints.set(false);
    for (const points of [this.maps.getCachedPoints, this.maps.updatePointsCache]) {
      const list = await points().catch((failure) => captureException('MapComponent.loadPoints', failure));
      if (list) this.fetched.set(list);
    }
    this.hasNoPoints.set(!this.fetched());
  }

  protected filterBy(filter: PointFilter): void {
    this.pointFilter.set(filter);
    const [, analytics] = FILTER_EVENTS.find(([type]) => filter[type]) ?? [];
    this.tracker.track({ analytics });
  }

  protected tapped(point: MapPoint): void {
    void this.taptic.selection();
    this.open(point);
  }

  protected open(point: MapPoint): void {
    this.point.set(point);
    this.openDetails.set(true);
  }
}
