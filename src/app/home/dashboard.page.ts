import {
  afterRenderEffect,
  Component,
  computed,
  DestroyRef,
  effect,
  EnvironmentInjector,
  inject,
  signal,
} from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { isMinorsCard } from '@core/backend/account/account.types';
import { stayWhenLost } from '@core/backend/client/stay-when-lost';
import { FacadeApi } from '@core/backend/facade-api';
import { FacadeDevice } from '@core/device/facade-device';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { setErrorUser } from '@core/native/error-tracking';
import { Moves } from '@core/navigation/moves';
import { CONFIRM_EMAIL } from '@core/navigation/pages/account';
import { arriveFrom } from '@core/overlays/arrive-from';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { AccountQueries } from '@core/query/account.queries';
import { HomeQueries } from '@core/query/home.queries';
import { injectQuery, QUERY_CLIENT } from '@core/query/query';
import { invalidate, QueryKeys } from '@core/query/query-keys';
import { SavingsQueries } from '@core/query/savings.queries';
import { tellBack, whenBack } from '@core/query/when-back';
import { StorageKeys } from '@core/session/storage.provider';
import { MapService } from '@flows/map/map.service';
import { MenuBottomComponent } from '@flows/menus/menu-bottom.component';
import { SideMenu } from '@flows/menus/side-menu';
import type { RefresherCustomEvent, ViewDidEnter } from '@ionic/angular';
import { IonContent } from '@ionic/angular/ion-content';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import bell from '@phosphor-icons/core/regular/bell.svg' with { loader: 'text' };
import gear from '@phosphor-icons/core/regular/gear.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { delay } from 'rxjs';
import { DeviceReport } from './device-report';
import { HomeFeedComponent } from './feed/home-feed.component';
import { DashboardHeroComponent } from './hero/dashboard-hero.component';
import { HOME_SECTIONS } from './sections/home-section';
import { HomeSectionsComponent } from './sections/home-sections.component';

/** What pulling the page down renews. */
const SHOWN = [
  QueryKeys.HomeFeed,
  QueryKeys.UserInfo,
  QueryKeys.UserAccounts,
  QueryKeys.UserTotalBalance,
  QueryKeys.UserAvailableBalance,
  QueryKeys.HomeBackground,
  QueryKeys.HomeMissions,
  QueryKeys.HomeMonthlySaving,
  QueryKeys.HomeQuibImage,
  QueryKeys.QuibInfo,
  QueryKeys.HomeCards,
  QueryKeys.Goals,
  QueryKeys.HomeVaults,
];

/** The signed-in home, from which everything else is reached. */
@Component({
  selector: 'app-dashboard',
  imports: [
    DashboardHeroComponent,
    HomeFeedComponent,
    HomeSectionsComponent,
    IconComponent,
    IonContent,
    IonRefresher,
    IonRefresherContent,
    MenuBottomComponent,
  ],
  templateUrl: './dashboard.page.html',
})
export class DashboardPage implements ViewDidEnter {
  private readonly api = inject(FacadeApi);
  private readonly device = inject(FacadeDevice);
  private readonly alerts = inject(AlertModalController);
  private readonly moves = inject(Moves);
  private readonly report = inject(DeviceReport);
  private readonly maps = inject(MapService);
  private readonly queries = inject(QUERY_CLIENT);

  private readonly userInfoQuery = injectQuery(inject(AccountQueries).userInfo);
  private readonly profile = computed(() => this.userInfoQuery().data);
  private readonly home = inject(HomeQueries);
  private readonly savings = inject(SavingsQueries);
  private readonly backgroundQuery = injectQuery(this.home.background);
  protected readonly picture = computed(() => {
    const address = this.backgroundQuery().data?.background_imagen;
    return address && `url(${JSON.stringify(address)})`;
  });
  protected readonly isDay = computed(() => this.backgroundQuery().data?.season === 'DAY');

  private wasEntered = false;
  protected readonly isNotifications = signal(false);
  /** Absent until it is known who the customer is. With each change of the profile the first one is chosen again. */
  protected readonly sections = computed(() => {
    const profile = this.profile();
    return (
      profile &&
      HOME_SECTIONS.filter(({ isForAdults }) => !isForAdults || !isMinorsCard(profile.document_type))
    );
  });
  protected readonly icons = { bell, gear };

  constructor() {
    this.device.idleProvider.startTime();
    stayWhenLost(() => {
      void this.getNotifications();
      this.renew();
    });
    whenBack(() => this.getNotifications());
    // A link that waited opens over the home, once that has been seen.
    this.device.deepLink.strategyChange
      .pipe(delay(1000), takeUntilDestroyed())
      .subscribe(() => void this.device.deepLink.resolve());

    afterRenderEffect(() => {
      this.isDay();
      this.device.statusBar.adapt();
    });
    const knowing = effect(
      () => {
        const profile = this.profile();
        if (!profile) return;
        const { email, phone_number, document_number } = profile;
        // Another one than before where the answer to its change was lost.
        void this.device.storageProvider.set(StorageKeys.Phone, phone_number);
        setErrorUser({ email, username: phone_number, phone_number, document_number });
        if (profile.email_status) return;
        // No link leads past that page, which the customer leaves by signing in anew.
        this.device.deepLink.hold();
        void this.moves.open(CONFIRM_EMAIL);
      },
      // An effect of the page itself would not run while another one covers it.
      { injector: inject(EnvironmentInjector) },
    );
    inject(DestroyRef).onDestroy(() => knowing.destroy());
  }

  /** Money may have come while another page was in front. */
  ionViewDidEnter(): void {
    if (this.wasEntered) {
      stayWhenLost(() => this.renew());
      tellBack();
    }
    this.wasEntered = true;
  }

  /** Nobody waits for these, and a failed one leaves what is shown. */
  private renew(): void {
    void this.queries.prefetchQuery(this.savings.quibInfo());
    // The sections are there before their pills are tapped.
    void this.queries.prefetchQuery(this.home.cards());
    void this.queries.prefetchQuery(this.savings.goals());
    void this.queries.prefetchQuery(this.home.vaults());
    void Promise.allSettled([this.report.send(), this.maps.checkForPointCache()]);
  }

  /** Who asks for it by hand reads why the balance is still that of before. */
  protected async refrest({ target }: RefresherCustomEvent): Promise<void> {
    const isHere = this.moves.here();
    await stayWhenLost(() =>
      Promise.allSettled([this.getNotifications(), invalidate(this.queries, ...SHOWN)]),
    );
    await target.complete();
    const balance = this.queries.getQueryState([QueryKeys.UserAvailableBalance]);
    if (balance?.error && isHere()) await this.alerts.fromError(balance.error);
  }

  protected readonly presentSideMenu = inject(SideMenu).open;

  protected readonly presentInbox = oneAtATime(async () => {
    void this.device.analytics.logEvent('Select_Notifications');
    const { ModalNotificationsPage: component } = await import('./inbox/modal-notifications.page');
    const modal = await this.device.modalProvider.present({
      component,
      cssClass: 'modal-notifications',
      backdropDismiss: false,
      ...arriveFrom('right'),
    });
    await modal.onDidDismiss();
    this.isNotifications.set(false);
  });

  private async getNotifications(): Promise<void> {
    const answer = await this.api.homeProvider.newNotification().catch(() => undefined);
    if (answer) this.isNotifications.set(answer.are_inboxes);
  }
}
