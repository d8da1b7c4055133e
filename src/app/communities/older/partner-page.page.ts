import { Component, inject, input, type OnInit } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import type { VaultRecord } from '@core/backend/savings/pocket.types';
import { AppbrowserProvider } from '@core/browser/appbrowser.provider';
import { WebviewController } from '@core/browser/webview.controller';
import { Moves } from '@core/navigation/moves';
import { json } from '@core/navigation/page-params';
import { COMMUNITIES } from '@core/navigation/pages/communities';
import { Loaded } from '@core/query/loaded';
import lock from '@phosphor-icons/core/fill/lock-simple-fill.svg' with { loader: 'text' };
import cross from '@phosphor-icons/core/regular/x.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { WaitingComponent } from '@ui/page/waiting.component';

/** The crypto partner's page for a member of its community, in front and in a frame. */
@Component({
  selector: 'app-community-banexcoin',
  imports: [IconComponent, WaitingComponent],
  template: `
    <header class="flex items-center gap-2 bg-ink ps-screen pt-(--ion-safe-area-top) text-white">
      <app-icon class="size-4" [svg]="lock" />
      <small class="min-w-0 flex-1 truncate text-caption">{{ params()?.community?.redirect_url }}</small>
      <button aria-label="Cerrar" class="grid size-11 place-items-center" (click)="handleCloseButtonTapped()">
        <app-icon [svg]="cross" />
      </button>
    </header>
    @if (address.value(); as url) {
      <iframe
        title="Banexcoin"
        class="min-h-0 w-full flex-1"
        sandbox="allow-forms allow-popups allow-same-origin allow-scripts"
        [src]="url"
      ></iframe>
    } @else {
      <app-waiting class="flex-1 p-screen" [for]="address" />
    }
  `,
})
export class CommunityBanexcoinPage implements OnInit {
  private readonly thirdparty = inject(FacadeApi).thirdpartyProvider;
  private readonly browser = inject(AppbrowserProvider);
  private readonly webview = inject(WebviewController);
  private readonly moves = inject(Moves);

  readonly params = input(undefined, { transform: json<{ community: VaultRecord }> });

  protected readonly address = new Loaded('CommunityBanexcoinPage.address', async () => {
    const { vault_id } = this.params()!.community;
    const { redirect_url } = await this.thirdparty.getHandshake({ pocket_id: vault_id });
    await this.browser.present(redirect_url);
    return this.webview.sanitizeUrl(redirect_url);
  });
  protected readonly lock = lock;
  protected readonly cross = cross;

  ngOnInit(): void {
    void this.address.load();
  }

  protected handleCloseButtonTapped = () => this.moves.back(COMMUNITIES);
}
