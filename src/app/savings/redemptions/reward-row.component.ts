/*
 * Draws the inside of a reward's row: its icon, its price in points with the description, and at
 * the end either a caret or a lock with the level that opens it. It only displays; the button
 * around it handles the tap and the disabled state. The host has the class 'contents' and so makes
 * no box of its own, which lets the three parts line up directly in the parent's row.
 */
import { Component, input } from '@angular/core';
import type { RedemptionRecord } from '@core/backend/savings/quib.types';
import caret from '@phosphor-icons/core/bold/caret-right-bold.svg' with { loader: 'text' };
import lock from '@phosphor-icons/core/fill/lock-simple-fill.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { NumeroPipe } from '@ui/pipes/numero.pipe';
import { SafeHtmlDirective } from '@ui/rich-text/safe-html.directive';

/** What stands in the row of a reward. */
@Component({
  selector: 'app-reward-row',
  imports: [IconComponent, NumeroPipe, SafeHtmlDirective],
  template: `
    <span class="grid size-14 flex-none place-items-center rounded-control bg-brand-soft">
      <img [src]="reward().hach_icon" alt="" class="size-11 object-contain" />
    </span>
    <span class="min-w-0 flex-1">
      <b class="block text-title money">{{ reward().value | numero }} Pts</b>
      <span class="block text-note text-ink-soft" [safeHtml]="reward().description"></span>
    </span>
    @if (reward().blocked) {
      <span class="flex flex-col items-center text-caption font-semibold text-ink-soft">
        <app-icon class="size-5" [svg]="lock" />
        NVL {{ reward().block_to_level }}
      </span>
    } @else {
      <app-icon class="size-4 text-brand" [svg]="caret" />
    }
  `,
  host: { class: 'contents' },
})
export class RewardRowComponent {
  /**
   * Read as a signal in the template, so a list that is loaded again updates the row in place.
   */
  readonly reward = input.required<RedemptionRecord>();

  /**
   * A template reaches only members of its class, so the imported SVG texts are repeated as
   * fields.
   */
  protected readonly caret = caret;
  protected readonly lock = lock;
}
