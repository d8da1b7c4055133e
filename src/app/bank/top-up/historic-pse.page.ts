import { Component, inject } from '@angular/core';
import type { PseHistoricItem } from '@core/backend/bank/pse.provider';
import { FacadeApi } from '@core/backend/facade-api';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { AlertService } from '@core/messages/alert.service';
import { Moves } from '@core/navigation/moves';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { PagedList } from '@core/query/paged-list';
import { QUERY_CLIENT } from '@core/query/query';
import { moneyMoved } from '@core/query/query-keys';
import { Openers } from '@flows/openers';
import type { ViewWillEnter } from '@ionic/angular';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { LongListComponent } from '@ui/long-list/long-list.component';
import { renewWhenBack } from '@ui/long-list/renew-when-back';
import { RowDirective } from '@ui/long-list/row.directive';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { TopUpComponent } from './top-up.component';

const DAY = 24 * 3600_000;

const PENDING = {
  cssClass: 'alert-pending--pse',
  header: 'RECARGA PENDIENTE',
  message:
    '<p>Tienes una recarga pendiente, podrás realizar una nueva recarga en cuanto ésta sea totalmente procesada</p><p><strong>Inténtalo más tarde.</strong></p>',
  buttons: [{ text: 'ENTENDIDO', role: 'ok' }],
};

/** The top-ups from banks, each with what its bank says of it, and the way to a new one. */
@Component({
  selector: 'app-historic-pse',
  imports: [
    ContentComponent,
    FooterComponent,
    LongListComponent,
    RowDirective,
    TavloHeaderComponent,
    TopUpComponent,
  ],
  template: `
    <tavlo-header title="PSE" (back)="moves.back()" />
    <app-content>
      <div class="flex items-center gap-3">
        <img src="assets/images/pse/LOGO_PSE.png" alt="" class="h-11" />
        <h1 class="text-h2">Recarga desde PSE.</h1>
      </div>
      <h2 class="mt-8 text-title">Historial de recargas</h2>
      <app-long-list class="mt-3 card px-4" [class.hidden]="topUps.isEmpty()">
        <app-top-up *row="let topUp of topUps; let i = index" [class.border-t]="i" [topUp]="topUp" />
      </app-long-list>
    </app-content>
    <app-footer>
      <button class="btn btn-main" (click)="recharge()">Recargar</button>
    </app-footer>
  `,
})
export class HistoricPsePage implements ViewWillEnter {
  private readonly pse = inject(FacadeApi).pseProvider;
  private readonly openers = inject(Openers);
  private readonly texts = inject(AlertService);
  private readonly alerts = inject(AlertModalController);
  private readonly queries = inject(QUERY_CLIENT);
  protected readonly moves = inject(Moves);

  protected readonly topUps = new PagedList<PseHistoricItem>(
    'HistoricPsePage.topUps',
    (page) => this.pse.historic({ current_page: page, items_per_page: 5 }),
    { isLasting: true },
  );

  constructor() {
    renewWhenBack(() => this.topUps.reload());
  }

  /** Also after a visit to the bank's page. What was pending then may have reached the balance since. */
  async ionViewWillEnter(): Promise<void> {
    await this.topUps.renew();
    const newest = this.topUps.items()?.[0];
    if (newest && Date.now() - Date.parse(newest.date) < DAY) await moneyMoved(this.queries);
  }

  protected readonly recharge = oneAtATime(async () => {
    try {
      await this.openers.topUp(() => this.texts.present(PENDING));
    } catch (failure) {
      await this.alerts.fromError(failure);
    }
  });
}
