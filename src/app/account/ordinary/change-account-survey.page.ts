import { Component, inject, type OnInit, signal } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { SurveyQuestion } from '@core/backend/partners/survey.types';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Moves } from '@core/navigation/moves';
import { Busy } from '@core/overlays/busy';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FailureStateComponent } from '@ui/page/failure-state.component';
import { FooterComponent } from '@ui/page/footer.component';
import { type PepSurvey, QuestionPepComponent } from '@ui/question-pep/question-pep.component';

/** Who wants an ordinary account tells whether he is a politically exposed person. */
@Component({
  selector: 'app-change-account-survey',
  imports: [
    ContentComponent,
    FailureStateComponent,
    FooterComponent,
    QuestionPepComponent,
    TavloHeaderComponent,
  ],
  template: `
    <tavlo-header title="TAVLO SIN LÍMITES" (back)="moves.back()" />
    <app-content>
      <div class="flex items-center gap-4">
        <img src="assets/images/tavlo-icon-quib.png" alt="" class="size-14" />
        <p class="flex-1 text-ink-soft">Antes de iniciar debemos validar la siguiente información.</p>
      </div>
      @if (questions()?.length) {
        <app-question-pep class="mt-6" [questions]="questions()!" (completeSurvey)="survey.set($event)" />
      } @else if (questions()) {
        <app-failure-state class="mt-6" (retry)="getSurveyPep()" />
      }
    </app-content>
    <app-footer>
      <button class="btn btn-main" [disabled]="!survey()" (click)="handleNextButton(survey()!)">
        CONTINUAR
      </button>
    </app-footer>
  `,
})
export class ChangeAccountSurveyPage implements OnInit {
  private readonly api = inject(FacadeApi);
  private readonly alerts = inject(AlertModalController);
  private readonly loading = inject(LoadingProvider);
  private readonly busy = inject(Busy);
  protected readonly moves = inject(Moves);

  protected readonly questions = signal<SurveyQuestion[] | undefined>(undefined);
  protected readonly survey = signal<PepSurvey | undefined>(undefined);

  ngOnInit(): void {
    void this.getSurveyPep();
  }

  protected async getSurveyPep(): Promise<void> {
    const load = () => this.api.surveyProvider.getQuestionSurvey({ survey_type_id: 3 }).catch(() => []);
    this.questions.set(await this.loading.during(load));
  }

  protected handleNextButton = ({ answersSurvey }: PepSurvey) =>
    this.busy.run(async () => {
      try {
        await this.api.registerProvider.saveUserAnswersPep(answersSurvey);
        await this.api.registerProvider.openOrdinaryRegistration();
      } catch (failure) {
        await this.alerts.fromError(failure);
      }
    });
}
