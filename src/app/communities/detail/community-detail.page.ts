import { Component, computed, inject, input, linkedSignal } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { VaultRecord } from '@core/backend/savings/pocket.types';
import { escapeMarkup } from '@core/format/markup';
import { AlertProvider } from '@core/messages/alert.provider';
import { CLOSE } from '@core/messages/alert.service';
import { PopProvider } from '@core/messages/pop.provider';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { flag, json } from '@core/navigation/page-params';
import {
  COMMUNITIES,
  type COMMUNITY,
  COMMUNITY_ANSWERS,
  COMMUNITY_TERMS,
} from '@core/navigation/pages/communities';
import { POCKETS } from '@core/navigation/pages/savings';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { Overlays } from '@core/overlays/overlays';
import { AccountQueries } from '@core/query/account.queries';
import { HomeQueries } from '@core/query/home.queries';
import { injectQuery, QUERY_CLIENT } from '@core/query/query';
import { invalidate, QueryKeys } from '@core/query/query-keys';
import { MenuBottomComponent } from '@flows/menus/menu-bottom.component';
import { VaultColoursDirective } from '@flows/vaults/vault-colours.directive';
import type { ViewWillEnter, ViewWillLeave } from '@ionic/angular';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { CommunityOptions } from '../options/community-options';
import { Farewell } from '../options/farewell';
import type { CommunityOption } from '../options/popover-community.component';
import { DiagnosisCardComponent } from './diagnosis-card.component';
import { VaultBalanceComponent } from './vault-balance.component';
import { VaultBandComponent } from './vault-band.component';
import { VaultFeaturesComponent } from './vault-features.component';
import { VaultGoalsComponent } from './vault-goals.component';
import { kindOf } from './vault-kind';
import { VaultWaysComponent } from './vault-ways.component';

type Action = 'terminos-cofre' | 'faq-cofre' | 'abandonar-cofre';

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
export class CommunityDetailsActivePage implements Takes<typeof COMMUNITY>, ViewWillEnter, ViewWillLeave {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  private readonly account = inject(AccountQueries);
  private readonly queries = inject(QUERY_CLIENT);
  private readonly alerts = inject(AlertProvider);
  private readonly pop = inject(PopProvider);
  private readonly options = inject(CommunityOptions);
  private readonly farewell = inject(Farewell);
  private readonly overlays = inject(Overlays);
  private readonly moves = inject(Moves);

  readonly community = input(undefined, { transform: json<VaultRecord> });
  readonly action = input<string>();
  readonly isHome = input(false, { transform: flag });
  readonly isAlly = input(false, { transform: flag });
  readonly isChest = input(false, { transform: flag });

  private readonly query = injectQuery(inject(HomeQueries).vaults);
  private readonly vaults = computed(() => this.query().data);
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
  private isShown = false;

  constructor() {
    onPageBack(() => this.leave());
  }

  async ionViewWillEnter(): Promise<void> {
    this.isShown = true;
    void invalidate(this.queries, QueryKeys.HomeVaults);
    await this.askForTerms(this.community()!);
  }

  ionViewWillLeave(): void {
    this.isShown = false;
  }

  /** Again and again, until the customer has answered the new ones. */
  protected async askForTerms({ vault_id }: VaultRecord): Promise<void> {
    try {
      const user_id = await this.queries.ensureQueryData(this.account.userId());
      const isAccepted = (await this.pockets.getAcceptTerminos({ user_id, vault_id })) !== 0;
      // Over what was opened meanwhile it would lead away from below.
      if (isAccepted || !this.isShown || (await this.overlays.hasModal())) return;
    } catch {
      // The customer is asked the next time.
      return;
    }
    await this.mostrarAlertaCambioTerminos();
  }

  private mostrarAlertaCambioTerminos = (): Promise<void> =>
    this.pop.show('cambio-terminos-cofre', {
      backdropDismiss: false,
      buttons: [
        {
          text: 'LEER LOS NUEVOS TÉRMINOS Y CONDICIONES',
          cssClass: 'button-custom-terminos-accept',
          handler: () => void this.readTerms('CAMBIO_TERMINOS'),
        },
        {
          text: 'LO HARÉ EN OTRO MOMENTO',
          cssClass: 'button-custom-terminos-cancel',
          handler: () => void (this.isHome() ? this.moves.goHome() : this.moves.toRoot(COMMUNITIES)),
        },
      ],
    });

  protected readonly showOptions = oneAtATime(async () => {
    const vault = this.vault()!;
    const action = await this.options.choose(vault, this.optionsOf(vault));
    if (action === 'terminos-cofre') await this.readTerms('TIENE_COFRES');
    if (action === 'faq-cofre') await this.moves.open(COMMUNITY_ANSWERS, { community: vault });
    if (action === 'abandonar-cofre') await this.farewell.ask(vault);
  });

  private optionsOf(vault: VaultRecord): CommunityOption<Action>[] {
    const { isCommunity, isStore, canLeave, canWithdraw } = kindOf(vault);
    const title = isCommunity ? 'Abandonar comunidad' : 'Abandonar cofre';
    const refuse = canWithdraw ? undefined : () => this.explainStay(vault);
    return [
      ...(isCommunity && !isStore
        ? [{ title: 'Términos y condiciones', action: 'terminos-cofre' } as const]
        : []),
      ...(isCommunity ? [{ title: 'FAQS', action: 'faq-cofre' } as const] : []),
      ...(canLeave ? [{ title, action: 'abandonar-cofre', refuse } as const] : []),
    ];
  }

  private explainStay = ({ name_vault }: VaultRecord): Promise<void> =>
    this.alerts.alertOptions({
      header: 'No puedes abandonar la comunidad',
      message: `Comunícate con ${escapeMarkup(name_vault)} e indicales que deseas retirarte de la comunidad, ellos se encargaran de autorizar el proceso.`,
      buttons: [CLOSE],
    });

  protected async readTerms(action: 'TIENE_COFRES' | 'CAMBIO_TERMINOS'): Promise<void> {
    const community = this.vault() ?? this.community()!;
    const { vault_id } = community;
    await this.moves.open(COMMUNITY_TERMS, { community, isRegister: false, action, vault_id });
  }

  protected leave = () => this.moves.back(this.kind()?.isCommunity === false ? POCKETS : COMMUNITIES);
}
