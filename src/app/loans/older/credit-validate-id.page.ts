import { Component, inject } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { ModalProvider } from '@core/overlays/modal.provider';
import { LoanNoticeComponent } from '@flows/loans/loan-notice.component';
import { CreditCasesTestComponent } from './credit-cases-test.modal';

/** Begins a check of the identity, of which only the outcomes are there to be tried. */
@Component({
  selector: 'app-credit-validate-id',
  imports: [LoanNoticeComponent],
  template: `
    <app-loan-notice
      title="VALIDACIÓN DE IDENTIDAD"
      picture="assets/images/credit/credit-biometry-alert.svg"
      heading="Antes de desembolsar el dinero debemos validar tu identidad."
      button="COMENZAR"
      [points]="listItems"
      (leave)="moves.back()"
      (next)="tryOutcomes()"
    />
  `,
})
export class CreditValidateIdPage {
  private readonly modals = inject(ModalProvider);
  protected readonly moves = inject(Moves);

  protected readonly listItems = [
    'Ten a la mano tu cédula de ciudadanía.',
    'Habilita el permiso para acceder a la cámara de tu teléfono.',
    'Busca un lugar con buena luz.',
  ];

  protected tryOutcomes = () => this.modals.present({ component: CreditCasesTestComponent, isLocked: true });
}
