import { Component, inject, input, output } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { HISTORY } from '@core/navigation/pages/home';
import { FactComponent } from '@ui/page/fact.component';
import { FailureStateComponent } from '@ui/page/failure-state.component';
import { NoteComponent } from '@ui/page/note.component';
import { SkeletonComponent } from '@ui/page/skeleton.component';

export interface Fact {
  label: string;
  value: string;
}

/** What somebody needs to send the customer money; the content is a line below it. */
@Component({
  selector: 'app-receiving-data',
  imports: [FactComponent, FailureStateComponent, NoteComponent, SkeletonComponent],
  template: `
    <h1 class="mb-6 text-h1 text-balance">{{ heading() }}</h1>
    @if (facts(); as facts) {
      <section class="card px-5 pt-5 pb-4">
        <h2 class="text-title">INFORMACIÓN PARA ENVÍO</h2>
        <p class="mt-1 text-note text-ink-soft">{{ about() }}</p>
        <dl class="mt-5 grid gap-4">
          @for (fact of facts; track fact.label) {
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
    } @else if (hasFailed()) {
      <app-failure-state text="No pudimos cargar tus datos." (retry)="retry.emit()" />
    } @else {
      <app-skeleton class="card px-5" [rows]="5" />
    }
  `,
  host: { class: 'block' },
})
export class ReceivingDataComponent {
  private readonly moves = inject(Moves);

  readonly heading = input.required<string>();
  readonly about = input.required<string>();
  /** Nothing while they are awaited. */
  readonly facts = input.required<Fact[] | undefined>();
  readonly hasFailed = input(false);
  /** Where the money shows when it has come. */
  readonly note = input.required<string>();
  readonly share = output();
  readonly retry = output();

  protected openHistory = () => this.moves.open(HISTORY);
}
