import { inject, Injectable } from '@angular/core';
import { SessionEnded } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import { WebviewController } from '@core/browser/webview.controller';
import { AlertService } from '@core/messages/alert.service';
import { captureException, captureWarning } from '@core/native/error-tracking';
import { Moves } from '@core/navigation/moves';
import type { Page } from '@core/navigation/page';
import { CHANGE_ACCOUNT, PENDING_ORDINARY } from '@core/navigation/pages/account';
import { Busy } from '@core/overlays/busy';

const PAGES: Record<number, Page | undefined> = { 0: CHANGE_ACCOUNT, 2: PENDING_ORDINARY };

/** The way from a simplified to an ordinary account. */
@Injectable({ providedIn: 'root' })
export class OrdinaryAccount {
  private readonly api = inject(FacadeApi);
  private readonly busy = inject(Busy);
  private readonly texts = inject(AlertService);
  private readonly webview = inject(WebviewController);
  private readonly moves = inject(Moves);

  /** Leads to wherever the customer stands on the way. */
  userPendingOrdinaryVertification = () =>
    this.busy.run(async () => {
      try {
        const { pending, ordinarysignupstatus_id: status } =
          await this.api.registerProvider.getRegisterStatus();
        const page = pending ? PENDING_ORDINARY : PAGES[status];
        if (page) await this.moves.open(page);
        else if (status === 3) await this.openOrdinaryRegistration();
        else await this.showStatusError();
      } catch (failure) {
        if (!(failure instanceof SessionEnded)) await this.showStatusError();
      }
    });

  /** The partner's page of the registration; any message from it closes it, and its end leads home. */
  async openOrdinaryRegistration(): Promise<void> {
    const isHere = this.moves.here();
    const url = await this.getUrlHandshake();
    if (!url) return;
    const page = await this.webview.open(url);
    // A link may have led elsewhere behind it.
    page.on('exit', () => void (isHere() && this.moves.goHome('back')));
    page.on('message', () => {
      captureWarning('Webview postMessage', { component: 'register', source: 'webview' });
      void page.close();
    });
  }

  /** The address of that page; nothing after telling why there is none. */
  private async getUrlHandshake(): Promise<string | undefined> {
    try {
      return (await this.api.thirdpartyProvider.getHandshake({ handshake_type_id: 2 })).redirect_url;
    } catch (failure) {
      captureException('RegisterProvider.getUrlHandshake', failure);
      if (!(failure instanceof SessionEnded)) await this.texts.tellFailure(failure);
      return undefined;
    }
  }

  private showStatusError = () =>
    this.texts.presentErrorAlertTryAgain(
      'Hubo un error',
      'Se ha presentado un inconveniente',
      'Volver a intenar',
    );
}
