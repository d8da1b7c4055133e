import { TitleCasePipe } from '@angular/common';
import { Component, input, output } from '@angular/core';
import type { MapPoint } from '@core/backend/money/map.types';
import { inPages } from '@core/query/paged-list';
import { LongListComponent } from '@ui/long-list/long-list.component';
import { RowDirective } from '@ui/long-list/row.directive';
import { DistancePipe } from './distance.pipe';
import { PointImagePipe } from './point-image.pipe';

/** Points of the map one below the other. */
@Component({
  selector: 'app-point-list',
  imports: [DistancePipe, LongListComponent, PointImagePipe, RowDirective, TitleCasePipe],
  template: `
    <app-long-list>
      <button *row="let point of list" class="row w-full border-b border-line" (click)="chosen.emit(point)">
        <img [src]="point.type | pointImage" alt="" class="size-8" />
        <span class="min-w-0 flex-1">
          <b class="block text-label">{{ point.name | titlecase }}</b>
          <span class="text-note text-ink-soft">{{ point.address }}</span>
        </span>
        @if (point.distance !== undefined) {
          <span class="text-caption whitespace-nowrap text-ink-faint">{{ point.distance | distance }}</span>
        }
      </button>
    </app-long-list>
  `,
  host: { class: 'block' },
})
export class PointListComponent {
  readonly points = input<MapPoint[]>([]);
  readonly chosen = output<MapPoint>();

  protected readonly list = inPages(this.points);
}
