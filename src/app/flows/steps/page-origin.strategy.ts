import { inject } from '@angular/core';
import type { PocketBalance } from '@core/backend/savings/pocket.types';
import { Moves } from '@core/navigation/moves';
import type { OriginStrategy } from './operation-strategy';

/** The choice of a pocket on a page of its own: back to the page below, or out of the flow. */
export abstract class PageOriginStrategy implements OriginStrategy {
  protected readonly moves = inject(Moves);

  abstract onContinue(pocket: PocketBalance): Promise<void>;

  onBack(): void {
    void this.moves.back();
  }

  onCancel(): void {
    void this.moves.goHome('back');
  }
}
