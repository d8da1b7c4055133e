import { afterRenderEffect, Component, computed, ElementRef, inject, input } from '@angular/core';
import type { MapPoint } from '@core/backend/money/map.types';
import { inBogota } from '@core/format/dates';

const DAYS = ['Lunes', 'Martes', 'Miércoles', 'Jueves', 'Viernes', 'Sábado', 'Domingo'];

/** The hours of a week, with today in front. */
@Component({
  selector: 'app-schedule',
  template: `
    <h3 class="text-label">Horarios:</h3>
    <div class="strip mt-1 gap-2">
      @for (day of days(); track day.id) {
        <div
          class="min-w-[calc((100%-1.5rem)/3.5)] rounded-control p-2 text-center text-caption"
          [class]="day.id === today ? 'bg-brand text-on-brand' : 'bg-canvas text-ink-soft'"
          [attr.aria-current]="day.id === today ? 'date' : null"
        >
          <b class="block font-semibold">{{ day.name }}</b>
          <span class="money">{{ day.hours }}</span>
        </div>
      }
    </div>
  `,
  host: { class: 'block' },
})
export class ScheduleComponent {
  readonly schedule = input<MapPoint['schedules']>();

  protected readonly days = computed(() =>
    DAYS.map((name, id) => {
      const open = this.schedule()?.find(({ day_of_week }) => day_of_week === id + 1);
      return { id, name, hours: open ? `${open.open_time} - ${open.close_time}` : 'Cerrado' };
    }),
  );
  /** From 0, Monday. */
  protected readonly today = (inBogota().day() + 6) % 7;

  constructor() {
    const host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    // Each point begins with today, wherever the one before was left.
    afterRenderEffect(() => {
      this.days();
      const strip = host.querySelector<HTMLElement>('.strip')!;
      const [first, today] = [strip.children[0], strip.children[this.today]] as HTMLElement[];
      strip.scrollLeft = today.offsetLeft - first.offsetLeft;
    });
  }
}
