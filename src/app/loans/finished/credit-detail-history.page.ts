import { Component, inject, input } from '@angular/core';
import type { LoanRecord } from '@core/backend/loans/loans.types';
import { formatDate } from '@core/format/dates';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import { type FINISHED_LOAN, LOANS } from '@core/navigation/pages/loans';
import { ModalProvider } from '@core/overlays/modal.provider';
import { PopoverProvider } from '@core/overlays/popover.provider';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { MoneyComponent } from '@ui/money/money.component';
import { ContentComponent } from '@ui/page/content.component';
import { TooltipComponent } from '@ui/tooltip/tooltip.component';
import { FIGURES } from '../figures/figures';
import { LoanHeadingComponent } from '../figures/loan-heading.component';
import { ModalChargesComponent } from './modal-charges.modal';

const FINISHED = 3;
const HIGHEST_RATE =
  'Tasa máxima de usura (determinada para el mes vigente por la Superintendencia Financiera de Colombia).';

/** What a loan was and what it cost in the end. */
@Component({
  selector: 'app-credit-detail-history',
  imports: [ContentComponent, FIGURES, LoanHeadingComponent, MoneyComponent, TavloHeaderComponent],
  templateUrl: './credit-detail-history.page.html',
})
export class CreditDetailHistoryPage implements Takes<typeof FINISHED_LOAN> {
  private readonly moves = inject(Moves);
  private readonly modals = inject(ModalProvider);
  private readonly popovers = inject(PopoverProvider);

  readonly loan = input(undefined, { transform: json<LoanRecord> });

  protected readonly finished = FINISHED;
  protected readonly date = (date?: string) => formatDate(date, 'DD/MM/YYYY');

  protected explainRate = (event: Event) =>
    this.popovers.present({
      component: TooltipComponent,
      componentProps: { text: HIGHEST_RATE },
      event,
      side: 'top',
      alignment: 'center',
      size: 'auto',
      arrow: true,
    });

  protected openModalCharges = () =>
    this.modals.present({ component: ModalChargesComponent, cssClass: 'tavlo-aler-modal' });

  protected handleGoBack = () => this.moves.back(LOANS);
}
