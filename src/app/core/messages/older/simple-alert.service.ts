import { Injectable } from '@angular/core';
import { AlertsByKey } from '../alert.service';
import { explanation } from '../alerts/alert-options';
import { accountLimits, COMMON, GOALS } from '../alerts/shared-alerts';

const TAX_UNITS = 'tiene un límite de 65 unidades de valor tributario (uvt).';
const TERMS = 'Para más información, ingresa a Ajustes > Tu cuenta y los términos y condiciones.';

const SIMPLE_ALERTS = {
  ...COMMON,
  ...GOALS,
  'informacion-limites:1': accountLimits('Tu cuenta y los términos y condiciones.'),
  'informacion-limites:2': explanation(
    'LÍMITES DE DEPÓSITO',
    `Para cumplir la ley y para que no tengas que pagar el 4x1000, el saldo de tú cuenta ${TAX_UNITS} <br><br> ${TERMS}`,
  ),
  'informacion-limites:3': explanation(
    'LÍMITES DE DÉBITOS',
    `Para cumplir la ley y para que no tengas que pagar el 4x1000, la suma en pesos de todos los débitos que realices en un mes calendario ${TAX_UNITS} <br><br> ${TERMS}`,
  ),
};

/** The texts of the system by key, with those of goals. `AlertService` has taken its place. */
@Injectable({ providedIn: 'root' })
export class SimpleAlertService extends AlertsByKey {
  protected readonly ALERTS = SIMPLE_ALERTS;
}
