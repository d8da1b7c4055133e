import { Component, computed, input } from '@angular/core';
import { type FieldTree, FormField } from '@angular/forms/signals';
import { TavloDatetimeComponent } from '@ui/datetime/datetime.component';
import { AmountInputDirective } from '@ui/input/amount-input.directive';
import { TavloInputComponent } from '@ui/input/input.component';
import { GoalCategoryFieldsComponent } from './goal-category-fields.component';
import type { GoalEntry } from './goal-entry';

/** A goal as it is typed, with the rules `goalRules`: `<app-goal-fields [fields]="form" />` */
@Component({
  selector: 'app-goal-fields',
  imports: [
    AmountInputDirective,
    FormField,
    GoalCategoryFieldsComponent,
    TavloDatetimeComponent,
    TavloInputComponent,
  ],
  template: `
    <tavlo-input
      label="Nombre"
      maxlength="50"
      whenWrong="No se permiten caracteres especiales y emojis."
      [formField]="fields().name"
    />
    <tavlo-datetime
      class="mt-4"
      label="Fecha limite"
      yearOrder="ASC"
      [error]="isLate() && 'Elige una fecha desde mañana'"
      [formField]="fields().limit"
    />
    <tavlo-input
      class="mt-4"
      label="Valor"
      prefix="$"
      inputmode="tel"
      amountInput="9"
      whenWrong="Tu meta meta no puede iniciar con valor de 0 y ser mayor a 9 dígitos."
      [formField]="fields().value"
    />
    <app-goal-category-fields
      class="mt-4"
      [page]="page()"
      [category]="fields().category"
      [subcategory]="fields().subcategory"
    />
  `,
  host: { class: 'block' },
})
export class GoalFieldsComponent {
  readonly fields = input.required<FieldTree<GoalEntry>>();
  /** Names it where errors are reported. */
  readonly page = input.required<string>();

  /** The calendar offers no such day, but the goal may have been given it long ago. */
  protected readonly isLate = computed(() => this.fields().limit().invalid());
}
