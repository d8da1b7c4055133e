import { Component, inject, input } from '@angular/core';
import type { GoalRecord } from '@core/backend/savings/pocket.types';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { SheetComponent } from '@ui/page/sheet.component';

export type GoalOptionAction = 'HISTORIAL' | 'SACAR_PLATA' | 'METER_PLATA';

const OPTIONS: { action: GoalOptionAction; title: string; text: string; picture: string }[] = [
  {
    action: 'HISTORIAL',
    title: 'Historial',
    text: 'De tus transacciones y actividades',
    picture: 'historial.png',
  },
  {
    action: 'SACAR_PLATA',
    title: 'Sacar',
    text: 'Dinero a tu saldo disponible',
    picture: 'Menos-Cofre.svg',
  },
  {
    action: 'METER_PLATA',
    title: 'Meter',
    text: 'Dinero desde tu saldo disponible',
    picture: 'Mas-Cofre.svg',
  },
];

/** What can be done with the money of a goal; it closes with `{ action }`, or with nothing. */
@Component({
  selector: 'app-goal-options',
  imports: [SheetComponent],
  hostDirectives: [OwnModalDirective],
  template: `
    <app-sheet>
      <h2 class="mb-4 line-clamp-2 text-center text-title">{{ goal().name_goal }}</h2>
      <div class="space-y-2">
        @for (option of options; track option.action) {
          <button
            class="flex w-full items-center gap-4 rounded-card bg-canvas px-5 py-4 text-start"
            (click)="overlay.dismiss({ action: option.action })"
          >
            <span class="min-w-0 flex-1">
              <b class="block text-title">{{ option.title }}</b>
              <span class="block text-note text-ink-soft">{{ option.text }}</span>
            </span>
            <img alt="" class="size-14 flex-none" [src]="'assets/images/comunidades/' + option.picture" />
          </button>
        }
      </div>
      <button class="mx-auto mt-2 btn btn-quiet" (click)="overlay.dismiss()">Cerrar</button>
    </app-sheet>
  `,
})
export class GoalOptionsComponent {
  protected readonly overlay = inject(OwnModalDirective);

  readonly goal = input.required<GoalRecord>();

  protected readonly options = OPTIONS;
}
