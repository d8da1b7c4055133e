import { inject, Injectable } from '@angular/core';
import { BanexcoinStatus } from '@core/backend/partners/cripto-banexcoin.service';
import { WebviewController } from '@core/browser/webview.controller';
import { PermissionModalProvider } from '@core/device/permission-modal.provider';
import { Moves } from '@core/navigation/moves';
import { CRYPTO_PENDING, CRYPTO_WAITING } from '@core/navigation/pages/communities';

const DECIDED: readonly number[] = [BanexcoinStatus.PENDING, BanexcoinStatus.REJECTED];

/** The crypto partner's own page, which takes a picture of the customer. */
@Injectable({ providedIn: 'root' })
export class PartnerRegistration {
  private readonly permissions = inject(PermissionModalProvider);
  private readonly webview = inject(WebviewController);
  private readonly moves = inject(Moves);

  /** With what the partner has said of the customer before. */
  async open(url: string, status: number): Promise<void> {
    const isHere = this.moves.here();
    if (!(await this.permissions.requestCameraPermission())) return;
    const page = await this.webview.open(url);
    let shown: Promise<unknown> | undefined;
    page.on('message', ({ data }) => {
      if ((data['payload'] as { value?: unknown } | undefined)?.value !== 'success') return;
      // A link may have led elsewhere behind it, or the end of the session.
      if (isHere()) shown ??= this.moves.open(CRYPTO_WAITING);
      void page.close();
    });
    page.on('exit', () => {
      const isAwaited = !!shown || isHere();
      if (isAwaited && !DECIDED.includes(status))
        void Promise.resolve(shown).then(() => this.moves.open(CRYPTO_PENDING));
    });
  }
}
