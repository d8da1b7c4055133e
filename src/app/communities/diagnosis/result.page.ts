import { Component, inject, input, signal } from '@angular/core';
import { SessionEnded } from '@core/backend/client/failure';
import { SurveyProvider } from '@core/backend/partners/survey.provider';
import type { SurveyResult } from '@core/backend/partners/survey.types';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import {
  COMMUNITIES,
  DIAGNOSIS,
  type DIAGNOSIS_RESULT,
  type DiagnosisParams,
} from '@core/navigation/pages/communities';
import type { ViewWillEnter } from '@ionic/angular';
import { ContentComponent } from '@ui/page/content.component';
import { FailureStateComponent } from '@ui/page/failure-state.component';
import { SkeletonComponent } from '@ui/page/skeleton.component';
import { DiagnosisHeaderComponent } from './diagnosis-header.component';

/** What the diagnosis recommends. */
@Component({
  selector: 'app-financial-result',
  imports: [ContentComponent, DiagnosisHeaderComponent, FailureStateComponent, SkeletonComponent],
  template: `
    <app-diagnosis-header (back)="leave()" />
    <app-content>
      @if (result(); as result) {
        <img
          alt="Image"
          class="mx-auto h-40 object-contain short:h-28"
          src="assets/images/comunidades/diagnostico/inicio-diagnostico.png"
        />
        <h2 class="mt-6 text-center text-h2 text-balance">
          De acuerdo a tus respuestas, tenemos las siguientes recomendaciones para que mejores tus finanzas
          personales.
        </h2>
        <div class="mt-6 space-y-3">
          @for (module of result.module_list; track module.module_id) {
            <section class="flex gap-4 card p-5">
              <img alt="Image" class="size-12 flex-none object-contain" [src]="module.icon_module" />
              <div class="min-w-0">
                <h3 class="text-title wrap-break-word">{{ module.module_title }}</h3>
                <p class="mt-1 text-note whitespace-pre-line text-ink-soft">
                  {{ module.module_description }}
                </p>
              </div>
            </section>
          }
        </div>
      } @else if (hasFailed()) {
        <app-failure-state text="No pudimos cargar tu resultado." (retry)="load()" />
      } @else {
        <app-skeleton class="card px-5" />
      }
    </app-content>
  `,
})
export class FinancialResultPage implements Takes<typeof DIAGNOSIS_RESULT>, ViewWillEnter {
  private readonly surveys = inject(SurveyProvider);
  private readonly moves = inject(Moves);

  readonly params = input(undefined, { transform: json<DiagnosisParams> });

  protected readonly result = signal<SurveyResult | undefined>(undefined);
  protected readonly hasFailed = signal(false);

  constructor() {
    onPageBack(() => this.leave());
  }

  ionViewWillEnter(): void {
    if (this.params()) void this.load();
    else void this.moves.toRoot(COMMUNITIES, {}, 'back');
  }

  protected async load(): Promise<void> {
    this.hasFailed.set(false);
    try {
      this.result.set(await this.surveys.getResultSurvey(this.params()!.survey.survey_id));
    } catch (failure) {
      this.hasFailed.set(!(failure instanceof SessionEnded));
    }
  }

  protected leave = () => this.moves.returnTo(DIAGNOSIS, { params: this.params()! });
}
