import { Component, computed, inject, input, linkedSignal, signal } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { SurveyModule, SurveyModules, SurveyQuestionStep } from '@core/backend/partners/survey.types';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import {
  DIAGNOSIS,
  DIAGNOSIS_MODULE,
  type DIAGNOSIS_QUESTIONS,
  DIAGNOSIS_RESULT,
  type DiagnosisParams,
} from '@core/navigation/pages/communities';
import { Busy } from '@core/overlays/busy';
import { ModalProvider } from '@core/overlays/modal.provider';
import { Loaded } from '@core/query/loaded';
import { MenuBottomComponent } from '@flows/menus/menu-bottom.component';
import type { ViewWillEnter } from '@ionic/angular';
import { ChoiceCardsComponent } from '@ui/choice/choice-cards.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { DiagnosisHeaderComponent } from './diagnosis-header.component';
import { type DiagnosisFinishType, endingOf } from './ending';
import { FinancialFinishComponent } from './finish.modal';

/** The questions of a module, one at a time: each answer decides the next question. */
@Component({
  selector: 'app-financial-questions',
  imports: [
    ChoiceCardsComponent,
    ContentComponent,
    DiagnosisHeaderComponent,
    FooterComponent,
    MenuBottomComponent,
    WaitingComponent,
  ],
  templateUrl: './questions.page.html',
})
export class FinancialQuestionsPage implements Takes<typeof DIAGNOSIS_QUESTIONS>, ViewWillEnter {
  private readonly surveys = inject(FacadeApi).surveyProvider;
  private readonly alerts = inject(AlertModalController);
  private readonly modals = inject(ModalProvider);
  private readonly busy = inject(Busy);
  private readonly moves = inject(Moves);

  readonly params = input(undefined, { transform: json<DiagnosisParams & { module: SurveyModule }> });

  /** The questions so far; the last one is on display. */
  protected readonly record = signal<SurveyQuestionStep[]>([]);
  protected readonly start = new Loaded('FinancialQuestionsPage.start', async () => {
    const isHere = this.moves.here();
    const { question_id } = this.params()!.module;
    const first = await this.surveys.getQuestion({ question_id, answer_id: null });
    if (first.question) this.record.set([first]);
    else if (isHere()) await this.leave();
    return first;
  });
  protected readonly step = computed(() => this.record().at(-1));
  protected readonly isYesOrNo = computed(() => this.step()?.question?.question_type_id === 1);
  protected readonly options = computed(() =>
    (this.step()?.answer_list ?? []).map(({ answer_id, answer }) => ({ value: answer_id, title: answer })),
  );
  protected readonly selectedAnswer = linkedSignal<SurveyQuestionStep | undefined, number | ''>({
    source: this.step,
    computation: () => '',
  });

  constructor() {
    onPageBack(() => this.leave());
  }

  ionViewWillEnter(): void {
    if (!this.step()) void this.start.load();
  }

  protected async handleAnswerButtonTapped(answer_id: number): Promise<void> {
    const last = this.step();
    const { question_id } = last!.question!;
    try {
      const modules = await this.busy.run(async () => {
        const next = await this.surveys.getQuestion({ question_id, answer_id });
        if (!next.question) return this.surveys.getModulesSurvey(this.params()!.survey.survey_id);
        this.record.update((record) => [...record, next]);
        return undefined;
      });
      if (modules) await this.finish(modules, endingOf(last, modules));
    } catch (failure) {
      await this.alerts.fromError(failure);
    }
  }

  private async finish(modules: SurveyModules, type: DiagnosisFinishType | undefined): Promise<void> {
    const { module, ...params } = this.params()!;
    if (!type) return void (await this.leave());
    const modal = await this.modals.present({
      component: FinancialFinishComponent,
      componentProps: { type, module },
      cssClass: 'tavlo-aler-modal',
      isLocked: true,
    });
    const { data } = await modal.onWillDismiss<{ action: 'next' | 'exit' } | undefined>();
    if (!data) return;
    const next = modules.list_modules.find(({ module_progress }) => module_progress === 0);
    if (data.action === 'exit' || type === 'complete-diagnostic') await this.leave();
    else if (type === 'complete-modules') await this.moves.open(DIAGNOSIS_RESULT, { params });
    else if (next) await this.moves.open(DIAGNOSIS_MODULE, { params: { ...params, module: next } });
  }

  /** The backend keeps the newest answer to a question. */
  protected goBack = () => this.record.update((record) => record.slice(0, -1));

  protected leave(): Promise<boolean> {
    const { cofre, survey } = this.params()!;
    return this.moves.returnTo(DIAGNOSIS, { params: { cofre, survey } });
  }
}
