import { Component, inject, input } from '@angular/core';
import type { SurveyModule } from '@core/backend/partners/survey.types';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import {
  DIAGNOSIS,
  type DIAGNOSIS_MODULE,
  DIAGNOSIS_QUESTIONS,
  type DiagnosisParams,
} from '@core/navigation/pages/communities';
import { MenuBottomComponent } from '@flows/menus/menu-bottom.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { BarListComponent } from './bar-list.component';
import { DiagnosisHeaderComponent } from './diagnosis-header.component';

/** What a module of the diagnosis is about. */
@Component({
  selector: 'app-financial-diagnosis-start',
  imports: [
    BarListComponent,
    ContentComponent,
    DiagnosisHeaderComponent,
    FooterComponent,
    MenuBottomComponent,
  ],
  template: `
    <app-diagnosis-header (back)="leave()" />
    <app-content>
      @if (params()?.module; as module) {
        <img alt="Module" class="mx-auto h-40 object-contain short:h-28" [src]="module.imagen_module" />
        <h2 class="mt-6 text-center text-h1 text-balance">{{ module.title_long }}</h2>
        <app-bar-list class="mt-6 card p-5" [text]="module.module_description" />
      }
    </app-content>
    <app-footer class="[--ion-safe-area-bottom:0px]">
      <button class="btn btn-main" (click)="handleStartButtonTapped()">EMPEZAR SECCIÓN</button>
    </app-footer>
    <app-menu-bottom />
  `,
})
export class FinancialDiagnosisStartPage implements Takes<typeof DIAGNOSIS_MODULE> {
  private readonly moves = inject(Moves);

  readonly params = input(undefined, { transform: json<DiagnosisParams & { module: SurveyModule }> });

  constructor() {
    onPageBack(() => this.leave());
  }

  protected handleStartButtonTapped = () => this.moves.open(DIAGNOSIS_QUESTIONS, { params: this.params()! });
  protected leave = () => this.moves.returnTo(DIAGNOSIS, { params: this.params()! });
}
