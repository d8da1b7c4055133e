import { Component, computed, input } from '@angular/core';

/** A percentage as a ring that fills clockwise from the top; it grows with the text size. */
@Component({
  selector: 'app-circle-progress-bar',
  template: `
    <svg
      class="-rotate-90"
      fill="none"
      aria-hidden="true"
      [attr.viewBox]="'0 0 ' + SIZE() + ' ' + SIZE()"
      [style.width.rem]="SIZE() / 16"
      [attr.stroke-width]="STROKE()"
    >
      <circle cx="50%" cy="50%" [attr.r]="radius()" class="fill-hero/60 stroke-hero-track" />
      @if (PERCENT() > 0) {
        <circle
          cx="50%"
          cy="50%"
          pathLength="100"
          stroke-linecap="round"
          stroke-dasharray="100"
          [attr.r]="radius()"
          [attr.stroke]="COLOR()"
          [attr.stroke-dashoffset]="100 - PERCENT()"
        />
      }
    </svg>
    <b class="absolute text-caption">{{ PERCENT() }}%</b>
  `,
  host: { class: 'relative grid place-items-center' },
})
export class CircleProgressBarComponent {
  /** 0 to 100. */
  readonly PERCENT = input.required<number>();
  /** Pixels at the usual text size. */
  readonly SIZE = input.required<number>();
  readonly STROKE = input.required<number>();
  readonly COLOR = input('var(--color-hero-mark)');

  protected readonly radius = computed(() => this.SIZE() / 2 - this.STROKE());
}
