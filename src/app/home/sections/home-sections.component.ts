import { NgComponentOutlet } from '@angular/common';
import { Component, inject, input, linkedSignal } from '@angular/core';
import { FacadeDevice } from '@core/device/facade-device';
import type { HomeSection } from './home-section';

/** The pills of the home and the section of the chosen one. */
@Component({
  selector: 'app-home-sections',
  imports: [NgComponentOutlet],
  template: `
    <nav class="strip gap-2 empty:hidden" aria-label="Secciones">
      @for (section of sections(); track section.name) {
        @let isChosen = section === chosen();
        <button
          class="flex h-11 items-center gap-2 rounded-full px-4 text-label"
          [class]="isChosen ? 'bg-brand text-on-brand' : 'bg-surface text-ink shadow-card'"
          [attr.aria-current]="isChosen"
          [id]="section.name"
          (click)="selectOption(section)"
        >
          <img alt="" class="size-5" [class]="isChosen ? 'brightness-0 invert' : ''" [src]="section.url" />
          {{ section.name }}
        </button>
      }
    </nav>
    <ng-container *ngComponentOutlet="chosen()?.component ?? null" />
  `,
})
export class HomeSectionsComponent {
  private readonly device = inject(FacadeDevice);

  readonly sections = input.required<readonly HomeSection[]>();
  protected readonly chosen = linkedSignal(() => this.sections().at(0));

  selectOption(section: HomeSection): void {
    this.chosen.set(section);
    void this.device.analytics.logEvent(section.event);
  }
}
