import { TitleCasePipe } from '@angular/common';
import {
  afterRenderEffect,
  Component,
  computed,
  ElementRef,
  inject,
  input,
  model,
  viewChild,
} from '@angular/core';
import { type MapPoint, PointType } from '@core/backend/money/map.types';
import { moneyParts } from '@core/format/money';
import { focusOn } from '@core/overlays/keep-focus';
import { PointImagePipe } from './point-image.pipe';
import { ScheduleComponent } from './schedule.component';
import { SwipeCloseDirective } from './swipe-close.directive';

/** What a point offers, and when it is open. */
@Component({
  selector: 'app-detail-modal',
  imports: [PointImagePipe, ScheduleComponent, SwipeCloseDirective, TitleCasePipe],
  template: `
    <section
      #card
      role="dialog"
      class="pointer-events-auto rounded-t-sheet bg-surface px-screen pb-5 shadow-bar duration-calm ease-out"
      [class]="
        isOpen() ? 'transition-[translate]' : 'invisible translate-y-full transition-[translate,visibility]'
      "
      [attr.aria-label]="point()?.name | titlecase"
    >
      <button
        class="grid h-8 w-full touch-none place-items-center"
        aria-label="Cerrar"
        [swipeClose]="card"
        (closed)="close()"
      >
        <i class="h-1 w-10 rounded-full bg-line"></i>
      </button>
      @if (point(); as point) {
        <div class="flex items-center gap-3.5 border-b border-line pb-4">
          <img [src]="point.type | pointImage" alt="" class="size-12" />
          <div class="min-w-0">
            @if (isQuibVisa()) {
              <p class="caps text-success">QUIB VISA</p>
            }
            <h2 class="text-title">{{ point.name | titlecase }}</h2>
            <p class="text-note text-ink-soft">{{ point.address }}</p>
          </div>
        </div>
        @if (offer(); as offer) {
          <p class="mt-4 flex flex-wrap items-baseline justify-between gap-x-3">
            <b class="text-label">{{ offer.label }}</b>
            <b class="text-h2 money">{{ offer.value }}</b>
          </p>
        }
        <app-schedule class="mt-4" [schedule]="point.schedules" />
      }
    </section>
  `,
})
export class PointDetailModal {
  readonly isOpen = model(false);
  readonly point = input<MapPoint>();
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly card = viewChild.required<ElementRef<HTMLElement>>('card');

  protected readonly isQuibVisa = computed(() => this.point()?.type === PointType.QUIB_VISA);
  protected readonly offer = computed(() => {
    const { type, quibs_quantity, withdrawal_limit } = this.point()!;
    switch (type) {
      case PointType.QUIB:
      case PointType.QUIB_VISA:
        return { label: 'Puntos disponibles :', value: quibs_quantity };
      case PointType.CORRESPONSAL_QUIB:
        return { label: 'Disponibilidad para retiros :', value: moneyParts(withdrawal_limit).integer };
      default:
        return undefined;
    }
  });

  constructor() {
    afterRenderEffect(() => {
      if (this.isOpen() && this.point()) focusOn(this.card().nativeElement);
    });
  }

  /** A screen reader goes on with the map. */
  protected close(): void {
    this.isOpen.set(false);
    focusOn(this.host.parentElement!);
  }
}
