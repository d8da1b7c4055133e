/*
 * Draws the frame around a field's inner control from the signals of the `Field` that is handed
 * in. One computed picks an entry from a table of looks; another decides whether the label stands
 * small above the content or lies over it in the same grid cell. The projected control reports
 * focus to the field, and the frame follows through the field's signals.
 */
import { Component, computed, input } from '@angular/core';
import type { Field } from './field-control';

/**
 * The thick lines come with less padding, so that the text does not jump when the state changes:
 * 1px and `pb-2` take as much height as 2px and `pb-1.75`.
 */
const LOOKS = {
  disabled: { line: 'border-b border-line pb-2', label: 'text-ink-off', text: 'text-ink-off' },
  wrong: {
    line: 'border-b-2 border-danger pb-1.75',
    label: 'font-semibold text-danger',
    text: 'text-ink',
  },
  focused: {
    line: 'border-b-2 border-brand pb-1.75',
    label: 'font-semibold text-brand',
    text: 'text-ink',
  },
  resting: { line: 'border-b border-line-strong pb-2', label: 'text-ink-faint', text: 'text-ink' },
};

/** The frame of a field: label, prefix, content, icon (`slot="icon"`) and bottom line. */
@Component({
  selector: 'app-field',
  template: `
    <!-- eslint-disable-next-line @angular-eslint/template/label-has-associated-control -- the content is one -->
    <label
      class="flex min-h-14 items-end gap-2 outline-hero-mark has-[[role=combobox]:focus-visible]:rounded-mark has-[[role=combobox]:focus-visible]:outline-3 has-[[role=combobox]:focus-visible]:outline-offset-4"
      [class]="look().line"
    >
      <span class="grid min-w-0 flex-1 grid-cols-1 gap-y-0.5">
        <span
          aria-live="polite"
          [class]="
            look().label + (raised() ? ' text-caption' : ' pointer-events-none text-body [grid-area:1/1]')
          "
          >{{ of().message?.() || of().label() }}</span
        >
        <span
          class="flex min-h-6 items-center gap-2 text-body font-medium"
          [class]="look().text + (raised() ? '' : ' [grid-area:1/1]')"
        >
          @if (of().prefix?.(); as prefix) {
            <span [class.text-ink-soft]="!of().disabled()">{{ prefix }}</span>
          }
          <ng-content />
        </span>
      </span>
      <ng-content select="[slot=icon]" />
    </label>
  `,
})
export class FieldComponent {
  readonly of = input.required<Field>();
  /** There is something to read in the field, so that the label has to stand above it. */
  readonly filled = input.required<boolean>();

  /**
   * A message raises the label even in an empty field without focus, because it is shown in the
   * label's place and would otherwise lie over the content.
   */
  protected readonly raised = computed(() => this.filled() || this.of().focused() || !!this.of().message?.());
  protected readonly look = computed(() => {
    const { disabled, wrong, focused } = this.of();
    // The order decides when several states hold at once: a disabled field looks disabled even if
    // its value is wrong.
    if (disabled()) return LOOKS.disabled;
    // Asked before the focus, so a wrong field stays red while it is being edited. A field without
    // a `wrong` signal passes on to the next line.
    if (wrong?.()) return LOOKS.wrong;
    return focused() ? LOOKS.focused : LOOKS.resting;
  });
}
