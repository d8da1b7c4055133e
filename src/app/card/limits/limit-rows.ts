import type { OperationLimit } from '@core/backend/money/money.types';

/** A purchase, all purchases of a day, or cash from a machine. */
export type LimitKind = 'purchase' | 'day' | 'withdrawal';

export const LIMIT_ROWS = {
  purchase: {
    label: 'Monto máximo por compra',
    valueId: 'TopDivMaxAmountBuy',
    header: 'Mónto máximo por compra',
    name: 'monto_maximo_compra',
  },
  day: {
    label: 'Monto máximo de compras diarias',
    valueId: 'TopDivMaxAmountDaily',
    header: 'Monto máximo de compras diarias',
    name: 'cantidad_maxima_transferencia',
  },
  withdrawal: {
    label: 'Monto máximo de retiro en cajeros ATM',
    valueId: 'TopDivMaxAmountDaily',
    header: 'Monto máximo de retiro en cajeros ATM',
    name: 'monto_maximo_retiros',
  },
} as const satisfies Record<LimitKind, object>;

/** What is wrong with a limit: beside the field, and on a card with bold parts. */
export interface LimitProblem {
  text: string;
  card: string;
}

const plain = (text: string): LimitProblem => ({ text, card: text });

const ABOVE_DAY: LimitProblem = {
  text: "El valor de 'Monto máximo de compra' no puede ser mayor a el 'Monto máximo de compras diarias'",
  card: 'El valor de ##Monto máximo por compra## no puede ser mayor a el ##Monto máximo de compras diarias.##',
};
const BELOW_PURCHASE: LimitProblem = {
  text: "El valor de 'Monto máximo de compras diarias' no puede ser menor a el 'Monto máximo por compra'",
  card: 'El valor de ##Monto máximo de compras diarias## no puede ser menor a el ##Monto máximo por compra.##',
};

type PurchaseLimits = Partial<Pick<OperationLimit, 'max_amount_per_op' | 'max_amount_in_interval'>>;

/** Why the typed limit cannot be saved beside the others; a daily limit of 0 bounds nothing. */
export function limitProblem(
  kind: LimitKind,
  typed: string,
  limits: PurchaseLimits,
): LimitProblem | undefined {
  const value = Number(typed);
  const day = limits.max_amount_in_interval;
  if (value > 999_999_999) return plain('Este valor supera el máximo permitido.');
  if (!/^\d+$/.test(typed)) return plain('Solo se permiten números');
  if (kind === 'purchase' && day && value > day) return ABOVE_DAY;
  if (kind === 'day' && value && value < (limits.max_amount_per_op ?? 0)) return BELOW_PURCHASE;
  return undefined;
}
