import { inject, Injectable } from '@angular/core';
import { TapticEngine } from '@core/device/taptic-engine';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Moves } from '@core/navigation/moves';

/** Asks before the registration is left. */
@Injectable({ providedIn: 'root' })
export class Cancellation {
  private readonly taptic = inject(TapticEngine);
  private readonly alerts = inject(AlertModalController);
  private readonly moves = inject(Moves);

  async cancelRegister(): Promise<void> {
    void this.taptic.warning();
    await this.alerts.open({
      title: '¿Estás seguro?',
      message: 'Si abandonas el proceso de registro tu progreso se perderá.',
      actions: [{ title: 'abandonar', action: this.moves.toCarousel }, { title: 'continuar' }],
    });
  }
}
