import { Component, inject } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { EmptyStateComponent } from '@ui/page/empty-state.component';
import { REGISTER_KEYS } from '../pages';

/** In place of keys, with the way to the first one. */
@Component({
  selector: 'app-empty-keys',
  imports: [EmptyStateComponent],
  template: `
    <app-empty-state
      picture="assets/images/bre-b/key.svg"
      heading="Aún no tienes llaves registradas"
      text="Registra tu primera llave para recibir transferencias de forma rápida y segura."
    >
      <button class="btn btn-quiet" (click)="register()">Registra llaves</button>
    </app-empty-state>
  `,
  host: { class: 'block' },
})
export class EmptyKeysComponent {
  private readonly moves = inject(Moves);
  protected register = () => this.moves.replace(REGISTER_KEYS);
}
