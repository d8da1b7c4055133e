import { Component, inject } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { LOAN_CONTRACT, LOAN_REJECTION } from '@core/navigation/pages/loans';
import { ModalProvider } from '@core/overlays/modal.provider';
import { CreditHeaderRequestComponent } from '@flows/loans/credit-header-request.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { CreditModalComponent } from './credit-modal.modal';

/** For those who build the application: each way in which a check of the identity may end. */
@Component({
  selector: 'app-credit-cases-test',
  hostDirectives: [OwnModalDirective],
  imports: [ContentComponent, CreditHeaderRequestComponent, TavloHeaderComponent],
  template: `
    <tavlo-header [withBackButton]="false" secondButtonType="close" (secondAction)="overlay.dismiss()" />
    <app-content>
      <app-credit-header-request
        logo="assets/images/credit/logo-zudu-hz.svg"
        textBold="Página de testing para casos de préstamos"
      />
      <div class="mt-6 space-y-3">
        <button class="btn btn-soft" (click)="loanSuccessful()">Préstamo Exitoso</button>
        <button class="btn btn-soft" (click)="errorId()">Error de Identidad</button>
        <button class="btn btn-soft" (click)="loanError()">Error de Préstamo</button>
      </div>
    </app-content>
  `,
})
export class CreditCasesTestComponent {
  private readonly modals = inject(ModalProvider);
  private readonly moves = inject(Moves);
  protected readonly overlay = inject(OwnModalDirective);

  protected async loanSuccessful(): Promise<void> {
    await this.overlay.dismiss();
    await this.moves.toRoot(LOAN_CONTRACT);
  }

  protected async errorId(): Promise<void> {
    await this.overlay.dismiss();
    await this.modals.present({ component: CreditModalComponent, isLocked: true });
  }

  protected async loanError(): Promise<void> {
    await this.overlay.dismiss();
    await this.moves.open(LOAN_REJECTION);
  }
}
