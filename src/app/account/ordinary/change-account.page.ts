import { Component, inject, type OnInit } from '@angular/core';
import { NothingDone } from '@core/backend/client/failure';
import { needed } from '@core/backend/client/readers';
import { FacadeApi } from '@core/backend/facade-api';
import { pesos } from '@core/format/money';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Moves } from '@core/navigation/moves';
import { CHANGE_ACCOUNT_SURVEY } from '@core/navigation/pages/account';
import { Busy } from '@core/overlays/busy';
import { AccountQueries } from '@core/query/account.queries';
import { Loaded } from '@core/query/loaded';
import { QUERY_CLIENT } from '@core/query/query';
import { MenuBottomComponent } from '@flows/menus/menu-bottom.component';
import { OrdinaryAccount } from '@flows/ordinary-account';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { WaitingComponent } from '@ui/page/waiting.component';

/** Explains the ordinary account to who has a simplified one, and begins the way there. */
@Component({
  selector: 'app-change-account',
  imports: [ContentComponent, FooterComponent, MenuBottomComponent, TavloHeaderComponent, WaitingComponent],
  template: `
    <tavlo-header title="TAVLO SIN LÍMITES" (back)="moves.back()" />
    <app-content>
      <h2 class="text-h1 text-balance">Pásate a registro ordinario y disfruta de Tavlo sin límites</h2>
      @if (top.value(); as top) {
        <ul class="mt-6 list-disc space-y-4 card py-5 ps-9 pe-5 text-ink-soft marker:text-brand">
          <li>
            Tu cuenta es un depósito de bajo monto sujeta por ley a un límite de
            <b class="money text-ink">{{ top }}</b> en tu saldo y en el total que puedes debitar cada mes
            calendario.
          </li>
          <li>
            Convierte tu cuenta en un depósito ordinario para disfrutar de todo lo que Tavlo ofrece
            completando el siguiente registro.
          </li>
          <li>
            Toma en cuenta que esto solo tiene ventajas para ti y no tiene costo alguno, pero tampoco es
            reversible.
          </li>
          <li>
            Tu cuenta de Depósito Ordinario sigue siendo exenta del GMF (4x1000) hasta los 65 UVT, si los
            débitos mensuales superan este valor se va a realizar el cobro de GMF (4x1000). Puedes marcar tu
            cuenta como exenta. Recuerda que sólo puedes tener en el sector financiero una cuenta con esta
            marcación.
          </li>
          <li>El registro guarda tu progreso, así que <b>no tienes que hacerlo todo de una vez.</b></li>
        </ul>
      } @else {
        <app-waiting class="mt-6" [for]="top" />
      }
    </app-content>
    @if (top.value()) {
      <app-footer class="[--ion-safe-area-bottom:0px]">
        <button class="btn btn-main" (click)="handleStartButtonTapped()">COMENZAR</button>
      </app-footer>
    }
    <app-menu-bottom />
  `,
})
export class ChangeAccountPage implements OnInit {
  private readonly api = inject(FacadeApi);
  private readonly ordinary = inject(OrdinaryAccount);
  private readonly alerts = inject(AlertModalController);
  private readonly account = inject(AccountQueries);
  private readonly queries = inject(QUERY_CLIENT);
  private readonly busy = inject(Busy);
  protected readonly moves = inject(Moves);

  /** The most that a simplified account may hold. */
  protected readonly top = new Loaded('ChangeAccountPage.top', async () =>
    pesos(needed((await this.api.moneyProvider.getCaps()).cashin_top)),
  );

  ngOnInit(): void {
    void this.top.load();
  }

  /** Only whom the lists have not looked at for half a year answers the questions. */
  protected handleStartButtonTapped = () =>
    this.busy.run(async () => {
      try {
        const { is_pep, has_six_months } = await this.check();
        if (!is_pep && has_six_months === true) await this.moves.open(CHANGE_ACCOUNT_SURVEY);
        else await this.ordinary.openOrdinaryRegistration();
      } catch (failure) {
        await this.alerts.fromError(failure);
      }
    });

  private async check() {
    const [{ document_number }, account] = await Promise.all([
      this.queries.ensureQueryData(this.account.userInfo()),
      this.queries.ensureQueryData(this.account.userAccount()),
    ]);
    const [names, last_names] = [account?.names ?? '', account?.last_names ?? ''];
    const answer = await this.api.registerProvider.validateList([{ document_number, names, last_names }]);
    const [person] = answer.person_list;
    if (!person) throw new NothingDone();
    return person;
  }
}
