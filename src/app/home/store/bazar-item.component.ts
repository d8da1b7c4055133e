import { Component, input, output } from '@angular/core';
import type { BazarLanding } from '@core/backend/partners/bazar.provider';
import { SoonComponent } from './soon.component';

/** A service in the list of the store. */
@Component({
  selector: 'app-bazar-item',
  imports: [SoonComponent],
  template: `
    <button
      class="relative flex w-full items-center gap-4 overflow-hidden card p-4 text-start disabled:pt-8 disabled:shadow-none"
      [disabled]="!service().is_available"
      (click)="selected.emit(service())"
    >
      <img
        [src]="service().list.image"
        alt=""
        class="size-16 flex-none object-contain"
        [class]="service().is_available ? '' : 'opacity-50 grayscale'"
      />
      <span class="min-w-0 flex-1">
        <b class="block text-title">{{ service().list.title }}</b>
        <span class="mt-0.5 block text-note text-ink-soft">{{ service().list.description }}</span>
      </span>
      @if (!service().is_available) {
        <app-soon />
      }
    </button>
  `,
  host: { class: 'block' },
})
export class BazarItemComponent {
  readonly service = input.required<BazarLanding>();
  readonly selected = output<BazarLanding>();
}
