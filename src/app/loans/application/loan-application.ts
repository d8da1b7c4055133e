import { inject, Injectable } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { LoanTerms } from '@core/backend/loans/loans.types';
import { ReadableError } from '@core/messages/readable-error';
import { sessionSignal } from '@core/session/session-signal';
import { StorageKeys } from '@core/session/storage.provider';
import type { DynamicFormAnswer, DynamicFormModule } from '@flows/loans/form/dynamic-form';
import { LoanFlow } from '@flows/loans/loan-flow';
import { NO_PURPOSE } from './loan-purpose';

const SURVEY = 6;

/** What the customer calls the loan and wants it for; the page asks that itself. */
const PURPOSE: DynamicFormModule = {
  name: 'Mi préstamo',
  title: '¿Para qué vas a usar tu préstamo?',
  questions: [],
};

/** The application that is being filled in. Whoever leaves its form finds every answer on coming back. */
@Injectable({ providedIn: 'root' })
export class LoanApplication {
  private readonly credits = inject(FacadeApi).creditProvider;
  private readonly flow = inject(LoanFlow);

  readonly purpose = sessionSignal(() => NO_PURPOSE);
  /** Empty until the questions are there. */
  readonly modules = sessionSignal<DynamicFormModule[]>(() => []);

  /** All questions or none: who is not asked something cannot answer it. */
  async load(): Promise<true> {
    if (this.modules().length) return true;
    const first = await this.credits.getQuestionsBySurveyType(SURVEY);
    const others = Array.from({ length: (first[0]?.count_modules ?? 1) - 1 }, (_, at) =>
      this.credits.getQuestionsBySurveyType(SURVEY, at + 1),
    );
    const steps = [first, ...(await Promise.all(others))]
      .map((questions) => ({
        name: 'Información',
        title: questions[0]?.title_module || 'Información adicional',
        questions: this.credits.createTypeOfInputs(questions),
      }))
      .filter(({ questions }) => questions.length);
    if (!steps.length) throw new Error('No questions');
    this.modules.set([PURPOSE, ...steps]);
    return true;
  }

  /** The lender's offer, which the next pages read from the device; nothing when it declines. */
  async send(answer: DynamicFormAnswer[]): Promise<LoanTerms | undefined> {
    const [wish, loans] = [
      await this.flow.read(StorageKeys.LoanTerms),
      await this.flow.read(StorageKeys.Loans),
    ];
    if (!wish || !loans)
      throw new ReadableError('Simula tu préstamo de nuevo|No encontramos la simulación que elegiste.');
    await this.credits.saveAnswers({ answer });
    const { loan_product_id } = loans;
    const offer = await this.credits.calculatedTermsData({
      loan_product_id,
      capital: wish.capital_total,
      total_steps: wish.total_steps,
    });
    if (!offer) return undefined;
    await this.flow.choose(offer, loan_product_id, offer.capital_total);
    return offer;
  }

  /** The next application begins empty. */
  end(): void {
    this.purpose.set(NO_PURPOSE);
    this.modules.set([]);
  }
}
