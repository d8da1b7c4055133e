import { Component, computed, inject } from '@angular/core';
import { costTotal } from '@core/backend/money/cost-quote';
import { wholePesos } from '@core/format/money';
import { Moves } from '@core/navigation/moves';
import { injectQuery } from '@core/query/query';
import { whenBack } from '@core/query/when-back';
import arrow from '@phosphor-icons/core/bold/arrow-down-bold.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { NoteComponent } from '@ui/page/note.component';
import { BreBQueries } from '../../backend/bre-b.queries';
import { TRANSFER_PIN } from '../../pages';
import { BreBTransferStore } from '../bre-b-transfer.store';
import { injectOrigin, OriginComponent } from '../origin.component';
import { RecipientComponent } from '../recipient.component';
import { SafeTransferComponent } from '../safe-transfer.component';
import { TransferHeadComponent } from '../transfer-head.component';

/** From where, to whom, how much, and what it costs. */
@Component({
  selector: 'app-transfer-resume',
  imports: [
    ContentComponent,
    FooterComponent,
    IconComponent,
    NoteComponent,
    OriginComponent,
    RecipientComponent,
    SafeTransferComponent,
    TransferHeadComponent,
  ],
  templateUrl: './transfer-resume.page.html',
})
export class TransferResumeComponent {
  private readonly store = inject(BreBTransferStore);
  private readonly queries = inject(BreBQueries);
  private readonly moves = inject(Moves);

  protected readonly key = this.store.key;
  protected readonly amount = this.store.amount;
  protected readonly origin = injectOrigin();
  protected readonly quote = injectQuery(() => this.queries.costs(this.amount()));

  protected readonly rows = computed(() => {
    const { commission, iva, gmf } = this.quote().data?.costs ?? {};
    return [
      { label: 'Costo de transacción', value: commission ?? 0 },
      { label: 'IVA', value: iva ?? 0 },
      { label: '4×1000 (gobierno)', value: gmf ?? 0 },
    ];
  });
  protected readonly total = computed(() => costTotal(this.quote().data ?? {}));

  protected readonly wholePesos = wholePesos;
  protected readonly arrow = arrow;

  constructor() {
    whenBack(() => this.quote().data?.lacks_of_cash && this.quote().refetch());
  }

  protected confirm = () => this.moves.open(TRANSFER_PIN);
}
