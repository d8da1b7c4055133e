import { inject, Injectable } from '@angular/core';
import { type BazarLanding, LandingType } from '@core/backend/partners/bazar.provider';
import { WebviewController } from '@core/browser/webview.controller';
import { TapticEngine } from '@core/device/taptic-engine';
import { type TapEvents, Tracker } from '@core/device/tracker';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { ModalProvider } from '@core/overlays/modal.provider';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';
import { StoredRecord } from '@core/session/stored-record';
import type { ConsentResult } from './banexcoin-onboarding.modal';

/** Browsers disagree on the path of an address whose scheme they do not know. */
const CRYPTO = /^[a-z][\w+.-]*:\/\/crypto\/?([?#]|$)/i;

/** Opens the services of the partner store, and remembers who has been there. */
@Injectable({ providedIn: 'root' })
export class BazarService {
  private readonly webview = inject(WebviewController);
  private readonly modals = inject(ModalProvider);
  private readonly alerts = inject(AlertModalController);
  private readonly taptic = inject(TapticEngine);
  private readonly tracker = inject(Tracker);
  private readonly storage = inject(StorageProvider);
  private readonly seen = new StoredRecord<Record<string, boolean>>(this.storage, StorageKeys.StoreSeen);

  /** Whether the customer has not been introduced to the store on this device. */
  isFirstTime = async (): Promise<boolean> => !(await this.seen.read())[await this.phone()];

  setBazarSeen = async (): Promise<void> => this.seen.merge({ [await this.phone()]: true });

  /** What a tap on a service does. */
  async choose(landing: BazarLanding, events: TapEvents): Promise<void> {
    this.tracker.track(events);
    void this.taptic.selection();
    try {
      await this.selectService(landing);
    } catch (failure) {
      await this.alerts.fromError(failure);
    }
  }

  /** Resolves when the partner's page is open, or the customer has declined what comes before it. */
  async selectService({ landing_type_id, url, list: { title } }: BazarLanding): Promise<void> {
    switch (landing_type_id) {
      case LandingType.BROWSER:
        return this.openBrowser(url);
      case LandingType.WEBVIEW:
        return this.openWebview(url, title);
      case LandingType.DEEPLINK_BROWSER:
      case LandingType.DEEPLINK_WEBVIEW: {
        const address = CRYPTO.test(url) && (await this.askConsent());
        if (!address) return;
        return landing_type_id === LandingType.DEEPLINK_BROWSER
          ? this.openBrowser(address)
          : this.openWebview(address, title);
      }
    }
  }

  private phone = (): Promise<string> => this.storage.get(StorageKeys.Phone);

  private openBrowser = async (url: string): Promise<void> => void (await this.webview.open(url, '_system'));

  private async openWebview(url: string, title: string): Promise<void> {
    const page = await this.webview.open(url);
    page.on('exit', () =>
      this.tracker.track({
        analytics: 'Select_Closed',
        engagement: 'Select Closed',
        social: `Select_Partner_${title.replace(' ', '')}_Close`,
        properties: { Partner: title },
      }),
    );
  }

  /** The crypto partner's page, once the customer lets the partner know their data. */
  private async askConsent(): Promise<string | undefined> {
    const { BanexcoinOnboardingComponent: component } = await import('./banexcoin-onboarding.modal');
    const modal = await this.modals.present({ component });
    const { data } = await modal.onWillDismiss<ConsentResult | undefined>();
    return data?.acepted === true ? data.url : undefined;
  }
}
