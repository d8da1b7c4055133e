import { TestBed } from '@angular/core/testing';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Moves } from '@core/navigation/moves';
import { LOAN_TERMS } from '@core/navigation/pages/loans';
import { StorageKeys } from '@core/session/storage.provider';
import { LoanFlow } from '@flows/loans/loan-flow';
import { ModalCreditLoanComponent } from './modal-credit-loan.modal';

it('keeps the offer under the product of the stored loans, and goes on to the terms', async () => {
  const open = vi.fn();
  TestBed.configureTestingModule({
    providers: [
      { provide: Moves, useValue: { open } },
      { provide: AlertModalController, useValue: {} },
    ],
  });
  const flow = TestBed.inject(LoanFlow);
  await flow.write(StorageKeys.Loans, { loan_product_id: 'stored' } as never);
  const modal = TestBed.createComponent(ModalCreditLoanComponent);
  const terms = { capital: 900, capital_total: 1000, total_steps: 6, costs: 60, total: 1100 };
  modal.componentRef.setInput('suggested_loan_terms', JSON.stringify(terms));
  modal.componentRef.setInput('loan_product_id', 'given');
  await modal.whenStable();

  const element = modal.nativeElement as HTMLElement;
  expect(element.textContent).toContain('$1.100');
  [...element.querySelectorAll('button')].find((one) => one.textContent.includes('Solicitar'))!.click();
  await vi.waitFor(() => expect(open).toHaveBeenCalledWith(LOAN_TERMS));
  expect(await flow.read(StorageKeys.LoanSimulation)).toEqual({
    loan_product_id: 'stored',
    capital: 900,
    total_steps: 6,
  });
  expect(await flow.read(StorageKeys.LoanTerms)).toEqual(terms);
});
