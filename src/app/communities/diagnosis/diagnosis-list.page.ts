import { Component, inject, input } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { SurveyModule } from '@core/backend/partners/survey.types';
import { AlertService } from '@core/messages/alert.service';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import {
  type DIAGNOSIS,
  DIAGNOSIS_MODULE,
  DIAGNOSIS_RESULT,
  type DiagnosisParams,
} from '@core/navigation/pages/communities';
import { Loaded } from '@core/query/loaded';
import { MenuBottomComponent } from '@flows/menus/menu-bottom.component';
import { Vaults } from '@flows/vaults/vaults';
import type { ViewWillEnter } from '@ionic/angular';
import { ContentComponent } from '@ui/page/content.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { againIn } from './again-in';
import { DiagnosisHeaderComponent } from './diagnosis-header.component';
import { ModuleCardComponent } from './module-card.component';

/** The modules of the diagnosis, and the way to its result once all are complete. */
@Component({
  selector: 'app-financial-diagnosis-list',
  imports: [
    ContentComponent,
    DiagnosisHeaderComponent,
    MenuBottomComponent,
    ModuleCardComponent,
    WaitingComponent,
  ],
  template: `
    <app-diagnosis-header (back)="leave()" />
    <app-content>
      @if (modules.value(); as modules) {
        @if (modules.completed_modules) {
          <button
            class="flex w-full items-center gap-4 card p-5 text-start"
            (click)="handleModuleCompleteTapped()"
          >
            <b class="flex-1 text-title">Resultado de tu diagnóstico financiero</b>
            <img
              alt="Diagnosis"
              class="w-22 max-w-1/4 flex-none"
              src="assets/images/comunidades/diagnostico/inicio-diagnostico.png"
            />
          </button>
          <hr class="my-6 border-line" />
        }
        <div class="space-y-3">
          @for (module of modules.list_modules; track module.module_id) {
            <button class="block w-full text-start" (click)="hanldeModuleTapped(module)">
              <app-module-card [module]="module" />
            </button>
          }
        </div>
      } @else {
        <app-waiting [for]="modules" />
      }
    </app-content>
    <app-menu-bottom />
  `,
})
export class FinancialDiagnosisListPage implements Takes<typeof DIAGNOSIS>, ViewWillEnter {
  private readonly surveys = inject(FacadeApi).surveyProvider;
  private readonly texts = inject(AlertService);
  private readonly vaults = inject(Vaults);
  private readonly moves = inject(Moves);

  readonly params = input(undefined, { transform: json<DiagnosisParams> });

  protected readonly modules = new Loaded('FinancialDiagnosisListPage.modules', () =>
    this.surveys.getModulesSurvey(this.params()!.survey.survey_id),
  );

  constructor() {
    onPageBack(() => this.leave());
  }

  ionViewWillEnter(): void {
    void this.modules.load();
  }

  protected async hanldeModuleTapped(module: SurveyModule): Promise<void> {
    if (this.modules.value()!.completed_modules) await this.texts.present(againIn(module.days_left));
    else if (module.module_progress === 1) await this.texts.show('modulo-completo');
    else await this.moves.open(DIAGNOSIS_MODULE, { params: { ...this.params()!, module } });
  }

  protected handleModuleCompleteTapped = () => this.moves.open(DIAGNOSIS_RESULT, { params: this.params()! });
  protected leave = () => this.vaults.returnTo(this.params()!.cofre, true);
}
