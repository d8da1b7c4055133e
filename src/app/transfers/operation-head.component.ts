import { Component, computed, inject, input } from '@angular/core';
import { pesos } from '@core/format/money';
import { phoneText } from '@core/format/phone';
import { Moves } from '@core/navigation/moves';
import type { TransferAction } from '@core/navigation/pages/transfers';
import { TavloHeaderV2Component } from '@ui/header/header-v2.component';

/** Who gets, or is asked for, how much: above the steps of both. */
@Component({
  selector: 'app-operation-head',
  imports: [TavloHeaderV2Component],
  template: `
    <tavlo-header-v2
      [title]="action() === 'send' ? 'Enviar' : 'Solicitar'"
      [headerType]="action() === 'send' ? 'enviar' : 'solicitar'"
      [backId]="idPrefix() + 'BtnBack'"
      [secondId]="idPrefix() + 'BtnClose'"
      (back)="moves.back()"
      (secondAction)="moves.goHome()"
    />
    <div class="px-screen pt-14 text-center short:pt-11">
      <p id="send-money-description" class="text-ink-soft">{{ recipient() }}</p>
      <p id="send-money" role="status" class="mt-1 text-display money">{{ money() }}</p>
    </div>
  `,
})
export class OperationHeadComponent {
  protected readonly moves = inject(Moves);

  readonly action = input.required<TransferAction>();
  readonly name = input('');
  readonly amount = input('');
  readonly idPrefix = input.required<string>();

  protected readonly recipient = computed(() => phoneText(this.name()));
  protected readonly money = computed(() => pesos(this.amount() || 0));
}
