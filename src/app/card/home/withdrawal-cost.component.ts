import { Component, inject, type OnInit, signal } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { MoneyComponent } from '@ui/money/money.component';
import { NoteComponent } from '@ui/page/note.component';

/** Reminds of what cash from a machine costs, once that is known. */
@Component({
  selector: 'app-withdrawal-cost',
  imports: [MoneyComponent, NoteComponent],
  template: `
    @if (cost(); as cost) {
      <app-note>
        Recuerda que el retiro por cajeros ATM tiene un costo de
        <b [appMoney]="cost" [brief]="true"></b> IVA incluido.
      </app-note>
    }
  `,
  host: { class: 'block' },
})
export class WithdrawalCostComponent implements OnInit {
  private readonly visa = inject(FacadeApi).visaProvider;
  protected readonly cost = signal<number | undefined>(undefined);

  async ngOnInit(): Promise<void> {
    this.cost.set(await this.visa.getWithdrawalCost().catch(() => undefined));
  }
}
