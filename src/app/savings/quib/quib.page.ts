/*
 * Runs the page of the piggy from two sources: the shared quibInfo query and a list of missions
 * that the page loads for itself. Creating the page loads the missions, while each entry marks the
 * shared query as outdated; pull to refresh does both. Editing opens a modal and, once it closes,
 * invalidates the picture used at home. Sharing fetches the picture, paints it on white through
 * portraitOf and hands it to the device. Failures of sharing and of swapping a mission end in an
 * alert.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { stayWhenLost } from '@core/backend/client/stay-when-lost';
import { FacadeApi } from '@core/backend/facade-api';
import type { MissionRecord } from '@core/backend/savings/quib.types';
import { FacadeDevice } from '@core/device/facade-device';
import { Sharing } from '@core/device/sharing';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import { REWARDS } from '@core/navigation/pages/savings';
import { Busy } from '@core/overlays/busy';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { Loaded } from '@core/query/loaded';
import { injectQuery, QUERY_CLIENT } from '@core/query/query';
import { invalidate, QueryKeys } from '@core/query/query-keys';
import { SavingsQueries } from '@core/query/savings.queries';
import { FeedComponent } from '@flows/feed/feed.component';
import { MenuBottomComponent } from '@flows/menus/menu-bottom.component';
import type { RefresherCustomEvent, ViewWillEnter } from '@ionic/angular';
import { IonContent } from '@ionic/angular/ion-content';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import gift from '@phosphor-icons/core/bold/gift-bold.svg' with { loader: 'text' };
import { HeaderTransparentComponent } from '@ui/header/header-transparent.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { RetryComponent } from '@ui/page/retry.component';
import { WaitingComponent } from '@ui/page/waiting.component';
import { NumeroPipe } from '@ui/pipes/numero.pipe';
import { portraitOf } from './portrait';
import { isWelcomeWanted, QuibWelcomeComponent } from './quib-welcome.component';
import { RingComponent } from './ring.component';

/** The piggy at home: how far it has come, what its points buy, and the missions that bring more. */
@Component({
  selector: 'app-quib',
  imports: [
    FeedComponent,
    HeaderTransparentComponent,
    IconComponent,
    IonContent,
    IonRefresher,
    IonRefresherContent,
    MenuBottomComponent,
    NumeroPipe,
    QuibWelcomeComponent,
    RetryComponent,
    RingComponent,
    TavloHeaderComponent,
    WaitingComponent,
  ],
  templateUrl: './quib.page.html',
})
export class QuibPage implements ViewWillEnter {
  private readonly quib = inject(FacadeApi).quibProvider;
  private readonly device = inject(FacadeDevice);
  private readonly sharing = inject(Sharing);
  private readonly alerts = inject(AlertModalController);
  private readonly busy = inject(Busy);
  private readonly moves = inject(Moves);
  private readonly queries = inject(QUERY_CLIENT);
  protected readonly info = injectQuery(inject(SavingsQueries).quibInfo);

  protected readonly gift = gift;
  /**
   * Storage is read once, when the page is created. A later change there does not move this
   * signal; it has to be set to take the welcome away.
   */
  protected readonly activeQuibWelcome = signal(isWelcomeWanted());
  /**
   * Undefined until the query has data, which is different from a balance of 0.
   */
  protected readonly points = computed(() => this.info().data?.points);
  protected readonly missions = new Loaded('QuibPage.missions', () => this.quib.getMissions());

  constructor() {
    void this.device.analytics.trackScreen('PaginaMisiones');
    void this.missions.load();
    onPageBack(() => this.onNavigationBack());
  }

  ionViewWillEnter(): void {
    // Ionic keeps a page alive below the ones opened over it, so coming back does not run the
    // constructor again. This hook runs on each entry and brings in points that were spent or
    // earned meanwhile.
    void invalidate(this.queries, QueryKeys.QuibInfo);
  }

  protected async doRefresh({ target }: RefresherCustomEvent): Promise<void> {
    // Both run side by side, and the refresher is told to finish only after the two are done, so
    // its spinner covers the slower one.
    await Promise.all([this.missions.load(), invalidate(this.queries, QueryKeys.QuibInfo)]);
    await target.complete();
  }

  protected readonly presentModal = oneAtATime(async () => {
    void this.device.analytics.logEvent('Select_Edit_My_Quib');
    // The editor's code is imported when it is first wanted and does not weigh on opening this
    // page.
    const { CustomPage: component } = await import('./editor/custom.page');
    const editor = await this.device.modalProvider.present({ component });
    // The picture can be outdated only once the editor is closing, so the invalidation waits for
    // it. It runs however the editor was closed, with or without a change.
    await editor.onWillDismiss();
    await invalidate(this.queries, QueryKeys.HomeQuibImage);
  });

  protected readonly share = oneAtATime(async () => {
    void this.device.analytics.logEvent('Select_Share_My_Quib');
    try {
      // The address is fetched first and then painted on white, both under the busy state, which
      // is over before the sharing starts. An empty address makes portraitOf throw its readable
      // error, which lands in the catch below.
      const picture = await this.busy.run(async () =>
        portraitOf(this.device.utilsProvider, await stayWhenLost(() => this.quib.getUserQuibPng())),
      );
      // A rejected share becomes false here and so raises no alert; the catch below is left with
      // failures of the picture and of the backend calls.
      if (picture) await this.sharing.sharePng(picture, 'quib').catch(() => false);
      if (picture) await this.quib.share();
    } catch (failure) {
      await this.alerts.fromError(failure);
    }
  });

  /** Another mission in its place. */
  protected async reloadItem({ mission_id }: MissionRecord): Promise<void> {
    try {
      // With finally the missions are loaded again whether the swap worked or was refused, so the
      // list shows what the backend now holds. A refusal still passes through to the alert.
      await this.busy.run(() => this.quib.getReloadMission(mission_id).finally(this.missions.load));
    } catch (failure) {
      await this.alerts.fromError(failure);
    }
  }

  protected redem(): void {
    void this.device.analytics.logEvent('Select_Redeem_Points');
    void this.moves.open(REWARDS);
  }

  protected onNavigationBack = () => this.moves.back();
}
