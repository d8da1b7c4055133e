import { inject, Injectable } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { VaultId } from '@core/backend/savings/pocket.types';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { AlertService, CLOSE } from '@core/messages/alert.service';
import { Moves } from '@core/navigation/moves';
import type { Page } from '@core/navigation/page';
import { WEBVIEW } from '@core/navigation/pages/home';
import { Busy } from '@core/overlays/busy';

/** The way to the crypto partner's own page, where a customer is registered whose community waits for it. */
@Injectable({ providedIn: 'root' })
export class PartnerGate {
  private readonly api = inject(FacadeApi);
  private readonly texts = inject(AlertService);
  private readonly alerts = inject(AlertModalController);
  private readonly busy = inject(Busy);
  private readonly moves = inject(Moves);

  /** The partner's page leads back to `returnTo`. */
  open = (vault: VaultId, returnTo: Page): Promise<void> =>
    this.texts.present({
      cssClass: 'alert-community--banexcoin',
      header: 'Consulta o corrige tu registro Banexcoin',
      message:
        'Tu comunidad aún no está activa, puedes dirigirte a Banexcoin para consultar o realizar ajustes en tu registro.',
      buttons: [
        CLOSE,
        { text: 'IR A BANEXCOIN', role: 'ok', handler: () => void this.goToPartner(vault, returnTo) },
      ],
    });

  private async goToPartner(pocket_id: VaultId, returnTo: Page): Promise<void> {
    try {
      const answer = await this.busy.run(async () => {
        const ip = await this.api.publicIp.getIpAddress();
        return this.api.thirdpartyProvider.getHandshake({ timestamp: String(Date.now()), ip, pocket_id });
      });
      if (!answer) return;
      await this.moves.open(WEBVIEW, {
        isBanexCoin: true,
        webViewBanexCoin: answer.redirect_url,
        returnTo: `/${returnTo.address}`,
      });
    } catch (failure) {
      await this.alerts.fromError(failure);
    }
  }
}
