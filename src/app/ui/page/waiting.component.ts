import { Component, computed, input } from '@angular/core';
import { failureText } from '@core/backend/client/failure';
import type { Loaded } from '@core/query/loaded';
import { FailureStateComponent } from './failure-state.component';

/** Until a page has what it shows: the shape of it, or why it did not come. */
@Component({
  selector: 'app-waiting',
  imports: [FailureStateComponent],
  template: `
    @if (text(); as text) {
      <app-failure-state [heading]="text.title" [text]="text.message" (retry)="for().load()" />
    } @else {
      <div role="status" aria-label="Cargando">
        <i class="block h-44 bone rounded-card"></i>
        <i class="mt-3 block h-28 bone rounded-card"></i>
      </div>
    }
  `,
  host: { class: 'block' },
})
export class WaitingComponent {
  readonly for = input.required<Loaded<unknown>>();
  protected readonly text = computed(() => {
    const failure = this.for().failure();
    return failure === undefined ? undefined : failureText(failure, 'Se ha presentado un inconveniente');
  });
}
