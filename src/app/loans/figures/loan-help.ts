import { inject, Injectable } from '@angular/core';
import { AlertModalController } from '@core/messages/alert-modal.controller';

const REGULATOR = '##Superintendencia Financiera de Colombia##';

/** What stands behind the question marks beside the figures; `*` is the yearly rate. */
const LOAN_HELP = {
  payout: [
    'Valor a desembolsar',
    'Zudu te deposita en la cuenta de nuestro aliado Tavlo el valor correspondiente al monto solicitado, menos los costos asociados a los créditos descritos en la pantalla.',
  ],
  capital: [
    'Capital del préstamo',
    'Es el valor correspondiente al monto solicitado, menos los costos asociados a tu préstamo.',
  ],
  interest: [
    'Intereses (*)',
    `El interés corriente aplicado es del * (Efectivo Anual) sobre el capital adeudado, regulado por la ${REGULATOR}`,
  ],
  lateInterest: [
    'Intereses por mora',
    `El interés por mora corresponde al porcentaje que se cobra cuando te atrasas en el pago de tu préstamo. Se aplicará la tasa máxima de usura establecida por la ${REGULATOR} para el mes en curso. Estos sólo se aplican cuando vence tu plazo límite de pago.`,
  ],
  charges: [
    'Cargos por cobranza',
    'Los cargos de cobranza son los originados por la ##gestión de cobro realizada##, se generan a partir del día 11 en mora, sobre cada producto que presente incumplimiento en el pago y corresponden a un porcentaje del valor adeudado hasta la fecha.',
  ],
  platform: [
    'Uso de plataforma digital',
    'Este costo te permite hacer uso de nuestra plataforma digital de manera fácil, rápida y segura.',
  ],
  platformOnce: [
    'Uso de plataforma digital',
    'Este costo solo se descuenta una vez al iniciar tu préstamo con Zudu y te permite hacer uso de nuestra plataforma digital de manera fácil, rápida y segura.',
  ],
  warranty: [
    'Adquisición de garantía',
    'Nuestro aliado el ##Fondo de garantías de Antioquia## (FGA), respalda tu préstamo si es aprobado. Este respaldo es un requisito para tu desembolso y nos garantiza el pago de tu obligación en caso de incumplimiento de tu parte, donde el FGA pasaría a ser tu acreedor, por lo tanto, el cobro y el reporte en centrales de riesgo seria responsabilidad del FGA. Este monto con IVA incluido será descontado de tu desembolso al otorgar tu préstamo.',
  ],
} satisfies Record<string, [title: string, message: string]>;

export type LoanHelpKey = keyof typeof LOAN_HELP;

@Injectable({ providedIn: 'root' })
export class LoanHelp {
  private readonly alerts = inject(AlertModalController);

  show(key: LoanHelpKey, rate?: string | null): Promise<unknown> {
    const [title, message] = LOAN_HELP[key].map((text) =>
      rate ? text.replace('*', rate) : text.replace(/ \(\*\)| del \* \(Efectivo Anual\)/, ''),
    );
    return this.alerts.open({ title: title!, message: message!, actions: 'ENTENDIDO' });
  }
}
