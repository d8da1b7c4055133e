import { Component, computed, inject, input, linkedSignal } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { VaultRecord } from '@core/backend/savings/pocket.types';
import { AlertService } from '@core/messages/alert.service';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { flag, json } from '@core/navigation/page-params';
import { COMMUNITIES, type COMMUNITY } from '@core/navigation/pages/communities';
import { POCKETS } from '@core/navigation/pages/savings';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { Overlays } from '@core/overlays/overlays';
import { AccountQueries } from '@core/query/account.queries';
import { HomeQueries } from '@core/query/home.queries';
import { injectQuery, QUERY_CLIENT } from '@core/query/query';
import { invalidate, QueryKeys } from '@core/query/query-keys';
import { MenuBottomComponent } from '@flows/menus/menu-bottom.component';
import { VaultColoursDirective } from '@flows/vaults/vault-colours.directive';
import type { ViewWillEnter } from '@ionic/angular';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { VaultOptions } from '../options/vault-options';
import { DiagnosisCardComponent } from './diagnosis-card.component';
import { VaultBalanceComponent } from './vault-balance.component';
import { VaultBandComponent } from './vault-band.component';
import { VaultFeaturesComponent } from './vault-features.component';
import { VaultGoalsComponent } from './vault-goals.component';
import { kindOf } from './vault-kind';
import { VaultWaysComponent } from './vault-ways.component';

/** A community that the customer has joined, or a pocket of their own. */
@Component({
  selector: 'app-community-details-active',
  imports: [
    ContentComponent,
    DiagnosisCardComponent,
    MenuBottomComponent,
    TavloHeaderComponent,
    VaultBalanceComponent,
    VaultBandComponent,
    VaultColoursDirective,
    VaultFeaturesComponent,
    VaultGoalsComponent,
    VaultWaysComponent,
  ],
  templateUrl: './community-detail.page.html',
})
export class CommunityDetailsActivePage implements Takes<typeof COMMUNITY>, ViewWillEnter {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  private readonly account = inject(AccountQueries);
  private readonly queries = inject(QUERY_CLIENT);
  private readonly texts = inject(AlertService);
  protected readonly options = inject(VaultOptions);
  private readonly overlays = inject(Overlays);
  private readonly moves = inject(Moves);

  readonly community = input(undefined, { transform: json<VaultRecord> });
  readonly action = input<string>();
  readonly isHome = input(false, { transform: flag });
  readonly isAlly = input(false, { transform: flag });
  readonly isChest = input(false, { transform: flag });

  protected readonly query = injectQuery(inject(HomeQueries).vaults);
  private readonly vaults = computed(() => this.query().data);
  /** Money may have moved since the record came. */
  protected readonly isUnknown = computed(() => this.query().isError && !this.vaults());
  /** As it was handed over, until the customer's list is there; as it was, when that could not be renewed. */
  protected readonly vault = linkedSignal<
    { given?: VaultRecord; vaults?: VaultRecord[] },
    VaultRecord | undefined
  >({
    source: () => ({ given: this.community(), vaults: this.vaults() }),
    computation: ({ given, vaults }, before) => {
      if (!vaults) return before?.source.given === given ? before?.value : given;
      return vaults.find(({ vault_id }) => String(vault_id) === String(given?.vault_id));
    },
  });
  protected readonly kind = computed(() => {
    const vault = this.vault();
    return vault && kindOf(vault);
  });

  constructor() {
    onPageBack(() => this.leave());
  }

  ionViewWillEnter(): void {
    void this.renew();
    void this.askForTerms(this.community()!);
  }

  /** Nothing is left to see of one that the customer has left on another phone. */
  private async renew(): Promise<void> {
    const isHere = this.moves.here();
    await invalidate(this.queries, QueryKeys.HomeVaults);
    if (isHere() && !this.vault()) await this.leave();
  }

  /** Again and again, until the customer has answered the new ones. */
  protected async askForTerms({ vault_id }: VaultRecord): Promise<void> {
    const isHere = this.moves.here();
    try {
      const user_id = await this.queries.ensureQueryData(this.account.userId());
      const isAccepted = (await this.pockets.getAcceptTerminos({ user_id, vault_id })) !== 0;
      // Over what was opened meanwhile it would lead away from below.
      if (isAccepted || !isHere() || (await this.overlays.hasModal())) return;
    } catch {
      // The customer is asked the next time.
      return;
    }
    await this.mostrarAlertaCambioTerminos();
  }

  private mostrarAlertaCambioTerminos = (): Promise<void> =>
    this.texts.show('cambio-terminos-cofre', {
      backdropDismiss: false,
      buttons: [
        {
          text: 'LEER LOS NUEVOS TÉRMINOS Y CONDICIONES',
          cssClass: 'button-custom-terminos-accept',
          handler: () => void this.options.readTerms(this.vault() ?? this.community()!, 'CAMBIO_TERMINOS'),
        },
        {
          text: 'LO HARÉ EN OTRO MOMENTO',
          cssClass: 'button-custom-terminos-cancel',
          handler: () => void (this.isHome() ? this.moves.goHome() : this.moves.toRoot(COMMUNITIES)),
        },
      ],
    });

  protected showOptions = oneAtATime(() => this.options.show(this.vault()!));

  /** The pockets may be gone from below: the page that shows one is the same as for communities. */
  protected leave = () =>
    this.isChest() && !this.isHome() ? this.moves.returnTo(POCKETS) : this.moves.back(COMMUNITIES);
}
