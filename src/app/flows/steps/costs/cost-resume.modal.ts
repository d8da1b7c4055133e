import { Component, DestroyRef, inject, input, type OnInit, signal } from '@angular/core';
import { failureText, isOffline, SessionEnded } from '@core/backend/client/failure';
import { stayWhenLost } from '@core/backend/client/stay-when-lost';
import { FacadeApi } from '@core/backend/facade-api';
import { type CostQuote, costTotal } from '@core/backend/money/cost-quote';
import type { VaultId } from '@core/backend/savings/pocket.types';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { AlertService } from '@core/messages/alert.service';
import { Moves } from '@core/navigation/moves';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { whenBack } from '@core/query/when-back';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { answersTo } from '../answers-to';
import type { CostResumeItem, CostStrategy } from '../operation-strategy';
import { StateService } from '../state.service';
import { CostResumeController } from '../step.controllers';
import { ResumenCostoComponent } from './resumen-costo.component';
import { taxNotice } from './tax-notice';

/** Quotes the operation of the pending strategy, and hands the customer's answer to it. */
@Component({
  selector: 'app-cost-resume-modal',
  hostDirectives: [OwnModalDirective],
  imports: [ResumenCostoComponent],
  template: `
    <app-resumen-costo
      [pageTitle]="pageTitle()"
      [operation]="operationName()"
      [amount]="amount()"
      [originName]="originName()"
      [quote]="quote()"
      [finalAmount]="finalAmount()"
      [customItems]="customItems()"
      [failure]="failure()"
      (back)="answer('onBack')"
      (giveUp)="answer('onCancel')"
      (continue)="answer('onContinue', quote())"
      (leave)="leave()"
    />
  `,
})
export class CostResumeModal implements OnInit {
  private readonly cash = inject(FacadeApi).cashProvider;
  private readonly loading = inject(LoadingProvider);
  private readonly alerts = inject(AlertModalController);
  private readonly texts = inject(AlertService);
  private readonly overlay = inject(OwnModalDirective);
  private readonly moves = inject(Moves);
  private readonly state = inject(StateService);
  private readonly strategy: CostStrategy = inject(CostResumeController).getStrategy()!;
  protected readonly answer = answersTo(this.strategy);
  /** A link may close the summary before the quote is there. */
  private readonly owner = inject(DestroyRef);

  readonly pageTitle = input('');
  readonly operationId = input(0);
  readonly operationName = input('');
  readonly originName = input('');
  readonly vaultName = input<string>();
  readonly pocketId = input<VaultId | null>();
  readonly amount = input(0);
  readonly customProps = input<Record<string, unknown>>();

  protected readonly quote = signal<CostQuote | undefined>(undefined);
  protected readonly finalAmount = signal(0);
  protected readonly customItems = signal<CostResumeItem[] | undefined>(undefined);
  protected readonly failure = signal('');

  constructor() {
    whenBack(() => this.quote()?.lacks_of_cash && this.load().catch(() => undefined));
  }

  async ngOnInit(): Promise<void> {
    const props = this.customProps();
    if (props) this.strategy.getCustomProps?.(props);
    this.strategy.beforLoad?.();
    // The next step, which then comes without a wait.
    void import('../../pin/money-confirmation-pin.page');
    try {
      await this.loading.during(() => this.load());
    } catch (failure) {
      await this.refused(failure);
    }
  }

  private async load(): Promise<void> {
    const quote = await stayWhenLost(() => this.ask());
    if (this.owner.destroyed) return;
    this.finalAmount.set((await this.strategy.sumCost?.(quote)) ?? costTotal(quote));
    this.strategy.afterLoad?.(quote);
    this.customItems.set(await this.strategy.getCustomItems?.());
    // Only one quote says so, perhaps that after a return; nobody can go on before it is told.
    if (quote.costs.gmf_first_time) await this.texts.present(taxNotice(() => this.giveUp()));
    this.quote.set(quote);
  }

  /** Not for this tax: home, wherever the operation itself leaves for. */
  private async giveUp(): Promise<void> {
    await this.answer('onCancel');
    await this.moves.goHome('back');
  }

  private ask(): Promise<CostQuote> {
    const [amount, operation_id, pocket_id] = [this.amount(), this.operationId(), this.pocketId()];
    return (
      this.strategy.getCost?.(amount, operation_id, pocket_id) ??
      this.cash.getCost({ amount, operation_id, pocket_id })
    );
  }

  private async refused(failure: unknown): Promise<void> {
    if (failure instanceof SessionEnded || this.owner.destroyed) return;
    const text = failureText(failure, 'Se ha presentado un inconveniente');
    this.failure.set(text.message);
    const { actionName } = await this.alerts.confirm({ type: 'error', actions: 'Volver', ...text });
    // Who only lost the connection tries again with what is filled in below.
    if (actionName) await this.answer(isOffline(failure) ? 'onBack' : 'onCancel');
  }

  protected async leave(): Promise<void> {
    this.state.delectData();
    await Promise.all([this.overlay.dismiss(), this.moves.goHome('back')]);
  }
}
