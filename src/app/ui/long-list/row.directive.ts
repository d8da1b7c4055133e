import { Directive, inject, input, TemplateRef } from '@angular/core';
import type { GrowingList } from '@core/query/paged-list';

interface RowContext<Item> {
  $implicit: Item;
  /** From 0, over all pages. */
  index: number;
}

/** What `app-long-list` shows for each entry. */
@Directive({ selector: '[row][rowOf]' })
export class RowDirective<Item> {
  readonly rowOf = input.required<GrowingList<Item>>();
  /** What stands above neighbours that have it in common, such as their month. */
  readonly rowHeading = input<(item: Item) => string>(() => '');
  readonly template = inject<TemplateRef<RowContext<Item>>>(TemplateRef);

  static ngTemplateContextGuard<Item>(_: RowDirective<Item>, context: unknown): context is RowContext<Item> {
    return !!context;
  }
}
