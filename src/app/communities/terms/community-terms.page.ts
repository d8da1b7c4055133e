import { Component, computed, inject, input, linkedSignal, type OnInit, signal } from '@angular/core';
import { NothingSaid } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { type VaultRecord, VaultType } from '@core/backend/savings/pocket.types';
import { AlertService } from '@core/messages/alert.service';
import { cancel } from '@core/messages/alerts/alert-options';
import { Changes } from '@core/messages/changes';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { flag, json } from '@core/navigation/page-params';
import { COMMUNITIES, type COMMUNITY_TERMS, CREDIT_APPLICATION } from '@core/navigation/pages/communities';
import { HOME } from '@core/navigation/pages/roots';
import { Loaded } from '@core/query/loaded';
import { QUERY_CLIENT } from '@core/query/query';
import { moneyMoved } from '@core/query/query-keys';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';
import { CheckboxComponent } from '@ui/choice/checkbox.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { SafeHtmlDirective } from '@ui/rich-text/safe-html.directive';
import { CommunityHeadingComponent } from '../community-heading.component';
import { FundLogoComponent } from '../fund-logo.component';

/** Came in the middle of a payment, and leads back to it. */
const CHANGED_ON_THE_WAY = 'CAMBIO_TERMINOS_RETIRO_RETIPAGO';
const CHANGED = ['CAMBIO_TERMINOS', CHANGED_ON_THE_WAY];

/** The terms of a community: to read them, to join with them, or to answer new ones. */
@Component({
  selector: 'app-community-terms',
  imports: [
    CheckboxComponent,
    CommunityHeadingComponent,
    ContentComponent,
    FooterComponent,
    FundLogoComponent,
    SafeHtmlDirective,
    TavloHeaderComponent,
    WaitingComponent,
  ],
  templateUrl: './community-terms.page.html',
})
export class CommunityTermsPage implements Takes<typeof COMMUNITY_TERMS>, OnInit {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  private readonly queries = inject(QUERY_CLIENT);
  private readonly changes = inject(Changes);
  private readonly texts = inject(AlertService);
  private readonly moves = inject(Moves);
  private readonly storage = inject(StorageProvider);

  readonly community = input(undefined, { transform: json<VaultRecord> });
  readonly action = input<string>();
  readonly vault_id = input<string>();
  readonly isRegister = input(false, { transform: flag });
  /** The crypto partner gets the customer's data too. */
  readonly isBanexCoin = input(false, { transform: flag });

  protected readonly isJoining = computed(() => this.action() === 'NO_TIENE_COFRES');
  protected readonly isChanged = computed(() => CHANGED.includes(this.action() ?? ''));
  protected readonly terms = new Loaded('CommunityTermsPage.getTerms', async () => {
    const { term_conditions } = await this.pockets.getTerminosCofre(this.community()!);
    // Nothing to agree to: they have been lost somewhere.
    if (term_conditions === '') throw new NothingSaid();
    return term_conditions ?? '';
  });

  /** Nobody accepts what they could not read. */
  protected readonly isReadable = computed(() => this.terms.value() !== undefined);

  protected readonly acceptsTerms = signal(false);
  protected readonly acceptsData = signal(false);
  protected readonly sharesData = signal(false);
  protected readonly acceptsChange = linkedSignal(() => this.isReadable());
  /** While the customer is asked whether they really do. */
  protected readonly isRefusing = signal(false);

  constructor() {
    onPageBack(() => this.leave());
  }

  ngOnInit(): void {
    void this.terms.load();
  }

  protected async join(community: VaultRecord): Promise<void> {
    const { type_vault, vault_id } = community;
    if (type_vault === VaultType.CREDIT) {
      await this.storage.set(StorageKeys.CommunityToJoin, community);
      return void (await this.moves.open(CREDIT_APPLICATION));
    }
    const next = () => (this.isRegister() ? this.goHome() : this.moves.toRoot(COMMUNITIES));
    const joined = await this.changes.make(
      () =>
        this.pockets.activarCofre({
          vault_id,
          accept_terms_data: this.acceptsData(),
          accept_terms_vault: this.acceptsTerms(),
          image_vault: null,
          name_vault: null,
        }),
      {
        where: 'CommunityTermsPage.activarCofre',
        advice: 'Mira en tus comunidades si ya haces parte antes de intentarlo de nuevo.',
        look: next,
      },
    );
    void moneyMoved(this.queries);
    if (joined) await next();
  }

  protected async refuse(community: VaultRecord): Promise<void> {
    this.isRefusing.set(true);
    const alert = await this.texts.open(
      this.texts.text('abandonar-cambio-terminos-cofre', {
        header: `¿Estás seguro de no aceptar el nuevo tratamiento de datos, términos y condiciones del cofre ${community.name_vault}?`,
        backdropDismiss: false,
        buttons: [cancel('Volver'), { text: 'Confirmar', role: 'refuse' }],
      }),
    );
    const { role } = await alert.onDidDismiss();
    this.isRefusing.set(false);
    if (role === 'refuse') await this.answer(community, 0);
  }

  /** Whoever refuses leaves the community, and gets their money back. */
  protected async answer({ vault_id }: VaultRecord, accept: 0 | 1): Promise<void> {
    const next = () =>
      this.action() === CHANGED_ON_THE_WAY ? this.moves.back(COMMUNITIES) : this.moves.toRoot(COMMUNITIES);
    const answered = await this.changes.make(() => this.pockets.acceptTermConditions({ vault_id, accept }), {
      where: 'CommunityTermsPage.answer',
      advice: 'Mira cómo quedó en tus comunidades antes de intentarlo de nuevo.',
      refused: () => this.texts.show('error:cofres:default'),
      look: next,
    });
    void moneyMoved(this.queries);
    if (answered) await next();
  }

  protected leave = () => (this.isRegister() ? this.goHome('back') : this.moves.back(COMMUNITIES));
  private goHome = (direction?: 'back') => this.moves.toRoot(HOME, { validateEmail: false }, direction);
}
