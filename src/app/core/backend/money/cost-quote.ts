import { sum } from '../../format/money';

/** What an operation costs; the parts that do not apply may be missing or null. */
export interface Costs {
  amount?: number;
  /** The fee. */
  commission?: number | null;
  /** Value-added tax on the fee. */
  iva?: number | null;
  /** The financial-transaction tax, four per thousand. */
  gmf?: number | null;
}

/** The costs of an operation that was carried out, as the backend itemises them. */
export interface ChargedCosts extends Costs {
  iva_gmf?: number;
  iva_commission?: number;
  refund_value?: number;
}

export interface CostQuote {
  costs: Costs & {
    /** This is the first quote of the month beyond the tax-free amount. */
    gmf_first_time?: boolean;
  };
  /** The origin cannot pay amount and costs. */
  lacks_of_cash: boolean;
}

/** The fee with its tax: the price of a service that moves no money of its own. */
export const feeTotal = ({ costs }: { costs?: Costs | null }): number => sum(costs?.commission, costs?.iva);

/** All that is paid on top of the amount. */
export const costTotal = ({ costs }: { costs?: Costs | null }): number =>
  sum(costs?.commission, costs?.iva, costs?.gmf);
