import { Component, computed, input, output, signal } from '@angular/core';
import { pesos } from '@core/format/money';
import { TavloHeaderV2Component } from '@ui/header/header-v2.component';
import { PadComponent } from '@ui/pad/pad.component';
import { amountAfterKey } from '@ui/pad/typed-digits';

const LOOKS = {
  in: { title: 'METER DINERO', picture: 'Mas-Cofre.svg', check: 'meter' },
  out: { title: 'SACAR DINERO', picture: 'Menos-Cofre.svg', check: 'sacar' },
};

/**
 * How much goes into a pocket or goal, or out of it; the content says what for:
 * `<app-money-move way="in" (move)="place($event)" (leave)="overlay.dismiss()"> … </app-money-move>`
 */
@Component({
  selector: 'app-money-move',
  imports: [PadComponent, TavloHeaderV2Component],
  template: `
    <tavlo-header-v2
      [title]="look().title"
      [withBackButton]="false"
      [headerImage]="'assets/images/comunidades/' + look().picture"
      (secondAction)="leave.emit()"
    />
    <div class="px-screen pt-14 text-center short:pt-11">
      <p class="text-balance text-ink-soft"><ng-content /></p>
      <p role="status" class="mt-2 text-display money">{{ money() }}</p>
    </div>
    <app-pad
      class="mt-auto px-screen pt-4 pb-foot"
      [check]="look().check"
      [desabledButton]="!!amount()"
      (textChange)="type($event)"
      (next)="move.emit(+amount())"
    />
  `,
  host: { class: 'flex h-full flex-col overflow-y-auto bg-canvas' },
})
export class MoneyMoveComponent {
  readonly way = input.required<'in' | 'out'>();
  /** Whole pesos. */
  readonly move = output<number>();
  readonly leave = output();

  protected readonly look = computed(() => LOOKS[this.way()]);
  protected readonly amount = signal('');
  protected readonly money = computed(() => pesos(this.amount() || 0));

  protected type(key: string): void {
    this.amount.update((typed) => amountAfterKey(typed, key, 8));
  }
}
