import { Component, computed, inject, input, output } from '@angular/core';
import { type CommunityAward, type VaultRecord, VaultType } from '@core/backend/savings/pocket.types';
import { formatDate } from '@core/format/dates';
import { COMMUNITIES } from '@core/navigation/pages/communities';
import { MoneyComponent } from '@ui/money/money.component';
import { PartnerGate } from './partner-gate';
import { VaultColoursDirective } from './vault-colours.directive';
import { INACTIVE } from './vaults';

/** One pocket, community or claimed award in a list: `<app-cofres-lista estado="ACTIVAS" [dataActivo]="vault" (verDetalle)="open(vault)" />` */
@Component({
  selector: 'app-cofres-lista',
  imports: [MoneyComponent, VaultColoursDirective],
  templateUrl: './cofres-lista.component.html',
  host: { class: 'block' },
})
export class CofresListaComponent {
  private readonly partner = inject(PartnerGate);

  /** A community that the customer may join, one of theirs (or a pocket), or an award. */
  readonly estado = input.required<'INACTIVAS' | 'ACTIVAS' | 'AHORRO_RECLAMADO'>();
  readonly dataInactivo = input<VaultRecord>();
  readonly dataActivo = input<VaultRecord>();
  readonly promo = input<CommunityAward>();
  readonly colorBar = input('');
  readonly verDetalle = output();

  protected readonly vault = computed(
    () =>
      ({ INACTIVAS: this.dataInactivo(), ACTIVAS: this.dataActivo(), AHORRO_RECLAMADO: undefined })[
        this.estado()
      ],
  );
  protected readonly isPocket = computed(() => this.vault()?.type_vault === VaultType.POCKET);
  /** The crypto partner has not registered the customer yet: the way leads there first. */
  protected readonly isWaiting = computed(() => this.dataActivo()?.vault_status === INACTIVE);
  protected readonly claimed = computed(() => formatDate(this.promo()?.date_transaction, 'DD MMM YYYY'));

  protected open(vault: VaultRecord): void {
    if (this.isWaiting()) void this.partner.open(vault.vault_id, COMMUNITIES);
    else this.verDetalle.emit();
  }
}
