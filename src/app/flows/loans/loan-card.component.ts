import { Component, input } from '@angular/core';

/**
 * A picture with a few words over the page, as the root of a modal with the class "tavlo-aler-modal":
 * `<app-loan-card picture="assets/…" heading="…">… <button class="btn btn-main">…</button></app-loan-card>`
 * What does not fit takes room from the picture first.
 */
@Component({
  selector: 'app-loan-card',
  template: `
    <img
      [src]="picture()"
      alt=""
      class="mx-auto h-32 min-h-0 flex-initial! animate-pop object-contain short:h-24"
    />
    <h2 class="mt-4 text-title text-balance">{{ heading() }}</h2>
    <ng-content />
  `,
  host: {
    class:
      'flex max-h-[80vh] flex-col overflow-auto rounded-sheet *:flex-none bg-surface p-6 text-center shadow-raised',
  },
})
export class LoanCardComponent {
  readonly picture = input.required<string>();
  readonly heading = input.required<string>();
}
