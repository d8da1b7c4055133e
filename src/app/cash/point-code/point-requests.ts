import type { MoneyProvider } from '@core/backend/money/money.provider';
import type { PointCode } from '@core/backend/money/money.types';

export type PointReference = 'withdrawals' | 'pay' | 'retipago';

/** A request of a point, with the code by which it was found. */
export type PointRequest = PointCode & { request_number: string };

interface Kind {
  title: string;
  text: string;
  find(money: MoneyProvider, code: string, user?: string): Promise<PointCode | null>;
}

/** What a code of five digits may stand for. */
export const POINT_REQUESTS: Record<PointReference, Kind> = {
  withdrawals: {
    title: 'RETIRAR',
    text: 'Ingresa el código de 5 dígitos generado en el punto de retiro. Monto mínimo a retirar $20.000',
    find: (money, withdrawal_number, user_id) => money.getwithdrawal({ withdrawal_number, user_id }),
  },
  retipago: {
    title: 'PAGAR',
    text: 'Ingresa el código de 5 dígitos generado en el punto de pago',
    find: (money, withdrawal_number, user_id) => money.getRetipagowithdrawal({ withdrawal_number, user_id }),
  },
  pay: {
    title: 'PAGAR',
    text: 'Ingresa el código de 5 dígitos generado en el punto',
    find: (money, payment_number, user_id) => money.getRequestPay({ payment_number, user_id }),
  },
};
