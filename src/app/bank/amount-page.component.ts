import { Component, computed, input, model, output } from '@angular/core';
import { pesos } from '@core/format/money';
import { IonContent } from '@ionic/angular/ion-content';
import { PadComponent } from '@ui/pad/pad.component';
import { amountAfterKey } from '@ui/pad/typed-digits';
import { BankHeaderComponent } from './bank-header.component';

/** A page on which an amount in whole pesos is typed on the keypad. */
@Component({
  selector: 'app-amount-page',
  imports: [BankHeaderComponent, IonContent, PadComponent],
  template: `
    <ion-content>
      <div class="flex min-h-full flex-col">
        <app-bank-header [title]="title()" [image]="image()" (back)="back.emit()" (leave)="leave.emit()" />
        <section class="px-screen pt-14 text-center short:pt-11">
          <p class="text-balance text-ink-soft">{{ question() }}</p>
          <p role="status" class="mt-1 text-display money">{{ money() }}</p>
          @if (hint(); as text) {
            <p class="mt-1 text-note text-ink-soft">{{ text }}</p>
          }
        </section>
        <app-pad
          class="mt-auto px-screen pt-4 pb-foot"
          [desabledButton]="amount().length >= fewest()"
          (textChange)="type($event)"
          (next)="next.emit()"
        />
      </div>
    </ion-content>
  `,
  host: { class: 'contents', '[attr.title]': 'null' },
})
export class AmountPageComponent {
  readonly title = input('TRANSFERENCIA');
  readonly image = input('assets/icon/bot-pago.svg');
  readonly question = input.required<string>();
  readonly hint = input('');
  /** Digits: with how many the amount can be confirmed, and how many it may have. */
  readonly fewest = input(1);
  readonly most = input.required<number>();
  /** The digits as typed. */
  readonly amount = model.required<string>();

  readonly back = output();
  readonly leave = output();
  readonly next = output();

  protected readonly money = computed(() => pesos(this.amount() || 0));

  protected type(key: string): void {
    this.amount.update((typed) => amountAfterKey(typed, key, this.most()));
  }
}
