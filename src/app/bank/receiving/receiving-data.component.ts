import { Component, inject, input, output } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { HISTORY } from '@core/navigation/pages/home';
import { FactComponent } from '@ui/page/fact.component';
import { NoteComponent } from '@ui/page/note.component';

export interface Fact {
  label: string;
  value: string;
}

/** What somebody needs to send the customer money; the content is a line below it. */
@Component({
  selector: 'app-receiving-data',
  imports: [FactComponent, NoteComponent],
  template: `
    <section class="card px-5 pt-5 pb-4">
      <h2 class="text-title">INFORMACIÓN PARA ENVÍO</h2>
      <p class="mt-1 text-note text-ink-soft">{{ about() }}</p>
      <dl class="mt-5 grid gap-4">
        @for (fact of facts(); track fact.label) {
          <div class="wrap-anywhere whitespace-pre-line" [fact]="fact.label">{{ fact.value }}</div>
        }
      </dl>
      <button class="mt-5 btn btn-soft" (click)="share.emit()">
        <img src="assets/icon/remittances/compartir.svg" alt="" />Compartir
      </button>
      <p class="mt-4 border-t border-line pt-3 text-caption text-ink-faint empty:hidden"><ng-content /></p>
    </section>
    <app-note class="mt-6">
      {{ note() }}
      <button class="hit inline font-semibold underline" (click)="openHistory()">Ir a mi historial</button>
    </app-note>
  `,
  host: { class: 'block' },
})
export class ReceivingDataComponent {
  private readonly moves = inject(Moves);

  readonly about = input.required<string>();
  readonly facts = input.required<Fact[]>();
  /** Where the money shows when it has come. */
  readonly note = input.required<string>();
  readonly share = output();

  protected openHistory = () => this.moves.open(HISTORY);
}
