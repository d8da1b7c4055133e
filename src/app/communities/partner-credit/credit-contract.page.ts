import { Component, computed, inject, input, type OnInit, signal } from '@angular/core';
import { NothingSaid } from '@core/backend/client/failure';
import { withText } from '@core/backend/client/readers';
import { FacadeApi } from '@core/backend/facade-api';
import { type VaultRecord, VaultType } from '@core/backend/savings/pocket.types';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Changes } from '@core/messages/changes';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { COMMUNITIES, type CREDIT_CONTRACT, PARTNER_CREDIT } from '@core/navigation/pages/communities';
import { HomeQueries } from '@core/query/home.queries';
import { Loaded } from '@core/query/loaded';
import { QUERY_CLIENT } from '@core/query/query';
import { moneyMoved } from '@core/query/query-keys';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';
import { AcceptListComponent } from '@flows/loans/accept-list.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { MoneyComponent } from '@ui/money/money.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { SafeHtmlDirective } from '@ui/rich-text/safe-html.directive';
import { withAddresses } from './contract-links';
import { CreditOffer } from './credit-offer';

/** How much the partner lends, and the contract that makes the customer a member. */
@Component({
  selector: 'app-rirur-terms',
  imports: [
    AcceptListComponent,
    ContentComponent,
    FooterComponent,
    MoneyComponent,
    SafeHtmlDirective,
    WaitingComponent,
    TavloHeaderComponent,
  ],
  template: `
    <tavlo-header
      title="CUPO RIRUR"
      secondButtonType="close"
      (back)="moves.back(communities)"
      (secondAction)="offers.leave()"
    />
    <app-content>
      <img src="assets/images/rirur/logo-rirur-hz.svg" alt="RIRUR" class="mx-auto h-10" />
      @if (offer.value(); as offer) {
        <section class="mt-6 card p-5 text-center">
          <p class="text-ink-soft">El cupo que tenemos para ti es de:</p>
          <p
            class="my-1 text-figure"
            [appMoney]="offer.total_quota"
            [brief]="true"
            [style.color]="community()?.first_color_vault"
          ></p>
          <p class="text-note text-balance text-ink-soft">
            El cupo estará disponible en cuanto <b>aceptes el contrato.</b>
          </p>
        </section>
        <div class="mt-6 text-note text-ink-soft" [safeHtml]="content()"></div>
      } @else {
        <app-waiting class="mt-6" [for]="offer" />
      }
    </app-content>
    @if (offer.value() && !hideFooter()) {
      <app-footer>
        <app-accept-list [statements]="statements" (accept)="accept()">Aceptar</app-accept-list>
      </app-footer>
    }
  `,
})
export class RirurTermsPage implements Takes<typeof CREDIT_CONTRACT>, OnInit {
  private readonly credits = inject(FacadeApi).creditProvider;
  private readonly home = inject(HomeQueries);
  private readonly queries = inject(QUERY_CLIENT);
  private readonly storage = inject(StorageProvider);
  private readonly changes = inject(Changes);
  private readonly alerts = inject(AlertModalController);
  protected readonly offers = inject(CreditOffer);
  protected readonly moves = inject(Moves);

  readonly hideFooter = input<string>();

  protected readonly communities = COMMUNITIES;
  protected readonly statements = [
    'He leído y acepto el contrato de préstamo rotativo y la Declaración de aceptación del contrato.',
  ];
  protected readonly community = signal<VaultRecord | undefined>(undefined);
  protected readonly offer = new Loaded('RirurTermsPage.ngOnInit', async () => {
    const { vault_id } = this.community()!;
    const [contract, quota] = await Promise.all([
      this.credits.getContract({ vault_id }),
      this.credits.getTotalQuota({ vault_id }),
    ]);
    const { agreement_id, content } = withText(contract, 'content');
    // There is nothing to accept, or nobody knows how much it lends.
    if (!agreement_id || !content.trim() || quota?.total_quota == null) throw new NothingSaid();
    return { agreement_id, content, ...quota };
  });
  protected readonly content = computed(() => withAddresses(this.offer.value()?.content ?? ''));

  async ngOnInit(): Promise<void> {
    this.community.set(await this.offers.read());
    if (this.community()) await this.offer.load();
    else await this.offers.leave();
  }

  protected async accept(): Promise<void> {
    const { vault_id } = this.community()!;
    const { agreement_id } = this.offer.value()!;
    const accepted = await this.changes.make(
      async () => {
        await this.credits.acceptAgreement({ vault_id, agreement_id });
        // Who is a member now finds the community among their own, at the latest in the list of them.
        return this.queries.fetchQuery(this.home.vaults()).catch(() => []);
      },
      {
        where: 'RirurTermsPage.acceptContract',
        advice: 'Mira en tus comunidades si ya haces parte antes de intentarlo de nuevo.',
        refused: this.alerts.fromLender,
        look: () => this.moves.toRoot(COMMUNITIES),
      },
    );
    if (!accepted) return;
    void moneyMoved(this.queries);
    const lenders = accepted.answer.filter(({ type_vault }) => type_vault === VaultType.CREDIT);
    const joined = lenders.find((one) => one.vault_id === vault_id) ?? lenders[0];
    if (joined) await this.storage.set(StorageKeys.Community, joined);
    await this.moves.toRoot(joined ? PARTNER_CREDIT : COMMUNITIES);
  }
}
