import { inject, Injectable } from '@angular/core';
import { PlainNamePattern } from '@core/forms/plain-name';
import { type AlertKey, AlertService } from '@core/messages/alert.service';
import { type AlertDialogOptions, cancel } from '@core/messages/alerts/alert-options';

const FIELD = 'name-ach';
type Typed = Record<typeof FIELD, string>;

/** Of the button that goes on. */
const YES = 'ok';

/** What is asked before a registered account gets another name, or goes. */
@Injectable({ providedIn: 'root' })
export class AccountDialogs {
  private readonly texts = inject(AlertService);

  /** Nothing when the old name stays. */
  async askName(value: string): Promise<string | undefined> {
    const handler = (typed: Typed) => {
      const reason = reasonAgainst(typed[FIELD]);
      if (reason) void dialog.then((it) => (it.message = `<span class="text-danger">${reason}</span>`));
      return !reason;
    };
    // Some answer while it is still on its way up.
    const dialog = this.open('editar-cuenta-ach', {
      inputs: [
        {
          name: FIELD,
          id: FIELD,
          type: 'text',
          value,
          attributes: { maxlength: 30, 'aria-label': 'Nombre de la cuenta' },
        },
      ],
      buttons: [
        { ...cancel('CANCELAR'), cssClass: 'button-cancel' },
        { text: 'GUARDAR', role: YES, cssClass: 'button-save', handler },
      ],
    });
    const { role, data } = await (await dialog).onWillDismiss<{ values: Typed }>();
    return role === YES ? data?.values[FIELD] : undefined;
  }

  async isToBeDeleted(): Promise<boolean> {
    const dialog = await this.open('eliminar-cuenta-ach', {
      buttons: [
        { ...cancel('VOLVER'), cssClass: 'button-custom-volver' },
        { text: 'ELIMINAR', role: YES, cssClass: 'button-custom-cancel' },
      ],
    });
    return (await dialog.onWillDismiss()).role === YES;
  }

  private open = (key: AlertKey, options: AlertDialogOptions): Promise<HTMLIonAlertElement> =>
    this.texts.open(this.texts.text(key, { backdropDismiss: false, ...options }));
}

function reasonAgainst(name: string): string | undefined {
  if (!name) return 'Recuerda: El campo no puede estar vacio.';
  return PlainNamePattern.test(name) ? undefined : 'Recuerda: No utilizar caracteres especiales.';
}
