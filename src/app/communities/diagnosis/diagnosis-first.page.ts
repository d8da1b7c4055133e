import { Component, inject, input } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import {
  COMMUNITIES,
  DIAGNOSIS,
  type DiagnosisParams,
  type FIRST_DIAGNOSIS,
} from '@core/navigation/pages/communities';
import { Loaded } from '@core/query/loaded';
import { MenuBottomComponent } from '@flows/menus/menu-bottom.component';
import type { ViewWillEnter } from '@ionic/angular';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { BarListComponent } from './bar-list.component';
import { DiagnosisHeaderComponent } from './diagnosis-header.component';

/** Explains the diagnosis, once on each phone. */
@Component({
  selector: 'app-financial-diagnosis-first',
  imports: [
    BarListComponent,
    ContentComponent,
    DiagnosisHeaderComponent,
    FooterComponent,
    MenuBottomComponent,
    WaitingComponent,
  ],
  template: `
    <app-diagnosis-header (back)="moves.back(communities)" />
    <app-content>
      @if (survey.value(); as survey) {
        <img alt="Diagnosis" class="mx-auto h-40 object-contain short:h-28" [src]="survey.survey_imagen" />
        <h2 class="mt-6 text-center text-h1 text-balance">{{ survey.survey_title }}</h2>
        <app-bar-list class="mt-6 card p-5" [text]="survey.survey_description" />
      } @else {
        <app-waiting [for]="survey" />
      }
    </app-content>
    @if (survey.value()) {
      <app-footer class="[--ion-safe-area-bottom:0px]">
        <button class="btn btn-main" (click)="handleStartButtonTapped()">EMPEZAR</button>
      </app-footer>
    }
    <app-menu-bottom />
  `,
})
export class FinancialDiagnosisFirstPage implements Takes<typeof FIRST_DIAGNOSIS>, ViewWillEnter {
  private readonly surveys = inject(FacadeApi).surveyProvider;
  protected readonly moves = inject(Moves);

  readonly params = input(undefined, { transform: json<DiagnosisParams> });

  protected readonly communities = COMMUNITIES;
  protected readonly survey = new Loaded('FinancialDiagnosisFirstPage.survey', async () => {
    const isHere = this.moves.here();
    const survey = await this.surveys.getSurvey(this.params()!.survey.survey_id);
    if (survey.survey_status_user_id === 1) return survey;
    // Whoever has answered it already needs no explanation.
    if (isHere()) await this.moves.replace(DIAGNOSIS, { params: this.params()! });
    return undefined;
  });

  ionViewWillEnter(): void {
    void this.survey.load();
  }

  protected handleStartButtonTapped = () => this.moves.open(DIAGNOSIS, { params: this.params()! });
}
