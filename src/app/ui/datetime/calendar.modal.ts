import { afterNextRender, Component, computed, ElementRef, inject, input, viewChild } from '@angular/core';
import { isWithinDays } from '@core/format/dates';
import { IonDatetime } from '@ionic/angular/ion-datetime';
import { OwnModalDirective } from '../page/own-modal.directive';
import { type YearOrder, yearsBetween } from './day-bounds';

/** Ionic names these parts of its calendar in English only. */
const NAMES = {
  '.calendar-month-year-toggle': 'Elegir mes y año',
  '[part~=previous-button]': 'Mes anterior',
  '[part~=next-button]': 'Mes siguiente',
  '.month-column': 'Mes',
  '.year-column': 'Año',
};

/** Ionic takes days without a width for the month before: they keep theirs behind the wheels of month and year. */
const KEEP_WIDTH = `:host(.show-month-and-year) .calendar-body {
  display: flex !important;
  flex: none;
  height: 0;
  visibility: hidden;
}`;

/** The calendar of a date field; it closes with `{ date }`, or with nothing. */
@Component({
  selector: 'app-calendar',
  imports: [IonDatetime],
  host: { '[attr.title]': 'null' },
  hostDirectives: [OwnModalDirective],
  template: `
    <div class="overflow-hidden rounded-sheet bg-surface">
      @if (title()) {
        <h2 class="bg-brand px-5 py-4 caps text-white uppercase">{{ title() }}</h2>
      }
      <ion-datetime
        #picker
        id="ModalCalendarInputDatetime"
        locale="es-CO"
        presentation="date"
        size="cover"
        class="[--background:var(--color-surface)] [--wheel-fade-background-rgb:255,255,255]"
        [value]="date()"
        [min]="min()"
        [max]="max()"
        [yearValues]="years()"
      />
      <div class="flex justify-between px-3 pb-3">
        <button class="btn btn-quiet text-danger" (click)="close()">{{ cancelText() }}</button>
        <button class="btn btn-quiet" (click)="confirm()">{{ doneText() }}</button>
      </div>
    </div>
  `,
})
export class CalendarModal {
  private readonly overlay = inject(OwnModalDirective);

  readonly date = input('');
  readonly min = input.required<string>();
  readonly max = input.required<string>();
  readonly yearOrder = input<YearOrder>('DESC');
  readonly title = input('');
  readonly doneText = input('');
  readonly cancelText = input('');

  protected readonly years = computed(() =>
    this.yearOrder() === 'ASC' ? yearsBetween(this.min(), this.max()) : undefined,
  );
  private readonly picker = viewChild.required<unknown, ElementRef<HTMLIonDatetimeElement>>('picker', {
    read: ElementRef,
  });

  constructor() {
    afterNextRender(() => {
      const calendar = this.picker().nativeElement.shadowRoot!;
      const style = new CSSStyleSheet();
      style.replaceSync(KEEP_WIDTH);
      calendar.adoptedStyleSheets.push(style);
      const translate = () => {
        for (const [part, name] of Object.entries(NAMES)) {
          calendar.querySelector(`${part}:not([aria-label="${name}"])`)?.setAttribute('aria-label', name);
        }
      };
      translate();
      new MutationObserver(translate).observe(calendar, {
        subtree: true,
        childList: true,
        attributeFilter: ['aria-label'],
      });
    });
  }

  protected async confirm(): Promise<void> {
    const picker = this.picker().nativeElement;
    await picker.confirm();
    // The wheels of month and year first lead back to the days.
    if (picker.classList.contains('show-month-and-year')) {
      picker.shadowRoot!.querySelector<HTMLElement>('.calendar-month-year-toggle')!.click();
      return;
    }
    const date = picker.value as string;
    // The form may have written a day that has become too early or too late since.
    if (isWithinDays(date, this.min(), this.max())) this.close({ date });
  }

  protected close(data?: { date: string }): void {
    void this.overlay.dismiss(data);
  }
}
