import type { LoanPaymentInfo, LoanRecord } from '@core/backend/loans/loans.types';
import { formatDate } from '@core/format/dates';

export interface PaymentChoice {
  name: 'quota' | 'mora' | 'total';
  label: string;
  date: string;
  amount: number;
}

const day = (date?: string | Date) => formatDate(date, 'D/M/YYYY');

/** What may be paid: what is late or else the next instalment, and everything at once. */
export function paymentChoices(loan: LoanRecord, info: LoanPaymentInfo): PaymentChoice[] {
  const { arrear_value = 0, arrear_date } = loan;
  return [
    Number(arrear_value) > 0
      ? {
          name: 'mora',
          label: 'Saldo en mora:',
          date: `Fecha de pago: ${arrear_date ?? ''}`,
          amount: arrear_value,
        }
      : {
          name: 'quota',
          label: 'Próxima cuota:',
          date: `Fecha de pago: ${day(info.payment_deadline)}`,
          amount: info.next_payment,
        },
    {
      name: 'total',
      label: 'Pago total préstamo:',
      date: `Paga al día de hoy: ${day(new Date())}`,
      amount: info.total_payment,
    },
  ];
}
