import { Component, inject, input } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { EmptyStateComponent } from '@ui/page/empty-state.component';
import { REGISTER_KEYS } from '../pages';

/** In place of keys, with the way to the first one. */
@Component({
  selector: 'app-empty-keys',
  imports: [EmptyStateComponent],
  template: `
    <app-empty-state picture="assets/images/bre-b/key.svg" [heading]="heading()" [text]="message()">
      @if (showButton()) {
        <button class="btn btn-quiet" (click)="register()">Registra llaves</button>
      }
    </app-empty-state>
  `,
  host: { class: 'block' },
})
export class EmptyKeysComponent {
  private readonly moves = inject(Moves);

  readonly heading = input('Aún no tienes llaves registradas');
  readonly message = input('Registra tu primera llave para recibir transferencias de forma rápida y segura.');
  readonly showButton = input(true);

  protected register = () => this.moves.replace(REGISTER_KEYS);
}
