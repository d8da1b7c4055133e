import { Component, computed, inject, input, signal } from '@angular/core';
import { Operation } from '@core/backend/money/operation';
import { pesos } from '@core/format/money';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { ConfirmCostStrategy } from '@flows/steps/confirm-cost.strategy';
import { CostResumeController } from '@flows/steps/step.controllers';
import { TavloInputComponent } from '@ui/input/input.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { BankHeaderComponent } from '../bank-header.component';
import { BotCheckComponent } from './bot-check.component';
import type { ReceivingPocket, TOP_UP_SUBJECT } from './pages';
import { TopUpCreation } from './top-up-creation';

/** What a top-up is for; the bank's page follows. */
@Component({
  selector: 'app-subject-pse',
  imports: [BankHeaderComponent, BotCheckComponent, ContentComponent, FooterComponent, TavloInputComponent],
  template: `
    <app-bank-header
      title="RECARGAR"
      image="assets/images/pse/LOGO_PSE.png"
      (back)="moves.back()"
      (leave)="moves.goHome('back')"
    />
    <app-content>
      <p class="text-center text-ink-soft">
        Recarga por PSE<br />
        por un valor <b class="money text-ink">{{ shownAmount() }}</b>
      </p>
      <tavlo-input class="mt-8" label="Asunto" maxlength="180" [(value)]="subject" />
      <app-bot-check
        class="mt-6 block"
        [class.pointer-events-none]="isTyping()"
        (passed)="isPassed.set($event)"
      />
    </app-content>
    @if (!isTyping()) {
      <app-footer>
        <button class="btn btn-main" [disabled]="!subject() || !isPassed()" (click)="next()">
          Continuar
        </button>
      </app-footer>
    }
  `,
  host: {
    '(window:keyboardWillShow)': 'isTyping.set(true)',
    '(window:keyboardWillHide)': 'isTyping.set(false)',
  },
})
export class SubjectPsePage implements Takes<typeof TOP_UP_SUBJECT> {
  private readonly costs = inject(CostResumeController);
  private readonly creation = inject(TopUpCreation);
  protected readonly moves = inject(Moves);

  readonly amount = input('');
  readonly pocket = input(undefined, { transform: json<ReceivingPocket> });
  readonly data = input(undefined, { transform: json<{ pocket?: ReceivingPocket }> });

  protected readonly subject = signal('');
  protected readonly isPassed = signal(false);
  protected readonly isTyping = signal(false);
  protected readonly shownAmount = computed(() => pesos(Number(this.amount())));

  protected readonly next = oneAtATime(async () => {
    const amount = Number(this.amount());
    const { pocket_id = null, vault_name, name_vault } = this.pocket() ?? this.data()?.pocket ?? {};
    const name = vault_name || name_vault || 'Saldo disponible';
    const isAccepted = await this.costs.openModal({
      pageTitle: 'RECARGAR',
      operationId: Operation.DEPOSIT_PSE_WEB,
      amount,
      operationName: 'recargar',
      originName: name,
      vaultName: name,
      strategy: ConfirmCostStrategy,
    });
    if (isAccepted === true) await this.creation.begin({ amount, subject: this.subject(), pocket_id });
  });
}
