import { inject, Injectable } from '@angular/core';
import { ApiProvider, TOKEN } from '../client/api.provider';
import { asList, unlessRefused } from '../client/readers';
import type {
  SurveyInfo,
  SurveyModules,
  SurveyQuestion,
  SurveyQuestionStep,
  SurveyResult,
} from './survey.types';

/** Questionnaires: the financial diagnosis, exposed persons, registration with a community. */
@Injectable({ providedIn: 'root' })
export class SurveyProvider {
  private readonly api = inject(ApiProvider);

  getSurvey = (survey_id: number) => this.api.POST<SurveyInfo>('survey/getsurvey', { survey_id }, TOKEN);
  getModulesSurvey = (survey_id: number) =>
    this.api.POST<SurveyModules>('survey/getmodules', { survey_id }, TOKEN);
  /** Gives the question that follows an answer. */
  getQuestion = async (given: { question_id: number; answer_id: number | null }) =>
    unlessRefused(await this.api.POST<SurveyQuestionStep>('survey/question', given, TOKEN));
  getResultSurvey = (survey_id: number) =>
    this.api.POST<SurveyResult>('survey/getresults', { survey_id }, TOKEN);

  getQuestionSurvey = async ({ survey_type_id }: { survey_type_id: number }): Promise<SurveyQuestion[]> =>
    asList(await this.api.POST('survey/getQuestionSurvey', { survey_type_id }));
  saveAnswersRirur = (answers: object) => this.api.POST<unknown>('survey/save_answers', answers, TOKEN);
}
