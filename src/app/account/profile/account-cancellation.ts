import { inject, Injectable } from '@angular/core';
import { backendError, failureText } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { FacadeDevice } from '@core/device/facade-device';
import { AlertService } from '@core/messages/alert.service';
import { Changes } from '@core/messages/changes';
import { Moves } from '@core/navigation/moves';

/** The customer leaves Tavlo: asked twice, the second time with the PIN. */
@Injectable({ providedIn: 'root' })
export class AccountCancellation {
  private readonly settings = inject(FacadeApi).settingsProvider;
  private readonly device = inject(FacadeDevice);
  private readonly texts = inject(AlertService);
  private readonly changes = inject(Changes);
  private readonly moves = inject(Moves);

  showCancel(): Promise<void> {
    void this.device.analytics.logEvent('Select_Cancel_My_Account');
    const next = { text: 'Siguiente', handler: () => void this.cancelPopup() };
    return this.texts.show('cancel', { buttons: [{ text: 'Volver' }, next] });
  }

  private cancelPopup(): Promise<void> {
    const confirm = {
      text: 'Cancelar Cuenta',
      handler: ({ PIN }: { PIN: string }) => {
        if (PIN.length === 4) void this.cancel(PIN);
      },
    };
    return this.texts.show('cancel-warn', { buttons: [{ text: 'Volver' }, confirm] });
  }

  private async cancel(pin: string): Promise<void> {
    void this.device.analytics.logEvent('Select_Confirm_Cancel_My_Account');
    const cancelled = await this.changes.make(() => this.settings.cancelAccount(pin), {
      where: 'AccountCancellation.cancel',
      advice: 'Si tu cuenta se canceló, ya no podrás ingresar con tu número.',
      refused: (failure) => {
        const { title: header, message } = failureText(
          failure,
          backendError(failure).message ? 'Se ha presentado un problema' : 'Hubo un error',
          'Por favor vuelve a intentarlo más tarde.',
        );
        return this.texts.show('error:fails', {
          header,
          message,
          cssClass: 'error-alert',
          backdropDismiss: false,
        });
      },
    });
    if (!cancelled) return;
    void this.device.analytics.logEvent('Cancelled_Account');
    await this.device.idleProvider.endSession(() => this.moves.toCarousel('forward'));
  }
}
