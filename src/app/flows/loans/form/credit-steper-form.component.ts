/*
 * Draws the footer with the buttons to the previous and the next step, and a place for whatever
 * the parent puts beside them. It knows neither the current step nor their number: it emits the
 * wish to move, and the parent moves and sets the inputs anew.
 */
import { Component, input, output } from '@angular/core';
import left from '@phosphor-icons/core/bold/caret-left-bold.svg' with { loader: 'text' };
import right from '@phosphor-icons/core/bold/caret-right-bold.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { FooterComponent } from '@ui/page/footer.component';

/** The way through the steps of a form. What ends it stands in place of the last "Siguiente". */
@Component({
  selector: 'app-credit-steper-form',
  imports: [FooterComponent, IconComponent],
  template: `
    <app-footer>
      <div class="flex w-full items-center gap-3">
        @if (!previousDisabled()) {
          <button type="button" class="btn btn-quiet" (click)="onPrevious.emit()">
            <app-icon class="size-4" [svg]="icons.left" />
            <span class="underline underline-offset-4">Anterior</span>
          </button>
        }
        @if (!nextDisabled()) {
          <button type="button" class="btn min-w-0 flex-1 px-3 btn-main" (click)="onNext.emit()">
            Siguiente
            <app-icon class="size-4" [svg]="icons.right" />
          </button>
        }
        <ng-content />
      </div>
    </app-footer>
  `,
})
export class CreditSteperFormComponent {
  /**
   * Disabled here means not rendered, rather than greyed out. By default both buttons are there.
   */
  readonly previousDisabled = input(false);
  readonly nextDisabled = input(false);

  /**
   * Emitted on each tap without a check, so the parent has to judge whether the step may be left.
   */
  readonly onNext = output();
  readonly onPrevious = output();

  protected readonly icons = { left, right };
}
