import { Component, inject, input } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { FacadeDevice } from '@core/device/facade-device';
import { Moves } from '@core/navigation/moves';
import { flag } from '@core/navigation/page-params';
import { Busy } from '@core/overlays/busy';
import { Overlays } from '@core/overlays/overlays';
import { infoFlags } from '@core/session/info-flags';
import { StorageKeys } from '@core/session/storage.provider';
import { IonContent } from '@ionic/angular/ion-content';
import { TavloButtonComponent } from '@ui/button/button.component';

/** After a session that ended on its own, or without a connection: back to PIN entry. */
@Component({
  selector: 'app-disconnected',
  imports: [IonContent, TavloButtonComponent],
  templateUrl: './disconnected.page.html',
  host: { class: 'night bg-brand' },
})
export class DisconnectedPage {
  private readonly logins = inject(FacadeApi).loginProvider;
  private readonly device = inject(FacadeDevice);
  private readonly busy = inject(Busy);
  private readonly moves = inject(Moves);

  readonly isExpired = input(false, { transform: flag });
  /** Typed a moment ago, and not known here yet. */
  readonly phone = input<string>();

  constructor() {
    void inject(Overlays).uncover();
    this.device.idleProvider.stop();
  }

  protected insertPin = () =>
    this.busy.run(async () => {
      const storage = this.device.storageProvider;
      await storage.removeToken();
      const phone = this.phone() ?? (await storage.get(StorageKeys.Phone).catch(() => undefined));
      const check = phone ? await this.logins.checkPhone(phone) : 'refused';
      if (check === 'refused') await this.moves.toCarousel();
      // The notice of an ended session says nothing of a connection.
      if (check === 'offline' && this.isExpired()) await this.moves.toDisconnected(false);
      if (check !== 'accepted') return;
      await this.moves.toPinEntry({ visibleButtonBack: true, phone, ...(await infoFlags(storage)) });
    });
}
