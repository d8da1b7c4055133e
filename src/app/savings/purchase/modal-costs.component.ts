import { Component, computed, DestroyRef, inject, input, type OnInit, signal } from '@angular/core';
import { failureText, SessionEnded } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { type CostQuote, costTotal } from '@core/backend/money/cost-quote';
import { AlertService } from '@core/messages/alert.service';
import { Moves } from '@core/navigation/moves';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { whenBack } from '@core/query/when-back';
import { ResumenCostoComponent } from '@flows/steps/costs/resumen-costo.component';
import { taxNotice } from '@flows/steps/costs/tax-notice';
import { OwnModalDirective } from '@ui/page/own-modal.directive';

/**
 * What a purchase costs on top of its price; it closes with the quote that the customer accepted. Without a
 * quote the page below is left too. Then, and on the way home, it closes with `hasLeft`.
 */
@Component({
  selector: 'app-modal-costs',
  hostDirectives: [OwnModalDirective],
  imports: [ResumenCostoComponent],
  template: `
    <app-resumen-costo
      pageTitle="COSTOS"
      headerImage="assets/icon/bot-pago.svg"
      operation="recargar"
      [amount]="amount()"
      [originName]="shop()"
      [isReceiver]="true"
      [brief]="true"
      [quote]="quote()"
      [finalAmount]="total()"
      [failure]="failure()"
      (back)="overlay.dismiss()"
      (giveUp)="overlay.dismiss()"
      (continue)="overlay.dismiss(quote())"
      (leave)="goHome()"
    />
  `,
})
export class ModalCostsComponent implements OnInit {
  private readonly cash = inject(FacadeApi).cashProvider;
  private readonly loading = inject(LoadingProvider);
  private readonly texts = inject(AlertService);
  private readonly moves = inject(Moves);
  private readonly owner = inject(DestroyRef);
  protected readonly overlay = inject(OwnModalDirective);

  readonly amount = input.required<number>();
  readonly operation_id = input.required<number>();
  /** Who sells it. */
  readonly shop = input('');

  protected readonly quote = signal<CostQuote | undefined>(undefined);
  protected readonly total = computed(() => this.quote() && costTotal(this.quote()!));
  protected readonly failure = signal('');

  constructor() {
    whenBack(() => this.quote()?.lacks_of_cash && this.load().catch(() => undefined));
  }

  async ngOnInit(): Promise<void> {
    try {
      await this.loading.during(this.load);
    } catch (failure) {
      if (failure instanceof SessionEnded || this.owner.destroyed) return;
      const { title, message } = failureText(failure, 'Se ha presentado un inconveniente');
      this.failure.set(message);
      // Until it is read: the page below may open another window over it.
      await this.texts.presentErrorAlertTryAgain(title, message, undefined, () => this.leave());
    }
  }

  private load = async (): Promise<void> => {
    const quote = await this.cash.getCost({ amount: this.amount(), operation_id: this.operation_id() });
    if (this.owner.destroyed) return;
    // Only one quote says so, perhaps that after a return; nobody can go on before it is told.
    if (quote.costs.gmf_first_time) await this.texts.present(taxNotice(() => this.goHome(), TAX_TITLE));
    this.quote.set(quote);
  };
  protected goHome = () => Promise.all([this.moves.goHome(), this.overlay.dismiss({ hasLeft: true })]);
  private leave = () => Promise.all([this.moves.back(), this.overlay.dismiss({ hasLeft: true })]);
}

const TAX_TITLE = 'Haz superado el monto máximo mensual para extención de GMF (4x1000)';
