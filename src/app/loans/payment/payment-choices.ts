import type { LoanPaymentInfo, LoanRecord } from '@core/backend/loans/loans.types';
import { formatDate } from '@core/format/dates';
import type { ChoiceCard } from '@ui/choice/choice-cards.component';

export type PaymentChoice = ChoiceCard<'quota' | 'mora' | 'total'>;

const day = (date?: string | Date) => formatDate(date, 'D/M/YYYY');

/** What may be paid: what is late or else the next instalment, and everything at once. */
export function paymentChoices(loan: LoanRecord, info: LoanPaymentInfo): PaymentChoice[] {
  const { arrear_value = 0, arrear_date } = loan;
  return [
    Number(arrear_value) > 0
      ? {
          value: 'mora',
          title: 'Saldo en mora:',
          helper: `Fecha de pago: ${arrear_date ?? ''}`,
          amount: arrear_value,
        }
      : {
          value: 'quota',
          title: 'Próxima cuota:',
          helper: `Fecha de pago: ${day(info.payment_deadline)}`,
          amount: info.next_payment,
        },
    {
      value: 'total',
      title: 'Pago total préstamo:',
      helper: `Paga al día de hoy: ${day(new Date())}`,
      amount: info.total_payment,
    },
  ];
}
