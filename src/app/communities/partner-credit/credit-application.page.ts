import { Component, inject, type OnInit } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { Changes } from '@core/messages/changes';
import { Moves } from '@core/navigation/moves';
import { COMMUNITIES, CREDIT_CONTRACT } from '@core/navigation/pages/communities';
import { Loaded } from '@core/query/loaded';
import { CreditHeaderRequestComponent } from '@flows/loans/credit-header-request.component';
import type { DynamicFormAnswer, DynamicFormModule } from '@flows/loans/form/dynamic-form';
import { DynamicFormComponent } from '@flows/loans/form/dynamic-form.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { CreditOffer } from './credit-offer';

const SURVEY = 5;

/** What the partner who lends wants to know before the customer sees how much they may borrow. */
@Component({
  selector: 'app-rirur-form',
  imports: [
    ContentComponent,
    CreditHeaderRequestComponent,
    DynamicFormComponent,
    TavloHeaderComponent,
    WaitingComponent,
  ],
  template: `
    <tavlo-header
      title="CUPO RIRUR"
      secondButtonType="close"
      (back)="moves.back(communities)"
      (secondAction)="offers.leave()"
    />
    @if (questions.value(); as modules) {
      <app-dynamic-form
        [modules]="modules"
        (modulesChange)="questions.value.set($event)"
        (goNext)="save($event)"
      >
        <app-credit-header-request
          class="mb-6"
          logo="assets/images/rirur/logo-rirur-hz.svg"
          src="assets/images/credit/image-credit-review.svg"
          text="Haremos un estudio rápido de tu perfil para establecer tu cupo."
        />
      </app-dynamic-form>
    } @else {
      <app-content><app-waiting [for]="questions" /></app-content>
    }
  `,
})
export class RirurFormPage implements OnInit {
  private readonly credits = inject(FacadeApi).creditProvider;
  private readonly changes = inject(Changes);
  protected readonly offers = inject(CreditOffer);
  protected readonly moves = inject(Moves);

  protected readonly communities = COMMUNITIES;
  protected readonly questions = new Loaded<DynamicFormModule[]>('RirurFormPage.ngOnInit', async () => {
    const asked = await this.credits.getQuestionsBySurveyType(SURVEY);
    const questions = this.credits.createTypeOfInputs(asked);
    // An application without answers would be sent all the same.
    if (!questions.length) throw new Error('No questions');
    return [{ title: 'Información adicional', questions }];
  });

  ngOnInit(): void {
    void this.questions.load();
  }

  protected async save(answer: DynamicFormAnswer[]): Promise<void> {
    const saved = await this.changes.make(() => this.credits.saveAnswers({ answer }), {
      where: 'RirurFormPage.save',
      advice: 'Envía tus respuestas otra vez. Solo contará la última.',
    });
    if (saved) await this.moves.open(CREDIT_CONTRACT);
  }
}
