import { Component, input } from '@angular/core';

/** Rows that have not arrived yet: `<app-skeleton class="card px-4" [rows]="5" />`. */
@Component({
  selector: 'app-skeleton',
  template: `
    @for (row of [].constructor(rows()); track $index) {
      <div class="row">
        <i class="size-11 bone rounded-control"></i>
        <span class="flex-1 space-y-2">
          <i class="block h-3.5 w-3/5 bone"></i>
          <i class="block h-3 w-2/5 bone"></i>
        </span>
        <i class="h-3.5 w-16 bone"></i>
      </div>
    }
  `,
  host: { class: 'block', role: 'status', 'aria-label': 'Cargando' },
})
export class SkeletonComponent {
  readonly rows = input(3);
}
