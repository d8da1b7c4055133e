import { Component, input } from '@angular/core';
import { MoneyComponent } from '@ui/money/money.component';
import { AlertInfoComponent } from '../figures/alert-info.component';

/** What is taken from a loan before it is paid out. */
@Component({
  selector: 'app-payout-cost',
  imports: [AlertInfoComponent, MoneyComponent],
  template: `
    <app-alert-info info>
      El costo asociado al desembolso del préstamo es de:
      <b class="text-danger" [appMoney]="cost()"></b>&ngsp;<b>IVA incluido</b>. Este valor será descontado del
      monto total aprobado del préstamo.
    </app-alert-info>
  `,
  host: { class: 'block' },
})
export class PayoutCostComponent {
  readonly cost = input.required<number>();
}
