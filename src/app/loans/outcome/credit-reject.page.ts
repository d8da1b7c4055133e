import { Component, inject, input } from '@angular/core';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import type { LOAN_REJECTION } from '@core/navigation/pages/loans';
import { ModalProvider } from '@core/overlays/modal.provider';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { LoanNoticeComponent } from '@flows/loans/loan-notice.component';
import { CreditLoanTipsComponent } from './credit-loan-tips.modal';

/** The lender does not want this customer for now. */
@Component({
  selector: 'app-credit-reject',
  imports: [LoanNoticeComponent],
  template: `
    <app-loan-notice
      picture="assets/images/credit/credit-locked.svg"
      heading="¡Algo ha salido mal!"
      (leave)="goHome()"
      (next)="goHome()"
    >
      Desafortunadamente <b>en este momento tu perfil no aplica</b> para acceder a un préstamo con nosotros.
      Sin embargo conoce como pedir un préstamo más adelante.
      <button second class="btn btn-quiet" (click)="goTips()">Consejos para obtener préstamo</button>
    </app-loan-notice>
  `,
})
export class CreditRejectPage implements Takes<typeof LOAN_REJECTION> {
  private readonly moves = inject(Moves);
  private readonly modals = inject(ModalProvider);
  /** Said in its own words. */
  readonly stringHtml = input<string>();

  constructor() {
    onPageBack(() => this.goHome());
  }

  protected goHome = () => this.moves.goHome('back');

  /** Who has read them goes home, whichever way they close. */
  protected readonly goTips = oneAtATime(async () => {
    const tips = await this.modals.present({ component: CreditLoanTipsComponent, backdropDismiss: false });
    const { role } = await tips.onDidDismiss();
    if (role === 'closed') await this.goHome();
  });
}
