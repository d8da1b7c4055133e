import { Component, computed, inject, input, signal } from '@angular/core';
import { WebviewController } from '@core/browser/webview.controller';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import { COMMUNITIES, type MARKETPLACE, type MarketplaceParams } from '@core/navigation/pages/communities';
import { ModalProvider } from '@core/overlays/modal.provider';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { AccountQueries } from '@core/query/account.queries';
import { QUERY_CLIENT } from '@core/query/query';
import { KeepAlive } from '@core/session/keep-alive';
import { Vaults } from '@flows/vaults/vaults';
import type { ViewDidLeave, ViewWillEnter } from '@ionic/angular';
import { IonContent } from '@ionic/angular/ion-content';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { CommunityGoalCreateComponent } from './community-goal-create.component';
import { type MarketplaceOrderMessage, readOrder } from './order-message';
import { orderPage } from './order-page';

/** The order page of a community's partner. What is ordered there becomes a goal of the community. */
@Component({
  selector: 'app-community-marketplace',
  imports: [IonContent, TavloHeaderComponent],
  template: `
    <tavlo-header title="COMUNIDADES" (back)="backToCommunityDetails()" />
    <ion-content [scrollY]="false">
      @if (frame(); as address) {
        <iframe
          #page
          title="Marketplace"
          class="size-full border-0"
          sandbox="allow-forms allow-popups allow-same-origin allow-scripts"
          [src]="address"
          (load)="connect(page)"
        ></iframe>
      }
    </ion-content>
  `,
})
export class CommunityMarketplacePage implements Takes<typeof MARKETPLACE>, ViewDidLeave, ViewWillEnter {
  private readonly webview = inject(WebviewController);
  private readonly account = inject(AccountQueries);
  private readonly queries = inject(QUERY_CLIENT);
  private readonly modals = inject(ModalProvider);
  private readonly alerts = inject(AlertModalController);
  private readonly vaults = inject(Vaults);
  private readonly moves = inject(Moves);
  private readonly keepAlive = new KeepAlive(180);

  readonly special = input(undefined, { transform: json<MarketplaceParams> });

  private readonly address = signal<URL | undefined>(undefined);
  protected readonly frame = computed(() => {
    const address = this.address();
    return address && this.webview.sanitizeUrl(address.href);
  });
  /** Our end of the line to the order page. */
  private port?: MessagePort;

  constructor() {
    onPageBack(() => this.backToCommunityDetails());
  }

  async ionViewWillEnter(): Promise<void> {
    const { community } = this.special() ?? {};
    if (!community) return void this.moves.toRoot(COMMUNITIES, {}, 'back');
    this.keepAlive.start();
    try {
      const uid = await this.queries.ensureQueryData(this.account.userId());
      this.address.set(orderPage(community, uid));
    } catch (failure) {
      await this.alerts.fromError(failure);
    }
  }

  ionViewDidLeave(): void {
    this.keepAlive.stop();
    this.port?.close();
    this.address.set(undefined);
  }

  /** Each page that loads in the frame gets a line of its own, and only when it is the partner's. */
  protected connect({ contentWindow, src }: HTMLIFrameElement): void {
    const address = this.address();
    if (!address || !src) return;
    this.port?.close();
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = ({ data }) => void this.order(readOrder(data));
    contentWindow?.postMessage('port', address.origin, [port2]);
    this.port = port1;
  }

  private readonly order = oneAtATime(async (data?: MarketplaceOrderMessage) => {
    if (!data) return;
    const { community } = this.special()!;
    const form = await this.modals.present({
      component: CommunityGoalCreateComponent,
      componentProps: { data, community },
    });
    await form.onDidDismiss();
  });

  protected backToCommunityDetails(): Promise<boolean> {
    const { community } = this.special() ?? {};
    return community ? this.vaults.returnTo(community, true) : this.moves.toRoot(COMMUNITIES, {}, 'back');
  }
}
