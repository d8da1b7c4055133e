import { Component, inject, input } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import { DIAGNOSIS, type DIAGNOSIS_RESULT, type DiagnosisParams } from '@core/navigation/pages/communities';
import { Loaded } from '@core/query/loaded';
import type { ViewWillEnter } from '@ionic/angular';
import { ContentComponent } from '@ui/page/content.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { DiagnosisHeaderComponent } from './diagnosis-header.component';

/** What the diagnosis recommends. */
@Component({
  selector: 'app-financial-result',
  imports: [ContentComponent, DiagnosisHeaderComponent, WaitingComponent],
  template: `
    <app-diagnosis-header (back)="leave()" />
    <app-content>
      @if (result.value(); as result) {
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
                <h3 class="text-title">{{ module.module_title }}</h3>
                <p class="mt-1 text-note whitespace-pre-line text-ink-soft">
                  {{ module.module_description }}
                </p>
              </div>
            </section>
          }
        </div>
      } @else {
        <app-waiting [for]="result" />
      }
    </app-content>
  `,
})
export class FinancialResultPage implements Takes<typeof DIAGNOSIS_RESULT>, ViewWillEnter {
  private readonly surveys = inject(FacadeApi).surveyProvider;
  private readonly moves = inject(Moves);

  readonly params = input(undefined, { transform: json<DiagnosisParams> });

  protected readonly result = new Loaded('FinancialResultPage.result', () =>
    this.surveys.getResultSurvey(this.params()!.survey.survey_id),
  );

  constructor() {
    onPageBack(() => this.leave());
  }

  ionViewWillEnter(): void {
    void this.result.load();
  }

  protected leave = () => this.moves.returnTo(DIAGNOSIS, { params: this.params()! });
}
