import { inject, Injectable } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { type VaultRecord, VaultType } from '@core/backend/savings/pocket.types';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { AlertService } from '@core/messages/alert.service';
import { cancel } from '@core/messages/alerts/alert-options';
import { Changes } from '@core/messages/changes';
import { Moves } from '@core/navigation/moves';
import { COMMUNITIES } from '@core/navigation/pages/communities';
import { FIRST_POCKET, POCKETS } from '@core/navigation/pages/savings';
import { Busy } from '@core/overlays/busy';
import { HomeQueries } from '@core/query/home.queries';
import { QUERY_CLIENT } from '@core/query/query';
import { moneyMoved } from '@core/query/query-keys';

const ADVICE =
  'El dinero que tienes en esta comunidad irá a tu Saldo Disponible una vez la abandones. <strong>Te recomendamos enfáticamente que revises los términos y condiciones de la comunidad antes de abandonarla para que no te arrepientas ni tengas problemas.</strong>';
/** The partner who lends wants their money back first. */
const LOANS_FIRST =
  'Para abandonar esta comunidad debes cancelar en su totalidad todos los préstamos que hayas adquirido con esta alianza. <br><br> Ten en cuenta que si abandonas esta comunidad, ya no tendrás acceso a los préstamos de la alianza.';
const LEFT = 2;

/** Lets the customer leave a community, or give up a pocket. The money in it becomes available. */
@Injectable({ providedIn: 'root' })
export class Farewell {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  private readonly home = inject(HomeQueries);
  private readonly queries = inject(QUERY_CLIENT);
  private readonly changes = inject(Changes);
  private readonly alerts = inject(AlertModalController);
  private readonly busy = inject(Busy);
  private readonly texts = inject(AlertService);
  private readonly moves = inject(Moves);

  /** Asks first. */
  ask(vault: VaultRecord): Promise<void> {
    const buttons = [cancel('Volver'), { text: 'Confirmar', handler: () => void this.leave(vault) }];
    return vault.type_vault === VaultType.POCKET
      ? this.texts.show('abandonar-cofre', { buttons })
      : this.texts.show('abandonar-comunidad', {
          message: vault.type_vault === VaultType.CREDIT ? LOANS_FIRST : ADVICE,
          buttons,
        });
  }

  private async leave({ vault_id, type_vault }: VaultRecord): Promise<void> {
    const next = () => (type_vault === VaultType.POCKET ? this.toPockets() : this.moves.toRoot(COMMUNITIES));
    const left = await this.changes.make(() => this.pockets.abandonarCofre({ vault_id, State_id: LEFT }), {
      where: 'Farewell.leave',
      advice: 'Mira en la lista si ya no está antes de intentarlo de nuevo.',
      refused: type_vault === VaultType.CREDIT ? this.alerts.fromLender : undefined,
      look: next,
    });
    if (left) await next();
    void moneyMoved(this.queries);
  }

  private async toPockets(): Promise<boolean> {
    const vaults = await this.busy.run(() =>
      this.queries.fetchQuery(this.home.vaults()).catch(() => undefined),
    );
    const hasNone = vaults?.every(({ type_vault }) => type_vault !== VaultType.POCKET);
    return hasNone ? this.moves.toRoot(FIRST_POCKET, { back: 'home' }) : this.moves.toRoot(POCKETS);
  }
}
