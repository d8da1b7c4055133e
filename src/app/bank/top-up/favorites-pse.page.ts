import { Component, debounced, effect, inject, signal, untracked } from '@angular/core';
import { type PseTrustRelation, TrustRelationshipStatus } from '@core/backend/bank/pse-favorites.service';
import { FacadeApi } from '@core/backend/facade-api';
import { escapeMarkup } from '@core/format/markup';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Changes } from '@core/messages/changes';
import { ToastProvider } from '@core/messages/toast.provider';
import { Moves } from '@core/navigation/moves';
import { PagedList } from '@core/query/paged-list';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { LongListComponent } from '@ui/long-list/long-list.component';
import { RowDirective } from '@ui/long-list/row.directive';
import { ContentComponent } from '@ui/page/content.component';
import { EmptyStateComponent } from '@ui/page/empty-state.component';
import { TavloSearchComponent } from '@ui/search/search.component';
import { InitlasPipe } from './initlas.pipe';

const PAUSE = 1500;

/** The shops that may ask the customer's bank for money: found by name, and deleted. */
@Component({
  selector: 'app-favorites-pse',
  imports: [
    ContentComponent,
    EmptyStateComponent,
    InitlasPipe,
    LongListComponent,
    RowDirective,
    TavloHeaderComponent,
    TavloSearchComponent,
  ],
  templateUrl: './favorites-pse.page.html',
})
export class FavoritesPsePage {
  private readonly provider = inject(FacadeApi).pseFavorites;
  private readonly alerts = inject(AlertModalController);
  private readonly changes = inject(Changes);
  private readonly toasts = inject(ToastProvider);
  protected readonly moves = inject(Moves);

  protected readonly search = signal('');
  /** What the list is searched for: the text of the field, once the customer pauses. */
  protected readonly entity_name = debounced(this.search, PAUSE).value;

  protected readonly favorites = new PagedList<PseTrustRelation>('FavoritesPsePage.load', async (page) => {
    const entity_name = this.entity_name();
    const filters = entity_name ? { entity_name } : undefined;
    const { items } = await this.provider.getFavoritesPse(10, page, filters);
    return { items: items && items.map((one) => ({ ...one, id: one.pse_user_trust_relationship_id })) };
  });

  constructor() {
    effect(() => {
      this.entity_name();
      this.favorites.items.set(undefined);
      void untracked(() => this.favorites.reload());
    });
  }

  protected async deleteFavorite(favorite: PseTrustRelation): Promise<void> {
    const { entity_name, pse_user_trust_relationship_id } = favorite;
    const card = await this.alerts.openHtml({
      title: 'Eliminar',
      message: `¿Estas seguro que deseas eliminar a ${escapeMarkup(entity_name)}`,
      actions: [{ title: 'Volver' }, { title: 'Eliminar' }],
    });
    if ((await card.onDidClose()).actionName !== 'Eliminar') return;

    const deleted = await this.changes.make(
      () => this.provider.deleteFavorite(pse_user_trust_relationship_id, TrustRelationshipStatus.DELETE),
      {
        where: 'FavoritesPsePage.deleteFavorite',
        advice: 'Mira en la lista si el favorito sigue ahí.',
        look: () => this.favorites.reload(),
      },
    );
    if (!deleted) return;
    this.favorites.remove(favorite);
    await this.toasts.present({
      message: `El favorito ${entity_name} ha sido eliminado!!`,
      duration: 1500,
      color: 'secondary',
      position: 'bottom',
      cssClass: 'custom-toast',
    });
  }
}
