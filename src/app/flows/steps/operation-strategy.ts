import type { Signal, Type } from '@angular/core';
import type { CostQuote } from '@core/backend/money/cost-quote';
import type { PocketBalance, VaultId } from '@core/backend/savings/pocket.types';

type Props = Record<string, unknown>;

/**
 * What one operation does at the fixed points of a shared money step. A step that stands in a modal closes
 * with what the last three hooks answer, and `openModal` hands that on; without an answer it stays open.
 * Strategies are services of the whole application: what one hook keeps, the next run still finds.
 */
export interface OperationStrategy<Answer = void> {
  /** Comes first, with the `customProps` of whoever opened the step. */
  getCustomProps?(props: Props): void;
  onContinue(answer: Answer): unknown;
  onBack(): unknown;
  /** Leaves the flow. */
  onCancel(): unknown;
}

export interface OriginStrategy extends OperationStrategy<PocketBalance> {
  /** Each new value has the pockets asked for again: money may have come while the customer was away. */
  readonly returns?: Signal<number>;
  beforLoad?(): unknown;
  /** In place of all pockets that may pay for the operation. */
  getPockets?(): Promise<PocketBalance[] | undefined>;
  /** In place of "the balance is below the amount"; asked whenever the list is drawn. */
  setDsiabled?(pocket: PocketBalance, amount?: number): boolean;
  afterLoad?(pockets: PocketBalance[], amount?: number): unknown;
  onPocketSelected?(pocket: PocketBalance): unknown;
}

export interface CostStrategy extends OperationStrategy<CostQuote> {
  beforLoad?(): unknown;
  /** Forgets an earlier quote first: no answer may be built on it. */
  getCost?(amount: number, operationId: number, pocketId?: VaultId | null): Promise<CostQuote>;
  sumCost?(quote: CostQuote): number | Promise<number>;
  afterLoad?(quote: CostQuote): unknown;
  /** In place of fee, IVA and 4x1000. */
  getCustomItems?(): CostResumeItem[] | Promise<CostResumeItem[]>;
}

export interface PinStrategy extends OperationStrategy<string> {
  validatePin?(pin: string): Promise<{ valid: boolean }>;
  onError?(error: unknown): unknown;
}

export interface CostResumeItem {
  /** The element id of the value. */
  id: string;
  title: string;
  value: number;
}

interface StepOptions<Strategy> {
  pageTitle: string;
  customProps?: Props;
  strategy: Type<Strategy>;
}

export interface OriginSelectOptions extends StepOptions<OriginStrategy> {
  description: string;
  amount?: number;
  /** Only pockets that may pay for this operation are listed. */
  operationId?: number;
  headerImage?: string;
}

export interface CostResumeOptions extends StepOptions<CostStrategy> {
  operationId: number;
  amount: number;
  /** The origin; absent or empty for the main balance. */
  pocketId?: VaultId | null;
  /** "enviar", "retirar", "pagar", "recargar" or "transferencia": picks the icon and the words. */
  operationName: string;
  /** The recipient for "enviar", else the origin. */
  originName: string;
  vaultName?: string;
}

export interface ConfirmationPinOptions extends StepOptions<PinStrategy> {
  description: string;
}
