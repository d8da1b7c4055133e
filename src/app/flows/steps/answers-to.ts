import { inject } from '@angular/core';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import type { OperationStrategy } from './operation-strategy';

/**
 * How a step tells its strategy what the customer does: `answer('onContinue', pocket)`. What the strategy
 * answers closes the modal in which the step stands; without an answer the step stays.
 */
export function answersTo<Given>(strategy: OperationStrategy<Given>) {
  const overlay = inject(OwnModalDirective);
  return oneAtATime(async (hook: 'onContinue' | 'onBack' | 'onCancel', given?: Given) => {
    const answer = await strategy[hook](given!);
    if (answer !== undefined) await overlay.dismiss(answer);
  });
}
