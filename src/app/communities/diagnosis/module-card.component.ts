import { Component, input } from '@angular/core';
import type { SurveyModule } from '@core/backend/partners/survey.types';

/** One module in the colours that it brings along: `<app-module-card [module]="module" />` */
@Component({
  selector: 'app-module-card',
  template: `
    <span class="flex flex-wrap items-start gap-x-3 gap-y-1" [style.color]="module().letter_color">
      <span class="min-w-0 flex-1 basis-32">
        <b class="block text-title">{{ module().module_title }}</b>
        <span class="text-note"
          >{{ module().total_question }} {{ module().total_question === 1 ? 'pregunta' : 'preguntas' }}</span
        >
      </span>
      @if (module().module_progress === 1) {
        <span class="flex items-center gap-1.5 text-caption">
          <img src="assets/icon/stair-white-icon.svg" alt="" class="size-4" />Completado
        </span>
      }
    </span>
    <hr class="my-3" [style.border-color]="module().line_color" />
    <span class="flex justify-between text-label" [style.color]="module().points_color">
      <span>Recompensa</span>
      <span>{{ module().points }} puntos</span>
    </span>
  `,
  host: {
    class: 'block card p-5',
    '[style.background-color]': 'module().background_color',
  },
})
export class ModuleCardComponent {
  readonly module = input.required<SurveyModule>();
}
