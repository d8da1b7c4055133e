import { Component, output } from '@angular/core';
import { NoteComponent } from '@ui/page/note.component';

/** The available balance cannot pay the costs of an operation. */
@Component({
  selector: 'app-lacks-of-cash',
  imports: [NoteComponent],
  template: `
    <app-note tone="danger" role="alert">
      <p id="CostsResumePNotCredit">
        Fondos insuficientes en tu saldo disponible para cubrir los costos de la transacción.
      </p>
      <button type="button" class="hit mt-2 font-bold underline" (click)="leave.emit()">
        Ir a saldo disponible
      </button>
    </app-note>
  `,
  host: { class: 'block' },
})
export class LacksOfCashComponent {
  /** To the balance that is too low. */
  readonly leave = output();
}
