import { Component, inject, type OnInit, signal } from '@angular/core';
import { form, FormField, pattern, required } from '@angular/forms/signals';
import { FacadeApi } from '@core/backend/facade-api';
import { Changes } from '@core/messages/changes';
import { Moves } from '@core/navigation/moves';
import { COMMUNITIES, PREREGISTERED } from '@core/navigation/pages/communities';
import { StorageKeys } from '@core/session/storage.provider';
import { LoanFlow } from '@flows/loans/loan-flow';
import { OnlyNumbersDirective } from '@ui/code-input/only-numbers.directive';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { TavloInputComponent } from '@ui/input/input.component';
import { PlainTypingDirective } from '@ui/input/plain-typing.directive';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { TavloSelectComponent } from '@ui/select/select.component';
import { answerText, NO_ANSWERS, QUESTIONS } from './preregistration-questions';

/** Lets shopkeepers tell the partner who lends that they are interested, before the programme begins. */
@Component({
  selector: 'app-rirur-form-preregister',
  imports: [
    ContentComponent,
    FooterComponent,
    FormField,
    OnlyNumbersDirective,
    PlainTypingDirective,
    TavloHeaderComponent,
    TavloInputComponent,
    TavloSelectComponent,
  ],
  templateUrl: './preregistration.page.html',
})
export class RirurFormPreregisterPage implements OnInit {
  private readonly surveys = inject(FacadeApi).surveyProvider;
  private readonly changes = inject(Changes);
  private readonly flow = inject(LoanFlow);
  protected readonly moves = inject(Moves);

  protected readonly communities = COMMUNITIES;
  protected readonly questions = QUESTIONS;
  private readonly answers = signal(NO_ANSWERS);
  protected readonly form = form(this.answers, (path) => {
    for (const { name } of QUESTIONS) required(path[name], { message: 'Este campo es requerido' });
    pattern(path.customer_id, /^\d{10}$/, { message: 'El valor minimo es de 10 digitos' });
    pattern(path.inventory_days, /^\d{1,3}$/, { message: 'El valor maximo es de 3 digitos' });
  });
  private survey?: number;

  async ngOnInit(): Promise<void> {
    this.survey = (await this.flow.read(StorageKeys.Community))?.survey_id;
    if (!this.survey) await this.leave();
  }

  protected optionsOf = (texts: readonly string[]) => texts.map((value) => ({ value, title: value }));

  protected async send(): Promise<void> {
    if (this.form().invalid()) return;
    const answer = [{ answer_id: this.survey, answer: answerText(this.answers()) }];
    const sent = await this.changes.make(() => this.surveys.saveAnswersRirur({ answer }), {
      where: 'RirurFormPreregisterPage.send',
      advice: 'Abre la comunidad en la lista: ahí ves si ya quedó tu pre registro.',
      look: () => this.leave(),
    });
    if (sent) await this.moves.open(PREREGISTERED);
  }

  protected leave = () => this.moves.returnTo(COMMUNITIES);
}
