import { Component, inject, input, output } from '@angular/core';
import type { SurveyQuestion } from '@core/backend/partners/survey.types';
import { AlertService, CLOSE } from '@core/messages/alert.service';
import info from '@phosphor-icons/core/regular/info.svg' with { loader: 'text' };
import { IconComponent } from '../icon/icon.component';
import { OrderByPipe } from '../pipes/order-by.pipe';
import { SafeHtmlDirective } from '../rich-text/safe-html.directive';

export interface PepSurvey {
  stateSurvey: 'complete';
  /** In the order in which the questions were first answered. */
  answersSurvey: number[];
  /** The answers make the customer a politically exposed person. */
  isSelectedPerson: boolean;
}

const EXPLANATION = `<b>Persona Expuesta Políticamente (PEP):</b><br>Personas que, en los últimos dos años, manejan o han manejado recursos públicos, trabajan o han trabajado en cargos aplicables por la Ley en empresas del estado o en organizaciones internacionales.<br><br><b>Familiar cercano:</b><br>Cónyuge del PEP (Esposo/a), Familiares del PEP (Abuelo, padres, hermanos, hijos, nietos), Familiares del cónyuge (Abuelos, padres, hermanos y nietos del cónyuge) y/o hijos adoptivos.`;

/** Asks whether somebody is a politically exposed person, and tells as soon as every question is answered. */
@Component({
  selector: 'app-question-pep',
  imports: [IconComponent, OrderByPipe, SafeHtmlDirective],
  template: `
    <button type="button" class="flex min-h-14 w-full items-center gap-3 py-3 text-start" (click)="explain()">
      <span class="flex-1">
        <b class="block text-label">PEP</b>
        <span class="text-note text-ink-soft">Persona Expuesta Políticamente</span>
      </span>
      <app-icon class="text-brand" [svg]="info" />
    </button>
    @for (question of questions() | order_by: 'question_order'; track question.question_id) {
      <fieldset class="pt-4 pb-2">
        <legend class="contents"><span [safeHtml]="question.question"></span></legend>
        <div class="mt-1 flex flex-wrap gap-x-8">
          @for (answer of question.answers; track answer.answer_id) {
            <label class="flex min-h-11 items-center gap-2 text-label">
              <input
                type="radio"
                class="size-5 accent-brand"
                [name]="'question-pep-' + question.question_id"
                (change)="choose(question, answer)"
              />
              {{ answer.answer }}
            </label>
          }
        </div>
      </fieldset>
    }
  `,
  host: { class: 'block divide-y divide-line card px-5' },
})
export class QuestionPepComponent {
  private readonly texts = inject(AlertService);

  readonly questions = input<SurveyQuestion[]>([]);
  readonly completeSurvey = output<PepSurvey>();

  protected readonly info = info;
  /** By question; a new answer keeps the place of the first one. */
  private readonly chosen = new Map<number, SurveyQuestion['answers'][number]>();

  protected explain = () =>
    this.texts.present({ cssClass: 'alert-info', message: EXPLANATION, buttons: [CLOSE] });

  protected choose(question: SurveyQuestion, answer: SurveyQuestion['answers'][number]): void {
    this.chosen.set(question.question_id, answer);
    if (this.chosen.size < this.questions().length) return;
    const answers = [...this.chosen.values()];
    this.completeSurvey.emit({
      stateSurvey: 'complete',
      answersSurvey: answers.map(({ answer_id }) => answer_id),
      isSelectedPerson: answers.some(({ answer_type }) => answer_type === 1),
    });
  }
}
