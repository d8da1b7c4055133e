import { Component, computed, inject, type OnInit, signal } from '@angular/core';
import { type InboxItem, InboxStatus, InboxType } from '@core/backend/account/home.types';
import type { CostQuote } from '@core/backend/money/cost-quote';
import { Operation } from '@core/backend/money/operation';
import { WebviewController } from '@core/browser/webview.controller';
import { Tracker } from '@core/device/tracker';
import { formatDate } from '@core/format/dates';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { appLink } from '@core/navigation/app-link';
import { DeepLinkService } from '@core/navigation/deep-link.service';
import { Moves } from '@core/navigation/moves';
import { INBOX_PIN } from '@core/navigation/pages/home';
import { INVITE } from '@core/navigation/pages/savings';
import { Busy } from '@core/overlays/busy';
import { Loaded } from '@core/query/loaded';
import { SendMoneyCostStrategy } from '@flows/steps/send-money-cost.strategy';
import { CostResumeController } from '@flows/steps/step.controllers';
import { IonContent } from '@ionic/angular/ion-content';
import close from '@phosphor-icons/core/regular/x.svg' with { loader: 'text' };
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { EmptyStateComponent } from '@ui/page/empty-state.component';
import { FailureStateComponent } from '@ui/page/failure-state.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { SkeletonComponent } from '@ui/page/skeleton.component';
import { Inbox } from './inbox';

const isRequest = ({ inbox_type_id }: InboxItem) => inbox_type_id === InboxType.request;

/** What other customers ask of this one, and what is new. The home opens it as a modal. */
@Component({
  selector: 'app-modal-notifications',
  hostDirectives: [OwnModalDirective],
  imports: [
    EmptyStateComponent,
    FailureStateComponent,
    IconComponent,
    IonContent,
    SkeletonComponent,
    TavloHeaderComponent,
  ],
  templateUrl: './modal-notifications.page.html',
})
export class ModalNotificationsPage implements OnInit {
  private readonly inbox = inject(Inbox);
  private readonly busy = inject(Busy);
  private readonly costs = inject(CostResumeController);
  private readonly moves = inject(Moves);
  private readonly overlay = inject(OwnModalDirective);
  private readonly tracker = inject(Tracker);
  private readonly alerts = inject(AlertModalController);
  private readonly links = inject(DeepLinkService);
  private readonly webview = inject(WebviewController);

  protected readonly notifications = new Loaded('ModalNotificationsPage.notifications', () =>
    this.inbox.items(),
  );
  protected readonly isSolicitud = signal(true);
  protected readonly shown = computed(() =>
    this.notifications.value()?.filter((item) => isRequest(item) === this.isSolicitud()),
  );

  protected readonly dateOf = ({ date }: InboxItem) => formatDate(date, 'MMM DD, H:mm');
  protected readonly icons = { close };

  ngOnInit(): void {
    void this.notifications.load();
  }

  protected async tap(isSolicitud: boolean): Promise<void> {
    const tab = isSolicitud ? 'Request' : 'The_Last';
    this.tracker.track({ analytics: `Select_Notifications_${tab}` });
    this.isSolicitud.set(isSolicitud);
    await this.busy.run(this.notifications.load);
  }

  protected back = () => this.overlay.dismiss() ?? this.moves.back();

  protected async invitarAmigo(): Promise<void> {
    await this.overlay.dismiss();
    await this.moves.open(INVITE);
  }

  protected async acceptRequest(notification: InboxItem): Promise<void> {
    const { amount, user_name = '' } = notification.metadata;
    await this.overlay.dismiss();
    const accepted = await this.costs.openModal<CostQuote>({
      pageTitle: 'ENVIAR',
      operationId: Operation.P2P_APP,
      amount: Number(amount),
      operationName: 'enviar',
      originName: user_name,
      strategy: SendMoneyCostStrategy,
    });
    if (!accepted) return;
    const special = { notification, flowType: 'accept', costs: accepted.costs } as const;
    await this.moves.open(INBOX_PIN, { special });
  }

  protected async cancelRequest(notification: InboxItem): Promise<void> {
    await this.overlay.dismiss();
    await this.moves.open(INBOX_PIN, { special: { notification, flowType: 'cancel' } });
  }

  /** It goes at once; what has come meanwhile follows. */
  protected async notificationAction(item: InboxItem): Promise<void> {
    this.notifications.value.update((items) => items?.filter((one) => one !== item));
    await this.inbox.settle(item, InboxStatus.read);
    await this.notifications.load();
  }

  /** Read is what has opened. */
  protected async verMas(item: InboxItem): Promise<void> {
    const url = item.metadata.url!;
    const link = appLink(url);
    try {
      if (!link) await this.webview.open(url, '_system');
      else if (await this.links.exec(link.path, { queryParams: link.params })) await this.overlay.dismiss();
      else throw new Error(`No page for ${url}`);
    } catch (failure) {
      return void (await this.alerts.fromError(failure));
    }
    await this.notificationAction(item);
  }
}
