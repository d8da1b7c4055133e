import { inject, Injectable } from '@angular/core';
import type { CostQuote } from '@core/backend/money/cost-quote';
import { Moves } from '@core/navigation/moves';
import type { CostStrategy } from './operation-strategy';

/** Answers yes or no, and leaves for the home; operations that do more extend it. */
@Injectable({ providedIn: 'root' })
export class ConfirmCostStrategy implements CostStrategy {
  protected readonly moves = inject(Moves);

  onContinue(quote: CostQuote): unknown {
    return !!quote;
  }

  onBack = () => false;

  onCancel(): unknown {
    // The home comes while the summary leaves.
    void this.moves.goHome('back');
    return false;
  }
}
