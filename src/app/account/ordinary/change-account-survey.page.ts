import { Component, inject, type OnInit, signal } from '@angular/core';
import { NothingDone } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Moves } from '@core/navigation/moves';
import { Busy } from '@core/overlays/busy';
import { Loaded } from '@core/query/loaded';
import { OrdinaryAccount } from '@flows/ordinary-account';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { type PepSurvey, QuestionPepComponent } from '@ui/question-pep/question-pep.component';

/** Who wants an ordinary account tells whether he is a politically exposed person. */
@Component({
  selector: 'app-change-account-survey',
  imports: [ContentComponent, FooterComponent, QuestionPepComponent, TavloHeaderComponent, WaitingComponent],
  template: `
    <tavlo-header title="TAVLO SIN LÍMITES" (back)="moves.back()" />
    <app-content>
      <div class="flex items-center gap-4">
        <img src="assets/images/tavlo-icon-quib.png" alt="" class="size-14" />
        <p class="flex-1 text-ink-soft">Antes de iniciar debemos validar la siguiente información.</p>
      </div>
      @if (questions.value(); as questions) {
        <app-question-pep class="mt-6" [questions]="questions" (completeSurvey)="survey.set($event)" />
      } @else {
        <app-waiting class="mt-6" [for]="questions" />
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
  private readonly ordinary = inject(OrdinaryAccount);
  private readonly alerts = inject(AlertModalController);
  private readonly busy = inject(Busy);
  protected readonly moves = inject(Moves);

  protected readonly questions = new Loaded('ChangeAccountSurveyPage.questions', async () => {
    const questions = await this.api.surveyProvider.getQuestionSurvey({ survey_type_id: 3 });
    if (!questions.length) throw new NothingDone();
    return questions;
  });
  protected readonly survey = signal<PepSurvey | undefined>(undefined);

  ngOnInit(): void {
    void this.questions.load();
  }

  protected handleNextButton = ({ answersSurvey }: PepSurvey) =>
    this.busy.run(async () => {
      try {
        await this.api.registerProvider.saveUserAnswersPep(answersSurvey);
        await this.ordinary.openOrdinaryRegistration();
      } catch (failure) {
        await this.alerts.fromError(failure);
      }
    });
}
