import { Component, computed, inject, linkedSignal, signal } from '@angular/core';
import { isRefusal } from '@core/backend/client/failure';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Moves } from '@core/navigation/moves';
import { BREB } from '@core/navigation/pages/breb';
import { Busy } from '@core/overlays/busy';
import { ModalProvider } from '@core/overlays/modal.provider';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { SHEET } from '@core/overlays/sheet';
import { AccountQueries } from '@core/query/account.queries';
import { QUERY_CLIENT } from '@core/query/query';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { TavloInputComponent } from '@ui/input/input.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import type { KeyResolution } from '../../backend/bre-b.types';
import { TRANSFER_VALUE } from '../../pages';
import { BreBTransferStore } from '../bre-b-transfer.store';
import { holderOf } from '../holder';
import { SafeTransferComponent } from '../safe-transfer.component';
import { DetailTransferModal } from './detail-transfer.modal';
import { KeySearch } from './key-search';

/** Whom the customer pays. */
@Component({
  selector: 'app-transfer-key',
  imports: [
    ContentComponent,
    FooterComponent,
    SafeTransferComponent,
    TavloHeaderComponent,
    TavloInputComponent,
  ],
  templateUrl: './transfer-key.page.html',
})
export class TransferKeyComponent {
  private readonly search = inject(KeySearch);
  private readonly store = inject(BreBTransferStore);
  private readonly modals = inject(ModalProvider);
  private readonly alerts = inject(AlertModalController);
  private readonly busy = inject(Busy);
  protected readonly moves = inject(Moves);

  protected readonly zone = BREB;
  protected readonly typed = signal('');
  /** No key has blanks; keyboards bring them, and copied texts invisible marks too. */
  protected readonly alias = computed(() => this.typed().replace(/[\s\p{Cf}]/gu, ''));
  /** Until another text is typed. */
  protected readonly isRefused = linkedSignal({ source: this.alias, computation: () => false });

  constructor() {
    this.store.reset();
    // The next page shows them.
    void inject(QUERY_CLIENT).prefetchQuery(inject(AccountQueries).userVaults());
  }

  protected verifyKey = oneAtATime(async () => {
    const alias = this.alias();
    try {
      const found = await this.busy.run(() => this.search.find(alias));
      if (found) await this.showKeyInfo(alias, found);
    } catch (failure) {
      if (isRefusal(failure)) this.isRefused.set(true);
      else await this.alerts.fromError(failure);
    }
  });

  private async showKeyInfo(alias: string, found: KeyResolution): Promise<void> {
    const holder = holderOf(found);
    const sheet = await this.modals.present({
      component: DetailTransferModal,
      componentProps: { holder, labels: found.labels },
      ...SHEET,
    });
    const { data } = await sheet.onWillDismiss<'confirmed'>();
    if (data !== 'confirmed') return;
    this.store.setKeyData({ ...holder, alias, handle: found.handle });
    await this.moves.open(TRANSFER_VALUE);
  }
}
