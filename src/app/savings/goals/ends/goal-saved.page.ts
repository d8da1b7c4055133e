/*
 * Celebrates a reached goal and reports how the customer leaves it as a `GoalEnd`. A product or
 * deal closes with 'buy' and leaves the purchase to the opener, while the money of other goals is
 * released here by a backend call, after a question. Both that call and a removal run through
 * `GoalChanges`, so a missing answer ends in 'pop' either way.
 */
import { Component, computed, inject, input, type OnInit } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import {
  type GoalListItem,
  type GoalRecord,
  GoalType,
  type VaultRecord,
} from '@core/backend/savings/pocket.types';
import { FacadeDevice } from '@core/device/facade-device';
import { formatDate } from '@core/format/dates';
import { AlertService, CLOSE } from '@core/messages/alert.service';
import { VaultColoursDirective } from '@flows/vaults/vault-colours.directive';
import { HeaderTransparentComponent } from '@ui/header/header-transparent.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { MoneyComponent } from '@ui/money/money.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { GoalChanges } from '../goal-changes';
import type { GoalEnd } from './goal-ends';

/** Congratulates on a reached goal, whose money can be enjoyed, or whose product can be bought. */
@Component({
  selector: 'app-goal-saved',
  imports: [
    ContentComponent,
    FooterComponent,
    HeaderTransparentComponent,
    MoneyComponent,
    TavloHeaderComponent,
    VaultColoursDirective,
  ],
  hostDirectives: [OwnModalDirective],
  templateUrl: './goal-saved.page.html',
})
export class GoalSavedPage implements OnInit {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  private readonly device = inject(FacadeDevice);
  private readonly texts = inject(AlertService);
  private readonly changes = inject(GoalChanges);
  protected readonly overlay = inject(OwnModalDirective);

  readonly goal = input.required<GoalRecord & Partial<GoalListItem>>();
  readonly community = input<VaultRecord>();

  /**
   * Decides between buying and enjoying in `enjoyTappedButton`.
   */
  protected readonly isProduct = computed(() => {
    const { type_goal } = this.goal();
    return type_goal === GoalType.PRODUCT || type_goal === GoalType.DEAL;
  });
  /**
   * Uses `||` for the value, so that 0 falls through as well as a missing one: value 0 with a
   * `goal_totalbalance` of 350 gives 350, and 0 is left when both are absent.
   */
  protected readonly price = computed(() => this.goal().value || (this.goal().goal_totalbalance ?? 0));
  protected readonly date = computed(() => formatDate(this.goal().balance_date, 'D/MM/YYYY'));

  /**
   * Angular runs this once for each instance, so the event and the vibration are not repeated when
   * inputs change. Neither is awaited, so neither delays the view.
   */
  ngOnInit(): void {
    void this.device.socialEvents.logEvent('Goal Completed');
    void this.device.tapticEngine.success();
  }

  protected openInfoPopup = () => this.texts.show('informacion-meta-cumplida');

  /**
   * Only the handler of DISFRUTAR starts the change; choosing CLOSE leaves the goal as it is.
   */
  protected enjoyTappedButton(): void {
    if (this.isProduct()) void this.close('buy');
    else
      void this.texts.show('disfrutar-meta', {
        buttons: [CLOSE, { text: 'DISFRUTAR', handler: () => void this.enjoyGoal() }],
      });
  }

  private async enjoyGoal(): Promise<void> {
    const { goal_id, type_goal } = this.goal();
    const order = { goal_id, type_goal, pin: null, id_address: null };
    // A function and not a running promise, because `make` has to start the call itself to handle
    // its failure.
    const enjoy = () => this.pockets.enjoyGoal(order);
    // `make` gives nothing unless the change was answered, so a refusal shows the general error
    // and keeps the overlay open. The 'enjoyed' end is reached only after success.
    if (await this.changes.make(enjoy, this.look, this.changes.tellTrouble)) await this.close('enjoyed');
  }

  /**
   * Ends in 'released' after a removal, where the overlay for expired goals says 'removed', so an
   * opener can tell them apart.
   */
  protected cancelGoal = () =>
    this.changes.askRemoval(this.goal(), 'eliminar-meta-marketplace', {
      removed: () => this.close('released'),
      look: this.look,
    });

  /**
   * Declared below its users, which works because they read it only when they are called, after
   * all fields are set.
   */
  private look = () => this.close('pop');
  private close = (end: GoalEnd) => this.overlay.dismiss({ end });
}
