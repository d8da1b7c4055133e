import { inject, Injectable } from '@angular/core';
import { ApiProvider, TOKEN } from '../client/api.provider';
import { ApiProviderV2 } from '../client/api.provider.v2';
import { asList, needed, unlessRefused } from '../client/readers';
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
  Paged,
} from './loans.types';
import { type DynamicQuestion, questionControls } from './questions';

type Id = string | number;

/** Loans, the credit programme of a community, and the questionnaires that the backend defines. */
@Injectable({ providedIn: 'root' })
export class CreditsProvider {
  private readonly api = inject(ApiProvider);
  private readonly apiV2 = inject(ApiProviderV2);

  private post = async <Answer>(path: string, data: unknown): Promise<Answer> =>
    unlessRefused(await this.api.POST<Answer>(path, data, TOKEN));
  /** Never ends the session. */
  private postV2 = async <Answer>(path: string, data: unknown): Promise<Answer> =>
    unlessRefused(await this.apiV2.post<Answer>(path, data, { withAuth: true }));

  /** Without a module: its first, whose questions tell how many there are. */
  getQuestionsBySurveyType = async (survey_type_id: number, index_module?: number) =>
    asList<DynamicQuestion>(
      await this.post('survey/getQuestionSurvey', {
        survey_type_id,
        ...(index_module ? { index_module } : undefined),
      }),
    );
  createTypeOfInputs = questionControls;
  saveAnswers = (answers: { answer: { answer_id: Id; answer: unknown }[] }): Promise<unknown> =>
    this.post('survey/save_answers', answers);

  getLoans = async (query: LoansQuery): Promise<LoansPage> =>
    needed(await this.post<LoansPage>('loans/byUser', query));
  getLoansV2 = async (query: LoansQuery): Promise<LoansPage> =>
    needed(await this.postV2<LoansPage>('loans/byUser', query));

  getTermsByProduct = (product: { loan_product_id: Id }): Promise<LoanProductTerms | null> =>
    this.postV2('loans/termsByProduct', product);
  calculateCredit = (simulation: LoanSimulation): Promise<LoanOffers> =>
    this.post('loans/calculatedTerms', simulation);
  /** Nothing when the application is rejected. */
  calculatedTermsData = async (simulation: LoanSimulation) =>
    (await this.post<{ expected_loan_terms?: LoanTerms } | null>('loans/calculatedTermsData', simulation))
      ?.expected_loan_terms;
  validatePrefilters = (device: { ip?: string }): Promise<{ status_id: number; str_html: string }> =>
    this.post('loans/validatePrefilters', device);
  getLoanAgreements = (product: { loan_product_id: Id }): Promise<LoanAgreement> =>
    this.post('loans/getAgreementsByProduct', product);
  acceptAgreementLoan = (acceptance: LoanAcceptance): Promise<unknown> =>
    this.post('loans/acceptAgreement', acceptance);

  getPayment = async (loan: { loan_id: Id }): Promise<LoanPaymentInfo> =>
    needed(await this.post<LoanPaymentInfo>('loans/nextPaymentInfo', loan));
  payLoan = (payment: LoanPayment): Promise<LoanPaymentResult> => this.post('loans/payment', payment);
  getHistoricPaymentLoan = (query: { loan_id: Id; current_page: number; items_per_page: number }) =>
    this.post<Paged<LoanPaymentItem>>('loans/historic', query);
  requestStatement = (loan: { loan_id: Id }): Promise<{ email: string }> =>
    this.post('loans/sendStatement', loan);
  requestStatementV2 = (loan: { loan_id: Id }): Promise<{ email?: string } | null> =>
    this.postV2('loans/sendStatement', loan);

  getContract = (vault: { vault_id: Id }): Promise<{ agreement_id: Id; content: string }> =>
    this.post('loans/byVault', vault);
  getTotalQuota = (vault: { vault_id: Id }): Promise<{ total_quota: number }> =>
    this.post('loans/userQuota', vault);
  acceptAgreement = (agreement: { vault_id: Id; agreement_id: Id }): Promise<unknown> =>
    this.post('loans/acceptAgreement', agreement);
}
