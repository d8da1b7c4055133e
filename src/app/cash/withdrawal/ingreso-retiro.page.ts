import { Component, computed, inject, signal, viewChild } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { Operation } from '@core/backend/money/operation';
import type { PocketBalance } from '@core/backend/savings/pocket.types';
import { pesos, sum } from '@core/format/money';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { Loaded } from '@core/query/loaded';
import { whenBack } from '@core/query/when-back';
import { LacksOfCashComponent } from '@flows/steps/costs/lacks-of-cash.component';
import { CostResumeController } from '@flows/steps/step.controllers';
import type { ViewDidEnter, ViewWillEnter } from '@ionic/angular';
import { TavloHeaderV2Component } from '@ui/header/header-v2.component';
import { ContentComponent } from '@ui/page/content.component';
import { FailureStateComponent } from '@ui/page/failure-state.component';
import { FooterComponent } from '@ui/page/footer.component';
import { AmountFieldComponent } from './amount-field.component';
import { WithdrawalCostStrategy } from './withdrawal-cost.strategy';
import { MIN_AMOUNT } from './withdrawal-origin.strategy';
import { WithdrawalSteps } from './withdrawal-steps';

/** How much cash; the main balance has to pay the fee too. */
@Component({
  selector: 'app-ingreso-retiro',
  imports: [
    AmountFieldComponent,
    ContentComponent,
    FailureStateComponent,
    FooterComponent,
    LacksOfCashComponent,
    TavloHeaderV2Component,
  ],
  templateUrl: './ingreso-retiro.page.html',
})
export class IngresoRetiroPage implements ViewWillEnter, ViewDidEnter {
  private readonly api = inject(FacadeApi);
  private readonly costs = inject(CostResumeController);
  private readonly steps = inject(WithdrawalSteps);
  private readonly moves = inject(Moves);
  private readonly field = viewChild(AmountFieldComponent);

  protected readonly pocket = signal<PocketBalance | undefined>(undefined);
  /** Without an overlay: the customer types meanwhile. */
  protected readonly quote = new Loaded('IngresoRetiroPage.quote', () =>
    this.api.OTPRetiroProvider.getWithdrawalCost(),
  );
  protected readonly amount = signal<number | undefined>(undefined);

  protected readonly pesos = pesos;
  protected readonly minimum = pesos(MIN_AMOUNT);
  /** A pocket pays nothing but the amount. */
  protected readonly maxWithdrawal = computed(() => {
    const { balance = 0, pocket_id } = this.pocket() ?? {};
    return pocket_id ? balance : Math.max(0, sum(balance, -(this.quote.value()?.withdrawalCost ?? 0)));
  });
  protected readonly isValid = computed(() => {
    const amount = this.amount() ?? 0;
    return !!this.quote.value() && amount >= MIN_AMOUNT && amount <= this.maxWithdrawal();
  });
  protected readonly canContinue = computed(() => this.isValid() && !this.quote.value()?.lacksOfCash);

  constructor() {
    onPageBack(() => this.back());
    whenBack(() => this.renew());
  }

  ionViewWillEnter(): void {
    this.pocket.set(this.steps.pocket);
    void this.quote.load();
  }

  ionViewDidEnter(): void {
    this.field()?.focus();
  }

  /** What does not come leaves the pocket as it was. */
  private async renew(): Promise<void> {
    if (this.quote.value()?.lacksOfCash) void this.quote.load();
    const pockets = await this.api.pocketProvider.getPocketsOriginV2();
    const id = this.pocket()?.pocket_id;
    this.pocket.update((pocket) => pockets?.find(({ pocket_id }) => pocket_id === id) ?? pocket);
  }

  protected readonly go = oneAtATime(async () => {
    if (!this.canContinue()) return;
    const { pocket_id: pocketId, vault_name } = this.pocket()!;
    await this.costs.openModal({
      pageTitle: 'RETIRAR',
      operationId: Operation.WITHDRAWAL_CNP,
      amount: this.amount()!,
      pocketId,
      operationName: 'retirar',
      originName: vault_name,
      vaultName: vault_name,
      strategy: WithdrawalCostStrategy,
    });
  });

  protected back(): void {
    this.steps.forgetPocket();
    void this.moves.back();
  }

  protected close(): void {
    this.steps.clear();
    void this.moves.goHome('back');
  }
}
