import { page } from '@core/navigation/page';
import type { ConfirmationPinOptions, CostResumeOptions, OriginSelectOptions } from './operation-strategy';

/** The options without their strategy, which no address can carry. */
export type OpenedWith<Options> = Omit<Options, 'strategy'> & {
  /** Tells one opening from the next where the page of an earlier one still lives. */
  opening: number;
};

export const ORIGIN_SELECTION = page<OpenedWith<OriginSelectOptions>>('common/origin-selection');
export const COST_RESUME = page<OpenedWith<CostResumeOptions>>('common/cost-resume');
export const CONFIRMATION_PIN = page<OpenedWith<ConfirmationPinOptions>>('common/confirmation-pin');
