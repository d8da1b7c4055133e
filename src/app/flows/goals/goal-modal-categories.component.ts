import { Component, inject, input } from '@angular/core';
import type { GoalCategory } from '@core/backend/savings/pocket.types';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';

/** The categories of goals with their pictures; it closes with `{ category }`, or with nothing. */
@Component({
  selector: 'app-goal-modal-categories',
  imports: [ContentComponent, TavloHeaderComponent],
  hostDirectives: [OwnModalDirective],
  template: `
    <tavlo-header
      title="SELECCIONA UNA CATEGORIA"
      secondButtonType="close"
      [withBackButton]="false"
      (secondAction)="overlay.dismiss()"
    />
    <app-content>
      <div class="grid grid-cols-2 gap-3">
        @for (category of categories(); track category.category_id) {
          <button class="card px-2 py-4 text-center" (click)="overlay.dismiss({ category })">
            <img [src]="category.hash" alt="" class="mx-auto size-20 object-contain" />
            <span class="mt-3 block text-label">{{ category.description }}</span>
          </button>
        }
      </div>
    </app-content>
  `,
})
export class GoalModalCategoriesComponent {
  protected readonly overlay = inject(OwnModalDirective);

  readonly categories = input.required<GoalCategory[]>();
}
