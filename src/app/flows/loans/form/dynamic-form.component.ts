/*
 * Leads through a list of question steps, one on screen at a time. An answer is written into a
 * copy of `modules`, which goes back to the parent through the two-way binding. Going on or
 * sending first runs `isComplete`, which marks the step as checked so that its faults show; going
 * back needs no check. The last step ends with `goNext`, which carries the answers of all steps.
 */
import {
  afterNextRender,
  Component,
  computed,
  ElementRef,
  inject,
  Injector,
  input,
  model,
  output,
  signal,
} from '@angular/core';
import type { QuestionBase } from '@core/backend/loans/questions';
import { SocialEventsProvider } from '@core/device/social-events.provider';
import { ContentComponent } from '@ui/page/content.component';
import { CreditSteperFormComponent } from './credit-steper-form.component';
import {
  answersOf,
  type DynamicFormAnswer,
  type DynamicFormModule,
  faultOf,
  type TypeOfSave,
} from './dynamic-form';
import { QuestionComponent } from './question.component';

/**
 * Asks what the backend wants to know, step by step. The answers stand in the steps, which the page keeps:
 * `<app-dynamic-form [(modules)]="modules" (goNext)="save($event)" />`
 */
@Component({
  selector: 'app-dynamic-form',
  imports: [ContentComponent, CreditSteperFormComponent, QuestionComponent],
  template: `
    <app-content>
      <ng-content />
      <h2 class="text-h2 text-balance">{{ step().title }}</h2>
      <div class="mt-4 space-y-5 card p-5">
        @for (question of step().questions; track question.key) {
          <app-question
            [question]="question"
            [isChecked]="checked().has(actualStep())"
            (answered)="answer(question, $event)"
          />
        }
      </div>
    </app-content>
    <app-credit-steper-form
      [previousDisabled]="!actualStep()"
      [nextDisabled]="isLast()"
      (onPrevious)="go(-1)"
      (onNext)="isComplete() && go(1)"
    >
      @if (isLast()) {
        <button type="button" class="btn min-w-0 flex-1 px-3 btn-main" (click)="send()">
          Enviar solicitud
        </button>
      }
    </app-credit-steper-form>
  `,
  host: { class: 'contents' },
})
export class DynamicFormComponent {
  private readonly social = inject(SocialEventsProvider);
  private readonly injector = inject(Injector);
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  readonly modules = model.required<DynamicFormModule[]>();
  /** From 0. */
  readonly actualStep = model(0);
  readonly typeOfSave = input<TypeOfSave>('messy');
  /** All answers, once the last step is complete. */
  readonly goNext = output<DynamicFormAnswer[]>();

  /**
   * Relies on at least one step and on an `actualStep` within the list. `go` doesn't test the
   * range itself: the buttons that would leave it are hidden on the first and last step.
   */
  protected readonly step = computed(() => this.modules()[this.actualStep()]!);
  protected readonly isLast = computed(() => this.actualStep() === this.modules().length - 1);
  /** The steps that the customer has tried to leave. */
  protected readonly checked = signal<ReadonlySet<number>>(new Set());

  protected answer({ key }: QuestionBase, value: unknown): void {
    // Modules and questions are replaced, not changed in place, so that the signals notice the new
    // value. The other questions and steps keep their objects.
    const questions = this.step().questions.map((one) => (one.key === key ? { ...one, value } : one));
    this.modules.update((modules) =>
      modules.map((module, at) => (at === this.actualStep() ? { ...module, questions } : module)),
    );
  }

  protected isComplete(): boolean {
    // Comes before the verdict: a step that fails has to count as checked, or its questions would
    // stay silent about what is wrong.
    this.checked.update((steps) => new Set([...steps, this.actualStep()]));
    const isComplete = !this.step().questions.some(faultOf);
    // The fault messages are not in the page until the step has been rendered as checked, so
    // scrolling waits for that. The injector is handed over because a tap runs outside an
    // injection context.
    if (!isComplete) afterNextRender(() => this.showFault(), { injector: this.injector });
    return isComplete;
  }

  /** It may stand above what is in sight. */
  private showFault(): void {
    this.host.querySelector('app-field-fault > p')?.scrollIntoView({ block: 'center' });
  }

  protected go(steps: 1 | -1): void {
    this.actualStep.update((step) => step + steps);
    // The steps share one scroll area, which would otherwise keep the position of the step just
    // left.
    void this.host.querySelector('ion-content')!.scrollToTop();
  }

  protected send(): void {
    // Logged before the check, so a tap on an incomplete step counts as well.
    void this.social.logEvent('Send request Loan');
    // Judges the step on screen; those left by "Siguiente" were judged at that moment.
    if (this.isComplete()) this.goNext.emit(answersOf(this.modules(), this.typeOfSave()));
  }
}
