import { Component, computed, inject, input } from '@angular/core';
import { type VaultRecord, VaultType } from '@core/backend/savings/pocket.types';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { flag, json } from '@core/navigation/page-params';
import { COMMUNITIES, COMMUNITY_TERMS, type OPEN_COMMUNITY } from '@core/navigation/pages/communities';
import { VaultColoursDirective } from '@flows/vaults/vault-colours.directive';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { FundLogoComponent } from '../fund-logo.component';
import { VaultBandComponent } from './vault-band.component';
import { VaultFeaturesComponent } from './vault-features.component';

/** A community that the customer may join. */
@Component({
  selector: 'app-community-details-inactive',
  imports: [
    ContentComponent,
    FooterComponent,
    FundLogoComponent,
    TavloHeaderComponent,
    VaultBandComponent,
    VaultColoursDirective,
    VaultFeaturesComponent,
  ],
  template: `
    <tavlo-header title="COMUNIDADES" (back)="leave()" />
    @if (vault(); as vault) {
      <app-content class="[--content-top:0px]" [vaultColours]="vault">
        <app-vault-band class="-mx-screen" [vault]="vault" />
        <article class="relative -mt-8 card p-5 text-center shadow-raised">
          <app-fund-logo />
          <h2 class="text-h2 text-balance">{{ vault.name_vault }}</h2>
          <p class="mt-2 whitespace-pre-line text-ink-soft">{{ vault.internal_description_vault }}</p>
        </article>
        <app-vault-features class="mt-6" [text]="vault.main_features" />
      </app-content>
      <app-footer>
        <button class="btn btn-main" [disabled]="isClosed() && !isCrypto()" (click)="readTerms(vault)">
          ACTIVAR
        </button>
        @if (isClosed()) {
          <p class="text-center text-note text-balance text-ink-soft">{{ vault.message }}</p>
        }
      </app-footer>
    }
  `,
})
export class CommunityDetailsInactivePage implements Takes<typeof OPEN_COMMUNITY> {
  private readonly moves = inject(Moves);

  readonly community = input(undefined, { transform: json<VaultRecord> });
  readonly action = input<string>();
  readonly vault_id = input<string>();
  readonly isHome = input(false, { transform: flag });

  /** Under the names that joined communities have. */
  protected readonly vault = computed((): VaultRecord | undefined => {
    const community = this.community();
    return (
      community && {
        ...community,
        type_vault: community.type_vault ?? community.vault_type,
        logo: community.image_vault ?? community.logo,
        first_color: community.first_color ?? community.first_color_vault,
        second_color: community.second_color ?? community.second_color_vault,
      }
    );
  });
  protected readonly isCrypto = computed(() => this.vault()?.type_vault === VaultType.CRYPTO);
  /** Its partner decides who may join, and this customer is not among them. */
  protected readonly isClosed = computed(() => !!this.vault()?.restrictive && !this.vault()?.user_exist_list);

  protected readTerms = (community: VaultRecord) =>
    this.moves.open(COMMUNITY_TERMS, {
      community,
      action: this.action(),
      isRegister: false,
      vault_id: community.vault_id,
      isBanexCoin: this.isCrypto(),
    });
  protected leave = () => this.moves.back(COMMUNITIES);
}
