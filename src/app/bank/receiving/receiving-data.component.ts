import { Component, inject, input, output } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { HISTORY } from '@core/navigation/pages/home';
import type { Loaded } from '@core/query/loaded';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FactComponent } from '@ui/page/fact.component';
import { NoteComponent } from '@ui/page/note.component';
import { WaitingComponent } from '@ui/page/waiting.component';

/** A page with what somebody needs to send the customer money; the content is a line below it. */
@Component({
  selector: 'app-receiving-data',
  imports: [ContentComponent, FactComponent, NoteComponent, TavloHeaderComponent, WaitingComponent],
  template: `
    <tavlo-header [title]="title()" (back)="moves.back()" />
    <app-content>
      <h1 class="mb-6 text-h1 text-balance">{{ heading() }}</h1>
      @if (facts(); as facts) {
        <section class="card px-5 pt-5 pb-4">
          <h2 class="text-title">INFORMACIÓN PARA ENVÍO</h2>
          <p class="mt-1 text-note text-ink-soft">{{ about() }}</p>
          <dl class="mt-5 grid gap-4">
            @for (fact of facts; track fact.label) {
              <div class="whitespace-pre-line" [fact]="fact.label">{{ fact.value }}</div>
            }
          </dl>
          <button class="mt-5 btn btn-soft" (click)="share.emit()">
            <img src="assets/icon/remittances/compartir.svg" alt="" />Compartir
          </button>
          <p class="mt-4 border-t border-line pt-3 text-caption text-ink-faint empty:hidden">
            <ng-content />
          </p>
        </section>
        <app-note class="mt-6">
          {{ note() }}
          <button class="hit inline font-semibold underline" (click)="openHistory()">
            Ir a mi historial
          </button>
        </app-note>
      } @else {
        <app-waiting [for]="source()" />
      }
    </app-content>
  `,
  host: { class: 'contents', '[attr.title]': 'null' },
})
export class ReceivingDataComponent {
  protected readonly moves = inject(Moves);

  readonly title = input.required<string>();
  readonly heading = input.required<string>();
  readonly about = input.required<string>();
  readonly source = input.required<Loaded<unknown>>();
  /** Made of the source, once that is there. */
  readonly facts = input.required<{ label: string; value: string }[] | undefined>();
  /** Where the money shows when it has come. */
  readonly note = input.required<string>();
  readonly share = output();

  protected openHistory = () => this.moves.open(HISTORY);
}
