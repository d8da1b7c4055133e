import { AlertInfoComponent } from './alert-info.component';
import { CreditTitleValueComponent } from './credit-title-value.component';
import { CreditTotalValueComponent } from './credit-total-value.component';
import { GuaranteeTermsComponent } from './guarantee-terms.component';
import { HelpButtonComponent } from './help-button.component';
import { LoanCostsComponent } from './loan-costs.component';
import { LoanRowComponent } from './loan-row.component';
import { QuotaPairComponent } from './quota-pair.component';

/** What a page with the figures of a loan imports. */
export const FIGURES = [
  AlertInfoComponent,
  CreditTitleValueComponent,
  CreditTotalValueComponent,
  GuaranteeTermsComponent,
  HelpButtonComponent,
  LoanCostsComponent,
  LoanRowComponent,
  QuotaPairComponent,
];
