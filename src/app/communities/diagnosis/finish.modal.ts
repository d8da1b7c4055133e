import { Component, computed, inject, input } from '@angular/core';
import type { SurveyModule } from '@core/backend/partners/survey.types';
import { moneyText } from '@core/format/money';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { PictureCardComponent } from '@ui/page/picture-card.component';
import type { DiagnosisFinishType } from './ending';

const BUTTONS: Record<DiagnosisFinishType, string> = {
  'next-module': 'IR AL SIGUIENTE MODULO',
  'complete-modules': 'VER MI RESULTADO',
  'complete-diagnostic': 'SALIR',
};

/** Congratulates on a module; it closes with `{ action }`: "next" as its button says, or "exit". */
@Component({
  selector: 'app-financial-finish',
  imports: [PictureCardComponent],
  hostDirectives: [OwnModalDirective],
  template: `
    <app-picture-card picture="assets/images/comunidades/diagnostico/estrellas.png" heading="¡Bien hecho!">
      @if (type() === 'complete-diagnostic') {
        <p class="mt-3 text-ink-soft">
          Dentro de poco recibirás contenidos de mentoría financiera que te permitirán mejorar tus hábitos
          financieros, tener el control de tus finanzas y avanzar hacia tus propósitos de vida.
        </p>
      } @else {
        <p class="mt-3 text-ink-soft">
          Haz completado el módulo de <strong class="text-ink">{{ module().module_title }}</strong>.
        </p>
        <p class="mt-3 text-ink-soft">
          {{
            type() === 'next-module'
              ? 'Cuando termines todos los módulos tendrás el resultado de tu diagnóstico financiero, mientras tanto disfruta de estos'
              : 'Haz completado todos los módulos de tu diagnóstico financiero, disfruta de estos'
          }}
          <strong class="text-ink">{{ points() }} puntos que te ganaste.</strong>
        </p>
      }
      <button class="mt-5 btn btn-main" (click)="overlay.dismiss({ action: 'next' })">{{ button() }}</button>
      @if (type() !== 'complete-diagnostic') {
        <button class="mx-auto mt-2 btn btn-quiet" (click)="overlay.dismiss({ action: 'exit' })">
          Salir
        </button>
      }
    </app-picture-card>
  `,
})
export class FinancialFinishComponent {
  protected readonly overlay = inject(OwnModalDirective);

  readonly type = input.required<DiagnosisFinishType>();
  readonly module = input.required<SurveyModule>();

  protected readonly points = computed(() => moneyText(this.module().points));
  protected readonly button = computed(() => BUTTONS[this.type()]);
}
