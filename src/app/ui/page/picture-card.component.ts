import { Component, input } from '@angular/core';

/**
 * A picture with a few words over the page, as the root of a modal with the class "tavlo-aler-modal":
 * `<app-picture-card picture="assets/…" heading="…">… <button class="btn btn-main">…</button></app-picture-card>`
 */
@Component({
  selector: 'app-picture-card',
  template: `
    <img [src]="picture()" alt="" class="mx-auto h-32 animate-pop object-contain short:hidden" />
    <h2 class="mt-4 text-title text-balance short:mt-0">{{ heading() }}</h2>
    <ng-content />
  `,
  host: { class: 'block rounded-sheet bg-surface p-6 text-center shadow-raised' },
})
export class PictureCardComponent {
  readonly picture = input.required<string>();
  readonly heading = input.required<string>();
}
