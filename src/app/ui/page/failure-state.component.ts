import { Component, input, output } from '@angular/core';
import { EmptyStateComponent } from './empty-state.component';

/** In place of content that could not be loaded. */
@Component({
  selector: 'app-failure-state',
  imports: [EmptyStateComponent],
  template: `
    <app-empty-state picture="assets/images/quib-sad.svg" [heading]="heading()" [text]="text()">
      <button class="btn btn-soft" (click)="retry.emit()">{{ button() }}</button>
    </app-empty-state>
  `,
  host: { class: 'block', role: 'alert' },
})
export class FailureStateComponent {
  readonly heading = input('¡Hubo un error!');
  readonly text = input('');
  readonly button = input('Volver a intentar');

  readonly retry = output();
}
