import { Component, input } from '@angular/core';

/** In place of a section until its first answer is there. */
@Component({
  selector: 'app-section-wait',
  template: `
    @if (query().isLoadingError) {
      <p class="flex min-h-32 flex-col items-center justify-center card p-4 text-center" role="alert">
        {{ text() }}
        <button class="btn btn-quiet" (click)="query().refetch()">Volver a intentar</button>
      </p>
    } @else {
      <div class="flex min-h-32 flex-col justify-between card p-4" role="status" aria-label="Cargando">
        <span class="flex items-center gap-3">
          <i class="size-11 bone rounded-control"></i>
          <span class="flex-1 space-y-2">
            <i class="block h-3.5 w-3/5 bone"></i>
            <i class="block h-3 w-2/5 bone"></i>
          </span>
        </span>
        <i class="h-3 bone"></i>
      </div>
    }
  `,
  host: { class: 'block' },
})
export class SectionWaitComponent {
  readonly query = input.required<{ isLoadingError: boolean; refetch(): unknown }>();
  readonly text = input.required<string>();
}
