import type { Caps } from '@core/backend/money/money.types';
import { Operation } from '@core/backend/money/operation';
import { type Amount, pesos, toNumber } from '@core/format/money';

/** " ($1.500)", in whole pesos; nothing without an amount. */
function bracketed(amount: Amount): string {
  const text = pesos(Math.trunc(toNumber(amount)));
  return text && ` (${text})`;
}

/** What stands behind the question marks. */
export const EXPLANATIONS = {
  1: () => ({
    title: 'LÍMITES DE TU CUENTA',
    message:
      '<p>Por tu seguridad, Tavlo te permite establecer límites para cada una de las transacciones que realices.</p>',
  }),
  2: ({ cashin_top }: Partial<Caps>, balance?: number) => ({
    title: 'CUANTO PUEDES AHORRAR',
    message: `<p>Tus ahorros${bracketed(balance)} no pueden exceder las 210.50 UVT${bracketed(cashin_top)}.</p>`,
  }),
  3: ({ cashin_top, amount_uvt, top_gmf }: Partial<Caps>) => ({
    title: 'CUANTO PUEDES GASTAR',
    message: `<p>La suma de tus gastos (retiros, compras, transferencias, pago de servicios) durante el mes no puede exceder las 210.50 UVT${bracketed(cashin_top)}.</p><p class="mt-3">No tienes que pagar el GMF, conocido como 4x1000 si tus gastos no superan las ${amount_uvt ?? 65} UVT${bracketed(top_gmf)}. Te avisaremos en el momento que tengamos que cobrarte este impuesto.</p>`,
  }),
};

/** What analytics calls a change, by operation: of the amount, and of the number of times. */
export const LimitChangeEvents: Record<number, { op: string; day: string } | undefined> = {
  [Operation.WITHDRAWAL_CP]: {
    op: 'Changed_Amount_Limit_ThirdParty',
    day: 'Changed_Num_Transaction_Limit_Thirdparty',
  },
  [Operation.ACH_TRANSFER]: {
    op: 'Changed_Amount_Limit_Bank_Transfer',
    day: 'Changed_Num_Transaction_Limit_Bank_Tx',
  },
  [Operation.P2P_APP]: { op: 'Changed_Amount_Limit_P2P', day: 'Changed_Number_Transactions_Limit_P2P' },
};
