import { Component, computed, inject, input, signal } from '@angular/core';
import type { MoneyOrder } from '@core/backend/money/money.types';
import { AnalyticsProvider } from '@core/device/analytics.provider';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import {
  type TRANSFER_AMOUNT,
  TRANSFER_SUBJECT,
  type TransferAction,
} from '@core/navigation/pages/transfers';
import type { ContactRecord } from '@core/query/contact.queries';
import type { ViewDidEnter } from '@ionic/angular';
import { IonContent } from '@ionic/angular/ion-content';
import { PadComponent } from '@ui/pad/pad.component';
import { amountAfterKey } from '@ui/pad/typed-digits';
import { OperationHeadComponent } from '../operation-head.component';

/** How much is sent or asked for. */
@Component({
  selector: 'app-send-money-transaction',
  imports: [IonContent, OperationHeadComponent, PadComponent],
  template: `
    <ion-content>
      <div class="flex min-h-full flex-col">
        <app-operation-head
          idPrefix="SendMoneyAmount"
          [action]="action()"
          [name]="name()"
          [amount]="amount()"
        />
        <app-pad
          class="mt-auto px-screen pt-4 pb-foot"
          [desabledButton]="!!amount()"
          (textChange)="type($event)"
          (next)="next()"
        />
      </div>
    </ion-content>
  `,
})
export class SendMoneyTransactionPage implements Takes<typeof TRANSFER_AMOUNT>, ViewDidEnter {
  private readonly moves = inject(Moves);
  private readonly analytics = inject(AnalyticsProvider);

  readonly contact = input(undefined, { transform: json<ContactRecord> });
  readonly action = input<TransferAction>('send');

  protected readonly name = computed(() => this.contact()?.shownName ?? this.contact()?.displayName ?? '');
  protected readonly amount = signal('');

  ionViewDidEnter(): void {
    void this.analytics.trackScreen('EnvioSolicitudMonto');
  }

  protected type(key: string): void {
    this.amount.update((typed) => amountAfterKey(typed, key, 9));
  }

  protected next(): void {
    const { userId: recipients, contactNumber: phone, displayName } = this.contact()!;
    const request: Partial<MoneyOrder> = {
      amount: this.amount(),
      pin: '',
      recipients,
      subject: '',
      phone,
      displayName,
    };
    void this.moves.open(TRANSFER_SUBJECT, { request, name: this.name(), action: this.action() });
  }
}
