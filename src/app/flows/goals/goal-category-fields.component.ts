import { Component, computed, effect, inject, input, signal, untracked } from '@angular/core';
import { type FieldTree, FormField } from '@angular/forms/signals';
import { NothingSaid, SessionEnded } from '@core/backend/client/failure';
import { stayWhenLost } from '@core/backend/client/stay-when-lost';
import { FacadeApi } from '@core/backend/facade-api';
import type { GoalCategory, GoalSubcategory } from '@core/backend/savings/pocket.types';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { captureException } from '@core/native/error-tracking';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { FieldFaultComponent } from '@ui/field/field-fault.component';
import { TavloSelectComponent } from '@ui/select/select.component';
import { type ChosenCategory, GoalCategoryComponent } from './goal-category.component';

/** What a goal or a loan is for: `<app-goal-category-fields [category]="form.category" [subcategory]="form.subcategory" />` */
@Component({
  selector: 'app-goal-category-fields',
  imports: [FieldFaultComponent, FormField, GoalCategoryComponent, TavloSelectComponent],
  template: `
    <app-goal-category
      class="inert:opacity-60"
      [inert]="!categories().length"
      [label]="categoryLabel()"
      [categories]="categories()"
      [error]="!!categoryFault()"
      [formField]="category()"
      (changed)="subcategory()().value.set('')"
    />
    <app-field-fault [text]="categoryFault()" />
    <tavlo-select
      class="mt-4 inert:opacity-60"
      [label]="subcategoryLabel()"
      [inert]="!options().length"
      [options]="options()"
      [error]="!!subcategoryFault()"
      [formField]="subcategory()"
    />
    <app-field-fault [text]="subcategoryFault()" />
    @if (hasFailed()) {
      <button type="button" class="-ml-3 btn btn-quiet" (click)="load()">Volver a cargar las listas</button>
    }
  `,
  host: { class: 'block' },
})
export class GoalCategoryFieldsComponent {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  private readonly loading = inject(LoadingProvider);
  private readonly alerts = inject(AlertModalController);

  readonly category = input.required<FieldTree<ChosenCategory | null>>();
  readonly subcategory = input.required<FieldTree<number | ''>>();
  readonly categoryLabel = input('Categoría');
  readonly subcategoryLabel = input('Sub Categoría');
  /** Names it where errors are reported. */
  readonly page = input.required<string>();
  /** Stands beneath what is not chosen. */
  readonly missing = input('');

  private readonly chosen = computed(() => this.category()().value()?.category_id);
  protected readonly categories = signal<GoalCategory[]>([]);
  private readonly subcategories = signal<{ of?: number; list: GoalSubcategory[] }>({ list: [] });
  protected readonly options = computed(() => {
    const { of, list } = this.subcategories();
    if (of !== this.chosen()) return [];
    return list.map(({ subcategory_id, description }) => ({ value: subcategory_id, title: description }));
  });
  protected readonly categoryFault = computed(() => (this.category()().value() ? '' : this.missing()));
  protected readonly subcategoryFault = computed(() => (this.subcategory()().value() ? '' : this.missing()));
  /** What the chosen subcategory is called. */
  readonly subcategoryName = computed(
    () => this.options().find(({ value }) => value === this.subcategory()().value())?.title,
  );
  /** Or there was nothing in them to choose from. */
  protected readonly hasFailed = signal(false);

  constructor() {
    effect(() => {
      this.chosen();
      untracked(() => void this.load());
    });
  }

  /** Whatever is still missing. */
  protected async load(): Promise<void> {
    const category = this.chosen();
    this.hasFailed.set(false);
    try {
      await this.loading.during(() => this.loadLists(category));
      // The lists of another one may still be on their way.
      if (category !== this.chosen()) return;
      this.hasFailed.set(!this.categories().length || (category !== undefined && !this.options().length));
      if (this.hasFailed()) this.report(new NothingSaid());
    } catch (failure) {
      if (failure instanceof SessionEnded) return;
      this.hasFailed.set(true);
      this.report(failure);
      await this.alerts.fromError(failure);
    }
  }

  private report(failure: unknown): void {
    const list = this.categories().length ? 'getSubCategories' : 'getCategories';
    captureException(`${this.page()}.${list}`, failure);
  }

  private async loadLists(category_id?: number): Promise<void> {
    if (!this.categories().length)
      this.categories.set(await stayWhenLost(() => this.pockets.getCategories()));
    if (category_id === undefined || this.options().length) return;
    const list = await this.pockets.getSubcategories({ category_id });
    if (category_id === this.chosen()) this.subcategories.set({ of: category_id, list });
  }
}
