import { inject, Injectable } from '@angular/core';
import { ApiProvider, TOKEN } from '../client/api.provider';
import { ApiProviderV2 } from '../client/api.provider.v2';
import { asList } from '../client/readers';
import type {
  LoanAcceptance,
  LoanAgreement,
  LoanOffers,
  LoanPayment,
  LoanPaymentInfo,
  LoanPaymentItem,
  LoanPaymentResult,
  LoanProductTerms,
  LoanSimulation,
  LoansPage,
  LoansQuery,
  LoanTerms,
  Page,
} from './loans.types';
import { type DynamicQuestion, questionControls } from './questions';

type Id = string | number;

/** Loans, the credit programme of a community, and the questionnaires that the backend defines. */
@Injectable({ providedIn: 'root' })
export class CreditsProvider {
  private readonly api = inject(ApiProvider);
  private readonly apiV2 = inject(ApiProviderV2);

  /** Without a module: its first, whose questions tell how many there are. */
  getQuestionsBySurveyType = async (survey_type_id: number, index_module?: number) =>
    asList<DynamicQuestion>(
      await this.api.POST(
        'survey/getQuestionSurvey',
        { survey_type_id, ...(index_module ? { index_module } : undefined) },
        TOKEN,
      ),
    );
  createTypeOfInputs = questionControls;
  saveAnswers = (answers: { answer: { answer_id: Id; answer: unknown }[] }): Promise<unknown> =>
    this.api.POST('survey/save_answers', answers, TOKEN);

  getLoans = (query: LoansQuery): Promise<LoansPage> => this.api.POST('loans/byUser', query, TOKEN);
  getLoansV2 = (query: LoansQuery): Promise<LoansPage> =>
    this.apiV2.post('loans/byUser', query, { withAuth: true });

  getTermsByProduct = (product: { loan_product_id: Id }): Promise<LoanProductTerms | null> =>
    this.apiV2.post('loans/termsByProduct', product, { withAuth: true });
  calculateCredit = (simulation: LoanSimulation): Promise<LoanOffers> =>
    this.api.POST('loans/calculatedTerms', simulation, TOKEN);
  /** Nothing when the application is rejected. */
  calculatedTermsData = async (simulation: LoanSimulation) =>
    (
      await this.api.POST<{ expected_loan_terms?: LoanTerms } | null>(
        'loans/calculatedTermsData',
        simulation,
        TOKEN,
      )
    )?.expected_loan_terms;
  validatePrefilters = (device: { ip?: string }): Promise<{ status_id: number; str_html: string }> =>
    this.api.POST('loans/validatePrefilters', device, TOKEN);
  getLoanAgreements = (product: { loan_product_id: Id }): Promise<LoanAgreement> =>
    this.api.POST('loans/getAgreementsByProduct', product, TOKEN);
  acceptAgreementLoan = (acceptance: LoanAcceptance): Promise<unknown> =>
    this.api.POST('loans/acceptAgreement', acceptance, TOKEN);

  getPayment = (loan: { loan_id: Id }): Promise<LoanPaymentInfo> =>
    this.api.POST('loans/nextPaymentInfo', loan, TOKEN);
  payLoan = (payment: LoanPayment): Promise<LoanPaymentResult> =>
    this.api.POST('loans/payment', payment, TOKEN);
  getHistoricPaymentLoan = (query: { loan_id: Id; current_page: number; items_per_page: number }) =>
    this.api.POST<Page<LoanPaymentItem>>('loans/historic', query, TOKEN);
  requestStatement = (loan: { loan_id: Id }): Promise<{ email: string }> =>
    this.api.POST('loans/sendStatement', loan, TOKEN);
  requestStatementV2 = (loan: { loan_id: Id }): Promise<{ email: string }> =>
    this.apiV2.post('loans/sendStatement', loan, { withAuth: true });

  getContract = (vault: { vault_id: Id }): Promise<{ agreement_id: Id; content: string }> =>
    this.api.POST('loans/byVault', vault, TOKEN);
  getTotalQuota = (vault: { vault_id: Id }): Promise<{ total_quota: number }> =>
    this.api.POST('loans/userQuota', vault, TOKEN);
  acceptAgreement = (agreement: { vault_id: Id; agreement_id: Id }): Promise<unknown> =>
    this.api.POST('loans/acceptAgreement', agreement, TOKEN);
}
