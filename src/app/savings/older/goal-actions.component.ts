import { Component, inject } from '@angular/core';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { SheetComponent } from '@ui/page/sheet.component';

const ACTIONS = [
  { action: 'sacar', title: 'Sacar plata' },
  { action: 'meter', title: 'Meter plata' },
] as const;

/** Which way the money of a goal goes; a sheet that closes with `{ action }`, or with nothing. */
@Component({
  selector: 'app-goal-actions',
  imports: [SheetComponent],
  hostDirectives: [OwnModalDirective],
  template: `
    <app-sheet>
      <div class="divide-y divide-line">
        @for (option of actions; track option.action) {
          <button class="row w-full text-label" (click)="overlay.dismiss({ action: option.action })">
            {{ option.title }}
          </button>
        }
      </div>
      <button class="mx-auto mt-2 btn btn-quiet" (click)="overlay.dismiss()">Cerrar</button>
    </app-sheet>
  `,
})
export class GoalActionsComponent {
  protected readonly overlay = inject(OwnModalDirective);
  protected readonly actions = ACTIONS;
}
