import { Component, computed, input } from '@angular/core';

/** How far a goal has come, around its picture. */
@Component({
  selector: 'app-circle-progress',
  template: `
    <svg
      viewBox="0 0 192 192"
      class="absolute inset-0 -rotate-90"
      fill="none"
      stroke-width="12"
      aria-hidden="true"
    >
      <circle cx="96" cy="96" r="90" class="stroke-sunken" />
      @if (filled()) {
        <!-- The offset is what is missing of the whole length. -->
        <circle
          cx="96"
          cy="96"
          r="90"
          pathLength="100"
          stroke-linecap="round"
          stroke-dasharray="100"
          class="animate-fill stroke-(--first,var(--color-sun)) transition-[stroke-dashoffset] duration-900 ease-out"
          [attr.stroke-dashoffset]="100 - filled()"
        />
      }
    </svg>
    <span class="grid size-[79%] place-items-center overflow-hidden rounded-full bg-brand-soft">
      <img alt="" class="size-[72%] animate-pop object-contain" [src]="picture()" />
    </span>
    <b class="absolute -bottom-3 rounded-full bg-surface px-3.5 py-1 text-title shadow-card">
      {{ progress() }}%
    </b>
  `,
  host: { class: 'relative mx-auto grid size-[min(12rem,28dvh)] place-items-center' },
})
export class CircleProgressComponent {
  /** In percent; it may pass 100. */
  readonly progress = input.required<number>();
  readonly picture = input.required<string>();

  protected readonly filled = computed(() => Math.min(this.progress(), 100));
}
