/*
 * Folds a titled group of rows open and shut. Folding only hides the projected rows, so they stay
 * in place and keep their state.
 */
import { Component, input, signal } from '@angular/core';
import caret from '@phosphor-icons/core/bold/caret-down-bold.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';

/** Rows that fold below their title: `<app-goal-section title="Metas actuales" empty="…" [count]="goals.length"> … </app-goal-section>` */
@Component({
  selector: 'app-goal-section',
  imports: [IconComponent],
  template: `
    <button
      class="flex min-h-11 w-full items-center justify-between text-start text-h2"
      [attr.aria-expanded]="isOpen()"
      (click)="isOpen.set(!isOpen())"
    >
      {{ title() }} ({{ count() }})
      <app-icon
        class="size-5 text-ink-faint transition-transform"
        [class.rotate-180]="!isOpen()"
        [svg]="caret"
      />
    </button>
    <div class="mt-1 divide-y divide-line card px-4" [hidden]="!isOpen()">
      <ng-content />
      @if (!count()) {
        <p class="py-5 text-center text-ink-soft">{{ empty() }}</p>
      }
    </div>
  `,
  host: { class: 'mt-4 block', '[attr.title]': 'null' },
})
export class GoalSectionComponent {
  /**
   * Written as a plain attribute, this would also end up on the element and appear as a browser
   * tooltip; the null binding on the host removes it.
   */
  readonly title = input.required<string>();
  readonly empty = input.required<string>();
  /**
   * Taken from the parent and not counted from the rows, so the two must agree. At 0 the `empty`
   * text appears.
   */
  readonly count = input.required<number>();

  protected readonly caret = caret;
  /**
   * Sections start open, and each instance keeps its own state.
   */
  protected readonly isOpen = signal(true);
}
