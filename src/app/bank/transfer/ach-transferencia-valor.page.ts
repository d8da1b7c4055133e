import { Component, computed, inject, input, signal } from '@angular/core';
import type { AchAccount } from '@core/backend/bank/ach.types';
import { AlertService } from '@core/messages/alert.service';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import type { BANK_TRANSFER_AMOUNT } from '@core/navigation/pages/bank';
import { OriginSelectController } from '@flows/steps/step.controllers';
import { AmountPageComponent } from '../amount-page.component';
import { AchOriginStrategy } from './ach-origin.strategy';

const LEAST = 10_000;

/** How much goes to the account at another bank. */
@Component({
  selector: 'app-ach-transferencia-valor',
  imports: [AmountPageComponent],
  template: `
    <app-amount-page
      [question]="question()"
      [most]="8"
      [(amount)]="amount"
      (back)="moves.back()"
      (leave)="moves.back()"
      (next)="next()"
    />
  `,
})
export class AchTransferenciaValorPage implements Takes<typeof BANK_TRANSFER_AMOUNT> {
  private readonly origins = inject(OriginSelectController);
  private readonly texts = inject(AlertService);
  protected readonly moves = inject(Moves);

  readonly account = input(undefined, { transform: json<AchAccount> });

  protected readonly amount = signal('');
  protected readonly question = computed(() =>
    `Selecciona el monto que vas a transferir a la cuenta ${this.account()?.ach_account_alias ?? ''}`.trim(),
  );

  protected async next(): Promise<void> {
    const value = Number(this.amount());
    if (value < LEAST) return this.texts.show('error:ach:transaccion');
    await this.origins.openPage({
      pageTitle: 'TRANSFERENCIA',
      description: 'Selecciona el origen de la transferencia',
      amount: value,
      customProps: { account: this.account(), value },
      strategy: AchOriginStrategy,
    });
  }
}
