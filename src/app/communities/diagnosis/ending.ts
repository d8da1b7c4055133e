import type { SurveyModules, SurveyQuestionStep } from '@core/backend/partners/survey.types';

/** What follows a module: another one, the result, or the list of modules. */
export type DiagnosisFinishType = 'next-module' | 'complete-modules' | 'complete-diagnostic';

/** By the kind of the last question; nothing is said after any other kind. */
const COMPLETE: Record<number, DiagnosisFinishType | undefined> = {
  1: 'complete-modules',
  2: 'complete-diagnostic',
};

export function endingOf(
  last: SurveyQuestionStep | undefined,
  { completed_modules }: SurveyModules,
): DiagnosisFinishType | undefined {
  const complete = COMPLETE[last?.question?.question_type_id ?? 0];
  return complete && (completed_modules ? complete : 'next-module');
}
