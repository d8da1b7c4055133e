import { Component, computed, inject, input, signal } from '@angular/core';
import { form, FormField } from '@angular/forms/signals';
import type { AchAccount } from '@core/backend/bank/ach.types';
import type { CostQuote } from '@core/backend/money/cost-quote';
import { Operation } from '@core/backend/money/operation';
import type { PocketBalance } from '@core/backend/savings/pocket.types';
import { pesos } from '@core/format/money';
import { NO_SYMBOLS, plainName } from '@core/forms/plain-name';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json, num } from '@core/navigation/page-params';
import { BANK_ACCOUNT, type BANK_TRANSFER_SUBJECT } from '@core/navigation/pages/bank';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { MONEY_PIN } from '@flows/pin/money-pin';
import { CostResumeController } from '@flows/steps/step.controllers';
import { TavloButtonComponent } from '@ui/button/button.component';
import { TavloInputComponent } from '@ui/input/input.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { BankHeaderComponent } from '../bank-header.component';
import { AchCostStrategy } from './ach-cost.strategy';

/** What the transfer is for; its costs and the PIN follow. */
@Component({
  selector: 'app-ach-transaccion-asunto',
  imports: [
    BankHeaderComponent,
    ContentComponent,
    FooterComponent,
    FormField,
    TavloButtonComponent,
    TavloInputComponent,
  ],
  template: `
    <app-bank-header (back)="moves.back()" (leave)="leave()" />
    <app-content>
      <p class="text-center text-balance text-ink-soft">
        Transferencia a <b class="text-ink">{{ account()?.ach_account_alias }}</b> por un valor de
        <b class="money text-ink">{{ amount() }}</b>
      </p>
      <tavlo-input
        marked
        id="ACHSubjectInputSubject"
        class="mt-8"
        label="Asunto"
        maxlength="100"
        [whenWrong]="noSymbols"
        [formField]="form.subject"
      />
    </app-content>
    <app-footer>
      <tavlo-button class="w-full" [disabled]="form().invalid()" (tap)="next()">CONTINUAR</tavlo-button>
    </app-footer>
  `,
})
export class AchTransaccionAsuntoPage implements Omit<Takes<typeof BANK_TRANSFER_SUBJECT>, 'reference'> {
  private readonly costs = inject(CostResumeController);
  protected readonly moves = inject(Moves);

  readonly account = input(undefined, { transform: json<AchAccount> });
  readonly value = input(0, { transform: (text?: string) => num(text) ?? 0 });
  readonly pocket = input(undefined, { transform: json<PocketBalance> });

  protected readonly noSymbols = NO_SYMBOLS;
  protected readonly amount = computed(() => pesos(this.value()));
  protected readonly form = form(signal({ subject: '' }), (path) => plainName(path.subject, 100));

  protected readonly next = oneAtATime(async () => {
    const { subject } = this.form().value();
    const pocket = this.pocket();
    const originName = pocket?.vault_name ?? 'Saldo disponible';
    const accepted = await this.costs.openModal<CostQuote>({
      pageTitle: 'TRANSFERENCIA',
      operationId: Operation.ACH_TRANSFER,
      amount: this.value(),
      pocketId: pocket?.pocket_id,
      operationName: 'transferencia',
      originName,
      vaultName: originName,
      strategy: AchCostStrategy,
    });
    if (!accepted) return;
    await this.moves.open(MONEY_PIN, {
      reference: 'transferencia',
      costs: accepted.costs,
      account: this.account(),
      pocket: pocket && [pocket],
      value: String(this.value()),
      subject,
    });
  });

  /** To the account from which the transfer began. */
  protected leave = () => this.moves.returnTo(BANK_ACCOUNT, { achAccount: this.account()! });
}
