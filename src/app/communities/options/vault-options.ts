import { inject, Injectable } from '@angular/core';
import type { VaultRecord } from '@core/backend/savings/pocket.types';
import { escapeMarkup } from '@core/format/markup';
import { AlertService, CLOSE } from '@core/messages/alert.service';
import { Moves } from '@core/navigation/moves';
import { COMMUNITY_ANSWERS, COMMUNITY_TERMS } from '@core/navigation/pages/communities';
import { kindOf } from '../detail/vault-kind';
import { CommunityOptions } from './community-options';
import { Farewell } from './farewell';
import type { CommunityOption } from './popover-community.component';

type Action = 'terminos-cofre' | 'faq-cofre' | 'abandonar-cofre';

/** What the dots in the header of a pocket or community offer. */
@Injectable({ providedIn: 'root' })
export class VaultOptions {
  private readonly texts = inject(AlertService);
  private readonly options = inject(CommunityOptions);
  private readonly farewell = inject(Farewell);
  private readonly moves = inject(Moves);

  async show(vault: VaultRecord): Promise<void> {
    const action = await this.options.choose(vault, this.optionsOf(vault));
    if (action === 'terminos-cofre') await this.readTerms(vault, 'TIENE_COFRES');
    if (action === 'faq-cofre') await this.moves.open(COMMUNITY_ANSWERS, { community: vault });
    if (action === 'abandonar-cofre') await this.farewell.ask(vault);
  }

  /** To read them only, or to answer new ones. */
  readTerms(community: VaultRecord, action: 'TIENE_COFRES' | 'CAMBIO_TERMINOS'): Promise<boolean> {
    const { vault_id } = community;
    return this.moves.open(COMMUNITY_TERMS, { community, isRegister: false, action, vault_id });
  }

  private optionsOf(vault: VaultRecord): CommunityOption<Action>[] {
    const { isPocket, isStore, canLeave, canWithdraw } = kindOf(vault);
    const title = isPocket ? 'Abandonar cofre' : 'Abandonar comunidad';
    const refuse = canWithdraw ? undefined : () => this.explainStay(vault);
    return [
      ...(!isPocket && !isStore
        ? [{ title: 'Términos y condiciones', action: 'terminos-cofre' } as const]
        : []),
      ...(isPocket ? [] : [{ title: 'FAQS', action: 'faq-cofre' } as const]),
      ...(canLeave ? [{ title, action: 'abandonar-cofre', refuse } as const] : []),
    ];
  }

  private explainStay = ({ name_vault }: VaultRecord): Promise<void> =>
    this.texts.present({
      header: 'No puedes abandonar la comunidad',
      message: `Comunícate con ${escapeMarkup(name_vault)} e indicales que deseas retirarte de la comunidad, ellos se encargaran de autorizar el proceso.`,
      buttons: [CLOSE],
    });
}
