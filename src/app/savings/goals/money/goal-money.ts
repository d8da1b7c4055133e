import { inject, Injectable } from '@angular/core';
import type { GoalRecord, VaultRecord } from '@core/backend/savings/pocket.types';
import { Moves } from '@core/navigation/moves';
import { HISTORY } from '@core/navigation/pages/home';
import { ModalProvider } from '@core/overlays/modal.provider';
import { SHEET } from '@core/overlays/sheet';
import { missingIn } from '../goal-amounts';
import { type GoalOptionAction, GoalOptionsComponent } from './goal-options.component';
import { type GoalMove, GoalPutTakeMoneyPage } from './goal-put-take-money.page';

/** What can be done with the money of a goal. */
@Injectable({ providedIn: 'root' })
export class GoalMoney {
  private readonly modals = inject(ModalProvider);
  private readonly moves = inject(Moves);

  /** Lets the customer choose; answers what became of the money, and nothing where none was to move. */
  async choose(goal: GoalRecord, community?: VaultRecord): Promise<{ move?: GoalMove } | undefined> {
    const sheet = await this.modals.present({
      component: GoalOptionsComponent,
      componentProps: { goal },
      htmlAttributes: { 'aria-label': goal.name_goal },
      ...SHEET,
    });
    const { data } = await sheet.onWillDismiss<{ action: GoalOptionAction } | undefined>();
    if (!data) return undefined;
    if (data.action === 'HISTORIAL') {
      const where = community ? { isGoalVault: true } : { isGoal: true };
      await this.moves.open(HISTORY, { ...where, goal, seleccionadoBotonActividad: true });
      return undefined;
    }
    const modal = await this.modals.present({
      component: GoalPutTakeMoneyPage,
      componentProps: { ...data, goal, community, value_to_goal: missingIn(goal) },
    });
    const { data: move } = await modal.onWillDismiss<GoalMove | undefined>();
    return { move };
  }
}
