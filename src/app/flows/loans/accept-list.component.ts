/*
 * Shows a checkbox for each statement and keeps the button disabled until all are ticked. The
 * ticked statements are held by their text in `ticked`, from which `isAccepted` follows; the
 * button then emits `accept`.
 */
import { Component, computed, input, linkedSignal, output } from '@angular/core';
import { CheckboxComponent } from '@ui/choice/checkbox.component';

/** What has to be accepted before the button goes on: `<app-accept-list [statements]="…" (accept)="next()">Firmar</app-accept-list>` */
@Component({
  selector: 'app-accept-list',
  imports: [CheckboxComponent],
  template: `
    <div class="w-full short:max-h-28 short:overflow-y-auto">
      @for (statement of statements(); track statement) {
        <app-checkbox [checked]="ticked().has(statement)" (checkedChange)="tick(statement, $event)">
          {{ statement }}
        </app-checkbox>
      }
    </div>
    <button class="btn btn-main" [disabled]="!isAccepted()" (click)="accept.emit()"><ng-content /></button>
  `,
  host: { class: 'flex w-full flex-col items-center gap-3' },
})
export class AcceptListComponent {
  readonly statements = input.required<readonly string[]>();
  readonly accept = output();

  /**
   * Starts again with nothing ticked when the parent hands in another list, so consent to old
   * statements doesn't count for new ones.
   */
  protected readonly ticked = linkedSignal({
    source: this.statements,
    computation: () => new Set<string>(),
  });
  /**
   * With an empty list `every` is true, and the button is enabled at once.
   */
  protected readonly isAccepted = computed(() =>
    this.statements().every((statement) => this.ticked().has(statement)),
  );

  protected tick(statement: string, isTicked: boolean): void {
    // From {A}, ticking B gives {A, B}; unticking A then leaves {B}. The result goes into a new
    // Set, since a signal would not notice a change within the old one.
    const others = [...this.ticked()].filter((one) => one !== statement);
    this.ticked.set(new Set(isTicked ? [...others, statement] : others));
  }
}
