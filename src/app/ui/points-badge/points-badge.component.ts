import { booleanAttribute, Component, input } from '@angular/core';
import { thousandsPoints } from '@core/format/money';
import star from '@phosphor-icons/core/fill/star-fill.svg' with { loader: 'text' };
import { IconComponent } from '../icon/icon.component';

/** Points that the customer has gained, or still may: `<app-points-badge [points]="1500" />` */
@Component({
  selector: 'app-points-badge',
  imports: [IconComponent],
  template: `
    <app-icon class="size-3.5" [class.text-sun]="!isOffered()" [svg]="icon()" />
    {{ thousandsPoints(points()) }} Pts
  `,
  host: {
    class:
      'inline-flex h-6 flex-none items-center gap-1 rounded-full px-2 text-caption font-semibold whitespace-nowrap',
    '[class]': "isOffered() ? 'bg-success-soft text-success' : 'bg-sun-soft text-warning'",
  },
})
export class PointsBadgeComponent {
  readonly points = input.required<number>();
  readonly icon = input(star);
  readonly isOffered = input(false, { transform: booleanAttribute });
  protected readonly thousandsPoints = thousandsPoints;
}
