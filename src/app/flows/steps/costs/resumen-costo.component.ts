import { Component, computed, input, output } from '@angular/core';
import type { CostQuote } from '@core/backend/money/cost-quote';
import warning from '@phosphor-icons/core/fill/warning-circle-fill.svg' with { loader: 'text' };
import { TavloHeaderV2Component } from '@ui/header/header-v2.component';
import { IconComponent } from '@ui/icon/icon.component';
import { MoneyComponent } from '@ui/money/money.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import type { CostResumeItem } from '../operation-strategy';
import { LacksOfCashComponent } from './lacks-of-cash.component';

/** What an operation costs, and whether the available balance can pay for it. */
@Component({
  selector: 'app-resumen-costo',
  imports: [
    ContentComponent,
    FooterComponent,
    IconComponent,
    LacksOfCashComponent,
    MoneyComponent,
    TavloHeaderV2Component,
  ],
  templateUrl: './resumen-costo.component.html',
  host: { class: 'contents' },
})
export class ResumenCostoComponent {
  readonly pageTitle = input('');
  /** In place of the icon of the operation. */
  readonly headerImage = input<string>();
  readonly operation = input('');
  readonly amount = input(0);
  readonly originName = input('');
  /** The money goes to `originName`, whatever the operation is called. */
  readonly isReceiver = input(false);
  /** Cents only where there are some. */
  readonly brief = input(false);
  /** Nothing while it is awaited. */
  readonly quote = input<CostQuote>();
  readonly finalAmount = input<number>();
  readonly customItems = input<CostResumeItem[]>();
  /** Why there is no quote. */
  readonly failure = input('');

  readonly back = output();
  readonly giveUp = output();
  readonly continue = output();
  /** To the balance that is too low. */
  readonly leave = output();

  protected readonly warning = warning;
  protected readonly verb = computed(() => this.operation().toLowerCase());
  protected readonly way = computed(() => (this.isReceiver() || this.verb() === 'enviar' ? 'a' : 'desde'));
  protected readonly lines = computed((): CostResumeItem[] => {
    const { commission, iva, gmf } = this.quote()?.costs ?? {};
    return (
      this.customItems() ?? [
        { id: 'CostsResumePTransactioncosts', title: 'Costo de la transacción', value: commission ?? 0 },
        { id: 'CostsResumePIva', title: 'IVA', value: iva ?? 0 },
        { id: 'CostsResumePGMF', title: '4x1000 (impuesto del gobierno)', value: gmf ?? 0 },
      ]
    );
  });
}
