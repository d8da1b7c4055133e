import {
  Component,
  computed,
  debounced,
  effect,
  inject,
  input,
  type OnInit,
  output,
  signal,
  untracked,
} from '@angular/core';
import type { LocationType, MapPoint, PointType } from '@core/backend/money/map.types';
import { TapticEngine } from '@core/device/taptic-engine';
import { Loaded } from '@core/query/loaded';
import check from '@phosphor-icons/core/bold/check-bold.svg' with { loader: 'text' };
import back from '@phosphor-icons/core/regular/arrow-left.svg' with { loader: 'text' };
import magnifier from '@phosphor-icons/core/regular/magnifying-glass.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { RetryComponent } from '@ui/page/retry.component';
import { SkeletonComponent } from '@ui/page/skeleton.component';
import { MapService } from './map.service';
import { changed, isShown, type PointFilter } from './point-filter';
import { imageFile, PointImageName } from './point-image.pipe';
import { PointListComponent } from './point-list.component';

/** Floats over the map: finds points by their name, and chooses which types are shown. */
@Component({
  selector: 'app-search-box',
  imports: [IconComponent, PointListComponent, RetryComponent, SkeletonComponent],
  templateUrl: './search-box.component.html',
  host: { class: 'contents' },
})
export class SearchBoxComponent implements OnInit {
  private readonly maps = inject(MapService);
  private readonly taptic = inject(TapticEngine);

  readonly filter = input<PointFilter>();
  readonly gps = output();
  readonly searchSelect = output<MapPoint>();
  readonly filterChange = output<PointFilter>();

  private readonly serviceTypes = signal<LocationType[]>([]);
  protected readonly listOpen = signal(false);
  protected readonly rows = computed(() => {
    const types = this.serviceTypes().map(({ id, description }) => ({
      id,
      description,
      icon: imageFile(PointImageName[id]),
      isOn: isShown(id, this.filter()),
    }));
    const all = { id: undefined, description: 'Todos', icon: imageFile('ALL') };
    return [{ ...all, isOn: types.length > 0 && types.every(({ isOn }) => isOn) }, ...types];
  });

  /** What stands in the field. */
  protected readonly typedText = signal('');
  /** What is searched for: the same, when nobody has typed on for a moment. */
  protected readonly searchText = debounced(this.typedText, 250).value;
  protected readonly results = new Loaded('SearchBoxComponent.results', () =>
    this.maps.searchByText(this.searchText()),
  );

  protected readonly icons = { back, check, magnifier };

  constructor() {
    effect(() => {
      const text = this.searchText();
      this.results.value.set(undefined);
      if (text) void untracked(this.results.load);
    });
  }

  ngOnInit(): void {
    void this.loadTypes();
  }

  protected clear = (): void => this.typedText.set('');

  protected choose(point: MapPoint): void {
    this.clear();
    this.searchSelect.emit(point);
  }

  protected goToPosition(): void {
    void this.taptic.impact('medium');
    this.clear();
    this.listOpen.set(false);
    this.gps.emit();
  }

  protected toggleList(): void {
    this.listOpen.update((isOpen) => !isOpen);
    if (!this.listOpen()) return;
    void this.taptic.impact('medium');
    this.clear();
    if (!this.serviceTypes().length) void this.loadTypes();
  }

  protected tick(isOn: boolean, type?: PointType): void {
    if (type) void this.taptic.selection();
    if (this.serviceTypes().length)
      this.filterChange.emit(changed(this.serviceTypes(), this.filter(), isOn, type));
  }

  private loadTypes = async (): Promise<void> =>
    this.serviceTypes.set(await this.maps.getLocationTypes().catch(() => []));
}
