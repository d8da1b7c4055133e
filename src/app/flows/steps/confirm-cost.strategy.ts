import { inject, Injectable } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { ModalController } from '@ionic/angular/modal-controller';
import type { CostStrategy } from './operation-strategy';

/** Answers yes or no, and leaves for the home; operations that do more extend it. */
@Injectable({ providedIn: 'root' })
export class ConfirmCostStrategy implements CostStrategy {
  protected readonly modals = inject(ModalController);
  private readonly moves = inject(Moves);

  onContinue(): unknown {
    return this.modals.dismiss(true);
  }

  onBack = (): unknown => this.modals.dismiss(false);

  async onCancel(): Promise<void> {
    // The home comes while the summary leaves.
    await Promise.all([this.modals.dismiss(false), this.moves.goHome('back')]);
  }
}
