import { Component, computed, inject, input, type OnInit, signal } from '@angular/core';
import type { AchAccount } from '@core/backend/bank/ach.types';
import { FacadeApi } from '@core/backend/facade-api';
import type { CostQuote } from '@core/backend/money/cost-quote';
import { AlertService } from '@core/messages/alert.service';
import { cancel } from '@core/messages/alerts/alert-options';
import { Moves } from '@core/navigation/moves';
import { json, num } from '@core/navigation/page-params';
import { BANK_ACCOUNT, BANK_TRANSFER_SUBJECT } from '@core/navigation/pages/bank';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { taxNotice } from '@flows/steps/costs/tax-notice';
import { MoneyComponent } from '@ui/money/money.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { NoteComponent } from '@ui/page/note.component';
import { AchRefusal } from '../ach-refusal';
import { BankHeaderComponent } from '../bank-header.component';
import { BANK_NETWORK } from '../transfer/ach-cost.strategy';

/** What a transfer to another bank costs, before its subject is known. */
@Component({
  selector: 'app-ach-transaccion-costos',
  imports: [BankHeaderComponent, ContentComponent, FooterComponent, MoneyComponent, NoteComponent],
  template: `
    <app-bank-header (back)="moves.back()" (leave)="leave()" />
    <app-content>
      <h1 class="text-center caps text-ink-soft">RESUMEN DE COSTOS DE LA TRANSACCIÓN</h1>
      <app-note class="mt-5">
        Por ser esta una transacción a otro banco, se verá reflejada en la cuenta destino en 1 a 2 días
        hábiles.
      </app-note>
      @if (cost()) {
        <dl class="mt-6 card px-5 py-3">
          @for (row of rows(); track row.label) {
            <div class="flex items-baseline justify-between gap-4 py-2">
              <dt class="text-ink-soft">{{ row.label }}</dt>
              <dd class="font-semibold" [brief]="true" [appMoney]="row.value ?? 0"></dd>
            </div>
          }
        </dl>
      }
    </app-content>
    <app-footer>
      <button class="btn btn-main" (click)="next()">CONTINUAR</button>
      <p class="text-center text-note text-ink-soft">
        Al continuar se entiende que aceptas estos costos de transacción
      </p>
    </app-footer>
  `,
})
export class AchTransaccionCostosPage implements OnInit {
  private readonly cash = inject(FacadeApi).cashProvider;
  private readonly texts = inject(AlertService);
  private readonly refusal = inject(AchRefusal);
  private readonly loading = inject(LoadingProvider);
  protected readonly moves = inject(Moves);

  readonly account = input(undefined, { transform: json<AchAccount> });
  readonly value = input(undefined, { transform: num });

  protected readonly cost = signal<CostQuote | undefined>(undefined);
  protected readonly rows = computed(() => {
    const { amount, commission, iva, gmf } = this.cost()?.costs ?? {};
    return [
      { label: 'Monto a transferir', value: amount },
      { label: 'Costo de la transacción', value: commission },
      { label: 'IVA', value: iva },
      { label: 'GMF (4x1000)', value: gmf },
    ];
  });

  async ngOnInit(): Promise<void> {
    try {
      const quote = this.cash.getCost({ ...BANK_NETWORK, amount: this.value() ?? 0 });
      this.cost.set(await this.loading.during(() => quote));
    } catch (failure) {
      void this.moves.back();
      return this.refusal.tell(failure);
    }
    const title = 'Haz superado el monto máximo mensual para extención de GMF (4x1000)';
    if (this.cost()?.costs.gmf_first_time)
      await this.texts.present(taxNotice(() => this.moves.goHome(), title));
  }

  protected async next(): Promise<void> {
    const cost = this.cost();
    if (cost?.lacks_of_cash)
      return this.texts.show('saldo-insuficiente-ach', {
        backdropDismiss: false,
        buttons: [{ ...cancel('Volver'), handler: () => void this.leave() }],
      });
    if (cost)
      await this.moves.open(BANK_TRANSFER_SUBJECT, { account: this.account()!, value: this.value()! });
  }

  protected leave = () => this.moves.toRoot(BANK_ACCOUNT, { achAccount: this.account()! });
}
