import { NgComponentOutlet } from '@angular/common';
import { Component, inject, input, linkedSignal } from '@angular/core';
import { Tracker } from '@core/device/tracker';
import { QUERY_CLIENT } from '@core/query/query';
import { refresh } from '@core/query/query-keys';
import type { HomeSection } from './home-section';

/** The pills of the home and the section of the chosen one. */
@Component({
  selector: 'app-home-sections',
  imports: [NgComponentOutlet],
  template: `
    @if (sections(); as sections) {
      <nav class="strip gap-2 empty:hidden" aria-label="Secciones">
        @for (section of sections; track section.name) {
          @let isChosen = section === chosen();
          <button
            #pill
            class="flex h-11 items-center gap-2 rounded-full px-4 text-label"
            [class]="isChosen ? 'bg-brand text-on-brand' : 'bg-surface text-ink shadow-card'"
            [attr.aria-current]="isChosen"
            [id]="section.name"
            (click)="selectOption(section); pill.scrollIntoView(centred)"
          >
            <img
              class="h-5"
              [alt]="section.noLabel ? section.name : ''"
              [class]="section.noLabel ? 'w-14.5' : 'w-5'"
              [class.brightness-0]="isChosen"
              [class.invert]="isChosen"
              [src]="section.url"
            />
            @if (!section.noLabel) {
              {{ section.name }}
            }
          </button>
        }
      </nav>
    } @else {
      <div class="strip gap-2" role="status" aria-label="Cargando">
        @for (place of [1, 2, 3, 4, 5]; track place) {
          <i class="h-11 w-28 bone rounded-full"></i>
        }
      </div>
      <i class="mt-4 block h-32 bone rounded-card"></i>
    }
    <div class="mt-4 empty:hidden"><ng-container *ngComponentOutlet="chosen()?.component ?? null" /></div>
  `,
  host: { class: 'block' },
})
export class HomeSectionsComponent {
  private readonly tracker = inject(Tracker);
  private readonly queries = inject(QUERY_CLIENT);

  /** Absent until it is known which ones the customer has. */
  readonly sections = input.required<readonly HomeSection[] | undefined>();
  protected readonly chosen = linkedSignal(() => this.sections()?.at(0));
  protected readonly centred = { inline: 'center', block: 'nearest', behavior: 'smooth' } as const;

  selectOption(section: HomeSection): void {
    this.chosen.set(section);
    this.tracker.track(section.events ?? {});
    if (section.shows) void refresh(this.queries, section.shows);
  }
}
