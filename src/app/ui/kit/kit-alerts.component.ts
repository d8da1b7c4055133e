/*
 * Lists sample buttons, each opening one alert through either the modal controller or the text
 * service. The template loops over a single array and calls the clicked entry's `open`, so a new
 * entry there is enough for a new button. What the calls return is not used.
 */
import { Component, inject } from '@angular/core';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { AlertService } from '@core/messages/alert.service';
import { ReadableError } from '@core/messages/readable-error';
import { KitSectionComponent } from './kit-section.component';

/** One button for each kind of alert, which covers the page. */
@Component({
  selector: 'app-kit-alerts',
  imports: [KitSectionComponent],
  template: `
    <app-kit-section title="Alertas">
      <div class="divide-y divide-line card px-5">
        @for (sample of samples; track sample.name) {
          <button type="button" class="row w-full text-label" (click)="sample.open()">
            {{ sample.name }}
          </button>
        }
      </div>
    </app-kit-section>
  `,
})
export class KitAlertsComponent {
  /**
   * Is given the whole content by the caller, or an error to show.
   */
  private readonly alerts = inject(AlertModalController);
  /**
   * Is given a key, plus buttons or inputs where a sample adds them.
   */
  private readonly texts = inject(AlertService);

  /**
   * The names double as `track` keys in the template and have to stay distinct. `open` is an arrow
   * function because the template calls it on the sample, where a plain method would lose the
   * component's `this`.
   */
  protected readonly samples = [
    {
      name: 'Tarjeta de alerta',
      // One string combines `##…##`, a line break and links written as `[text](target)`, so that a
      // single card shows them together.
      open: () =>
        this.alerts.open({
          title: 'Cambio de dispositivo',
          message:
            'Enviamos un código al ##correo electrónico## de esa cuenta.\n¿No lo ves? [Pide ayuda](/outside/ayuda) o [escríbenos](javascript:alert).',
          actions: [{ title: 'Volver' }, { title: 'Entendido' }],
        }),
    },
    {
      name: 'Tarjeta con HTML',
      // Here the message is real markup, and `actions` is a single word instead of a list of
      // titled objects.
      open: () =>
        this.alerts.openHtml({
          title: 'Límites',
          message: '<p>Tu saldo <strong>no puede exceder</strong> el límite.</p>',
          actions: 'entendido',
        }),
    },
    {
      name: 'Tarjeta de error',
      // The error carries two parts in one string, with a bar between them.
      open: () => this.alerts.fromError(new ReadableError('Tope superado|Ya tienes 5 metas.')),
    },
    { name: 'Error de préstamos', open: () => this.alerts.fromLender(undefined) },
    { name: 'Alerta de error', open: () => this.texts.show('error:generico') },
    { name: 'Explicación', open: () => this.texts.show('informacion-saldo-total') },
    { name: 'Explicación larga', open: () => this.texts.show('informacion-limites:3') },
    { name: 'Alerta con campos', open: () => this.texts.show('pin', { buttons: ['Cancelar', 'Cambiar'] }) },
    { name: 'Alerta con lista', open: () => this.texts.show('cancel-warn') },
    {
      name: 'Alerta con enlace',
      open: () => this.texts.show('cancel', { buttons: ['Volver', 'Siguiente'] }),
    },
    {
      name: 'Alerta con opciones',
      // Each label also serves as its value: `Femenino` becomes a radio input with both label and
      // value `Femenino`.
      open: () =>
        this.texts.show('gener', {
          inputs: ['Femenino', 'Masculino'].map((label) => ({ type: 'radio', label, value: label })),
        }),
    },
    {
      name: 'Confirmación',
      // Plain strings and objects may stand side by side in `buttons`; the object form is needed
      // to give one a class of its own.
      open: () =>
        this.texts.show('eliminar-meta', {
          buttons: ['Volver', { text: 'Eliminar', cssClass: 'button-custom-cancel' }],
        }),
    },
  ];
}
