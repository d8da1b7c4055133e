import { Component, inject, input, model, output } from '@angular/core';
import type { FormValueControl } from '@angular/forms/signals';
import type { GoalCategory } from '@core/backend/savings/pocket.types';
import { ModalProvider } from '@core/overlays/modal.provider';
import caret from '@phosphor-icons/core/bold/caret-down-bold.svg' with { loader: 'text' };
import { FieldControl } from '@ui/field/field-control';
import { FieldPartDirective } from '@ui/field/field-part.directive';
import { FieldComponent } from '@ui/field/field.component';
import { IconComponent } from '@ui/icon/icon.component';
import { GoalModalCategoriesComponent } from './goal-modal-categories.component';

/** A goal knows only the name of its category. */
export type ChosenCategory = Pick<GoalCategory, 'category_id' | 'description'>;

/** A field whose value is chosen among pictures. */
@Component({
  selector: 'app-goal-category',
  imports: [FieldComponent, FieldPartDirective, IconComponent],
  template: `
    <app-field [of]="this" [filled]="!!value()">
      <button type="button" [fieldPart]="this" (click)="open()">{{ value()?.description }}</button>
      <app-icon slot="icon" class="size-5 text-brand" [svg]="caret" />
    </app-field>
  `,
})
export class GoalCategoryComponent extends FieldControl implements FormValueControl<ChosenCategory | null> {
  private readonly modals = inject(ModalProvider);

  readonly categories = input.required<GoalCategory[]>();
  readonly value = model<ChosenCategory | null>(null);
  /** Another one was chosen. */
  readonly changed = output();

  protected readonly caret = caret;

  protected async open(): Promise<void> {
    if (this.focused()) return;
    this.enter();
    const modal = await this.modals.present({
      component: GoalModalCategoriesComponent,
      componentProps: { categories: this.categories() },
    });
    const { data } = await modal.onWillDismiss<{ category?: GoalCategory }>();
    if (data?.category) {
      this.value.set(data.category);
      this.changed.emit();
    }
    this.leave();
  }
}
