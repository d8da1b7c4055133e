import { inject, Injectable } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { FacadeDevice } from '@core/device/facade-device';
import { isSameNumber, PIN_RULES } from '@core/forms/pin-rules';
import { type AlertKey, AlertService } from '@core/messages/alert.service';
import { cancel } from '@core/messages/alerts/alert-options';
import { Changes } from '@core/messages/changes';
import type { AlertButton } from '@ionic/angular';

interface PinChange {
  current_pin: string;
  new_pin: string;
  new_pin_sec: string;
}

const INVALID = 'PIN inválido';
const NOT_FOUR =
  'El PIN es invalido, verifica que el PIN contenga una longitud de 4 números y que tu nuevo PIN sea igual a el PIN de confirmación.';

/** What is done with the PIN itself: block the account, and change the PIN. */
@Injectable({ providedIn: 'root' })
export class SecurityDialogs {
  private readonly settings = inject(FacadeApi).settingsProvider;
  private readonly device = inject(FacadeDevice);
  private readonly texts = inject(AlertService);
  private readonly changes = inject(Changes);

  block(): Promise<void> {
    void this.device.analytics.logEvent('Select_Block_My_Account');
    return this.ask<{ pin: string }>('block', 'Bloquear', ({ pin }) => {
      if (!this.device.utilsProvider.isNumber(pin)) return 'Solo se permiten números';
      if (pin.length !== 4) return '';
      void this.lock(pin);
      return undefined;
    });
  }

  pin(): Promise<void> {
    void this.device.analytics.logEvent('Select_Change_PIN');
    return this.ask<PinChange>('pin', 'Cambiar', (typed) => {
      if (!Object.values(typed).every((pin) => /^\d+$/.test(pin))) return 'Solo se permiten números.';
      void this.change(typed);
      return undefined;
    });
  }

  private async lock(pin: string): Promise<void> {
    const locked = await this.changes.make(() => this.settings.lockAccount(pin), {
      where: 'SecurityDialogs.lock',
      advice: 'Puedes pedir el bloqueo otra vez.',
      refused: () => this.texts.show('error:fails'),
    });
    if (locked) void this.device.analytics.logEvent('Blocked_My_Account');
  }

  private async change({ current_pin, new_pin, new_pin_sec }: PinChange): Promise<void> {
    if (isSameNumber(new_pin) || isSameNumber(new_pin_sec)) return this.refuse(PIN_RULES);
    if (current_pin.length !== 4 || new_pin_sec.length !== 4 || new_pin !== new_pin_sec)
      return this.refuse(NOT_FOUR);
    const changed = await this.changes.make(() => this.settings.editPin(current_pin, new_pin_sec), {
      where: 'SecurityDialogs.change',
      advice: 'Si tu PIN anterior ya no funciona, usa el nuevo.',
      refused: () => this.refuse('El PIN ingresado no es válido. Intentalo de nuevo.'),
    });
    if (!changed) return;
    void this.device.analytics.logEvent('Changed_PIN');
    await this.texts.show('change:successful:1');
  }

  private refuse = (text: string): Promise<void> => this.texts.presentErrorAlertTryAgain(INVALID, text);

  /** Stays open while `use` gives a reason, which stands in it. */
  private async ask<Typed>(
    key: AlertKey,
    text: string,
    use: (typed: Typed) => string | undefined,
  ): Promise<void> {
    const button: AlertButton = {
      text,
      handler: (typed: Typed) => {
        const reason = use(typed);
        // Above: on a small phone the end of the message is out of sight.
        if (reason)
          void dialog.then((it) => (it.message = `<span class="text-danger">${reason}</span><br>${message}`));
        return reason === undefined;
      },
    };
    const options = this.texts.text(key, { buttons: [cancel('Cancelar'), button] });
    const { message } = options;
    // Some answer while it is still on its way up.
    const dialog = this.texts.open(options);
    await dialog;
  }
}
