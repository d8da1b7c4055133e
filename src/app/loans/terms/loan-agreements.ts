import { inject, Injectable } from '@angular/core';
import { NothingDone } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import type { LoanAgreement } from '@core/backend/loans/loans.types';
import { StorageKeys } from '@core/session/storage.provider';
import { LoanFlow } from '@flows/loans/loan-flow';

/** A contract is accepted by its id, once it has been read. */
export const isAcceptable = (contract?: LoanAgreement['agreement']): contract is LoanAgreement['agreement'] =>
  !!contract?.agreement_id && !!contract.content;

/** The terms and the contract of the product that the customer has chosen; the page of the contract reads them again. */
@Injectable({ providedIn: 'root' })
export class LoanAgreements {
  private readonly credits = inject(FacadeApi).creditProvider;
  private readonly flow = inject(LoanFlow);

  /** Fails without a choice, and for a product without terms. */
  async load(): Promise<LoanAgreement> {
    const choice = await this.flow.read(StorageKeys.LoanSimulation);
    if (!choice?.loan_product_id) throw new NothingDone();
    const { loan_product_id } = choice;
    const agreement = await this.credits.getLoanAgreements({ loan_product_id });
    // An answer without a body arrives as `true`.
    if (!agreement.terms_conditions?.content) throw new NothingDone();
    await this.flow.write(StorageKeys.LoanAgreement, agreement);
    return agreement;
  }
}
