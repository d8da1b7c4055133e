import { Component, input } from '@angular/core';

/**
 * In place of a list that holds nothing, with a way on:
 * `<app-empty-state picture="assets/…" text="…"><button class="btn btn-quiet">Crea tu primer cofre</button></app-empty-state>`
 */
@Component({
  selector: 'app-empty-state',
  template: `
    <img [src]="picture()" alt="" class="mx-auto size-28 object-contain" />
    @if (heading()) {
      <b class="mt-2 block text-h2">{{ heading() }}</b>
    }
    @if (text()) {
      <p class="mt-3 text-balance text-ink-soft">{{ text() }}</p>
    }
    <div class="mt-4 flex flex-col items-center empty:hidden"><ng-content /></div>
  `,
  host: { class: 'card block px-6 pt-6 pb-5 text-center' },
})
export class EmptyStateComponent {
  readonly picture = input.required<string>();
  readonly heading = input('');
  readonly text = input('');
}
