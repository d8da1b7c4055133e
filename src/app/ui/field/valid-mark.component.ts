/*
 * Shows a check or a cross for a form field and follows its validity and value through signals.
 */
import { Component, computed, input } from '@angular/core';
import type { FieldTree } from '@angular/forms/signals';
import right from '@phosphor-icons/core/fill/check-circle-fill.svg' with { loader: 'text' };
import wrong from '@phosphor-icons/core/fill/x-circle-fill.svg' with { loader: 'text' };
import { IconComponent } from '../icon/icon.component';

/** Whether a field keeps its rules: `<tavlo-input …><app-valid-mark slot="icon" [of]="form.cuenta" /></tavlo-input>` */
@Component({
  selector: 'app-valid-mark',
  imports: [IconComponent],
  template: `<app-icon [svg]="isValid() ? icons.right : icons.wrong" />`,
  host: { class: 'flex', '[class]': 'tone()' },
})
export class ValidMarkComponent {
  readonly of = input.required<FieldTree<string>>();

  protected readonly icons = { right, wrong };
  /**
   * The first call reads the input, the second turns the field tree into the field's state, whose
   * signals are then read.
   */
  protected readonly isValid = computed(() => this.of()().valid());
  /**
   * The cross turns red only when there is a value to blame; a required field still left blank
   * gets the pale one.
   */
  protected readonly tone = computed(() => {
    if (this.isValid()) return 'text-success';
    return this.of()().value() ? 'text-danger' : 'text-ink-off';
  });
}
