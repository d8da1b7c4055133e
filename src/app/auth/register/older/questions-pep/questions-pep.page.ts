import { Component, inject, type OnInit, signal } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { SurveyQuestion } from '@core/backend/partners/survey.types';
import { FacadeDevice } from '@core/device/facade-device';
import { Moves } from '@core/navigation/moves';
import { PEP_PERSON } from '@core/navigation/pages/registration';
import { CAROUSEL } from '@core/navigation/pages/roots';
import { StorageKeys } from '@core/session/storage.provider';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { type PepSurvey, QuestionPepComponent } from '@ui/question-pep/question-pep.component';
import { InfopigComponent } from '../infopig.component';
import { SECURITY } from '../pages';
import { StepHeaderComponent } from '../step-header.component';

/** Whoever no list knows tells whether he is a politically exposed person. */
@Component({
  selector: 'app-questions-pep-register',
  imports: [ContentComponent, FooterComponent, InfopigComponent, QuestionPepComponent, StepHeaderComponent],
  template: `
    <app-step-header title="DATOS DE TU CUENTA" [step]="2" />
    <app-content>
      <app-infopig [dataSubHeader]="about" />
      <app-question-pep class="mt-3" [questions]="questions()" (completeSurvey)="survey.set($event)" />
    </app-content>
    <app-footer>
      <button class="btn btn-main" [disabled]="!survey()" (click)="next()">CONTINUAR</button>
      <button class="btn btn-soft" (click)="moves.back(carousel)">VOLVER</button>
    </app-footer>
  `,
})
export class QuestionsPepRegisterPage implements OnInit {
  private readonly surveys = inject(FacadeApi).surveyProvider;
  private readonly device = inject(FacadeDevice);
  protected readonly moves = inject(Moves);
  protected readonly carousel = CAROUSEL;

  protected readonly about = {
    title: 'ANTES DE CONTINUAR',
    desc: { normal: 'Queremos hacerte unas preguntas para conocerte más.', bold: '' },
    img: 'icon/Quib-paso2.svg',
  };
  protected readonly questions = signal<SurveyQuestion[]>([]);
  protected readonly survey = signal<PepSurvey | undefined>(undefined);

  async ngOnInit(): Promise<void> {
    const questions = await this.device.loadingProvider.during(() =>
      this.surveys.getQuestionSurvey({ survey_type_id: 3 }).catch(() => []),
    );
    this.questions.set(questions);
  }

  protected async next(): Promise<void> {
    const person = await this.device.storageProvider.get(StorageKeys.ScannedPerson).catch(() => '');
    if (!person) return;
    if (this.survey()?.isSelectedPerson) return void (await this.moves.open(PEP_PERSON));
    const { document_id } = JSON.parse(person) as { document_id: number | string };
    if ([1, 2].includes(Number(document_id))) await this.moves.open(SECURITY);
  }
}
