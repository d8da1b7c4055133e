import { Component, computed, inject, input, signal } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { OutsidePage } from '@core/browser/outside-page';
import { secureAddress } from '@core/browser/secure-address';
import { FacadeDevice } from '@core/device/facade-device';
import { AlertService } from '@core/messages/alert.service';
import { captureException } from '@core/native/error-tracking';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { COMMUNITIES } from '@core/navigation/pages/communities';
import { WEBVIEW } from '@core/navigation/pages/home';
import { HOME } from '@core/navigation/pages/roots';
import { KeepAlive } from '@core/session/keep-alive';
import type { ViewDidEnter, ViewDidLeave, ViewWillEnter } from '@ionic/angular';
import { IonContent } from '@ionic/angular/ion-content';
import { NavController } from '@ionic/angular/nav-controller';
import lock from '@phosphor-icons/core/fill/lock-simple-fill.svg' with { loader: 'text' };
import cross from '@phosphor-icons/core/regular/x.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';

/** What a failure is called where errors are reported. */
const FAILURES: Record<string, string | undefined> = {
  browser: 'WebviewPagePage.openBrowserOutside',
  'in-app': 'WebviewPagePage.openInAppBrowserWebView',
};

const isThere = (text?: string) => text !== undefined || undefined;

/** Stands behind an outside page, or shows it in a frame, and leaves when that page ends. */
@Component({
  selector: 'app-webview-page',
  imports: [IconComponent, IonContent],
  templateUrl: './webview.page.html',
  host: { '(window:message)': 'hear($event)' },
})
export class WebviewPagePage implements Takes<typeof WEBVIEW>, ViewDidEnter, ViewDidLeave, ViewWillEnter {
  private readonly api = inject(FacadeApi);
  private readonly device = inject(FacadeDevice);
  private readonly texts = inject(AlertService);
  private readonly nav = inject(NavController);
  private readonly moves = inject(Moves);
  private readonly keepAlive = new KeepAlive(60);
  protected readonly lock = lock;
  protected readonly cross = cross;

  readonly typeOfWebView = input<(typeof WEBVIEW.given & {})['typeOfWebView']>();
  readonly urlToOpen = input<string>();
  /** Counts when it is there, whatever it says. */
  readonly isBanexCoin = input(undefined, { transform: isThere });
  readonly webViewBanexCoin = input<string>();
  readonly returnTo = input<string>();

  protected readonly isFramed = computed(() => !!this.typeOfWebView()?.startsWith('iframe'));
  protected readonly framed = signal<URL | undefined>(undefined);
  protected readonly frame = computed(() => {
    const address = this.framed();
    return address && this.device.webviewContoller.sanitizeUrl(address.href);
  });

  ionViewWillEnter(): void {
    this.keepAlive.start();
  }

  async ionViewDidEnter(): Promise<void> {
    try {
      await this.open();
    } catch (failure) {
      captureException(FAILURES[this.typeOfWebView() ?? ''] ?? 'WebviewPagePage.open', failure);
      await this.texts.tellFailure(failure);
      // A frame has a bar to leave by; any other page would stay blank.
      if (!this.isFramed()) await this.closeWebViewPage();
    }
  }

  ionViewDidLeave(): void {
    this.keepAlive.stop();
  }

  protected async closeWebViewPage(): Promise<void> {
    const returnTo = this.returnTo()?.startsWith('/') ? this.returnTo() : undefined;
    if (this.isBanexCoin() && (this.urlToOpen() || !returnTo)) {
      await this.moves.toRoot(COMMUNITIES);
    } else {
      await this.nav.navigateBack(returnTo ?? `/${HOME.address}`);
    }
  }

  protected hear({ origin }: MessageEvent): void {
    if (this.typeOfWebView() === 'iframe' && origin === this.framed()?.origin) void this.closeWebViewPage();
  }

  private async open(): Promise<void> {
    const type = this.typeOfWebView();
    if (type === 'iframe-handshake') {
      const handshake = () => this.api.thirdpartyProvider.getHandshake({ handshake_type_id: 2 });
      const answer = await this.device.loadingProvider.during(handshake);
      return this.showFrame(answer.redirect_url);
    }
    const address = type ? this.urlToOpen() : this.webViewBanexCoin();
    if (type === 'iframe') return this.showFrame(address);
    if (!address) return this.closeWebViewPage();
    const isHere = this.moves.here();
    const page = await this.openInFront(address);
    // A link may have led elsewhere behind it.
    page.on('exit', () => void (isHere() && this.closeWebViewPage()));
  }

  private openInFront(address: string): Promise<OutsidePage> {
    const { appbrowserProvider, webviewContoller } = this.device;
    switch (this.typeOfWebView()) {
      case 'browser':
        return appbrowserProvider.present(address, {}, false, '_system');
      case 'in-app':
        return appbrowserProvider.present(address);
      default:
        return webviewContoller.open(address);
    }
  }

  private showFrame(address?: string): void {
    if (address) this.framed.set(new URL(secureAddress(address)));
  }
}
