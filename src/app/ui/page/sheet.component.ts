import { Component } from '@angular/core';

/**
 * The white surface of a sheet with its grab handle, as the root of a modal's template.
 * The modal opens with `...SHEET`.
 */
@Component({
  selector: 'app-sheet',
  template: `
    <i class="mx-auto mb-4 block h-1 w-10 rounded-full bg-line" aria-hidden="true"></i>
    <ng-content />
  `,
  host: {
    class: 'block rounded-t-sheet bg-surface px-screen pt-2.5 pb-foot shadow-sheet',
  },
})
export class SheetComponent {}
