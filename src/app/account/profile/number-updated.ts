import { inject, Injectable } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { ModalProvider } from '@core/overlays/modal.provider';
import { IdleProvider } from '@core/session/idle.provider';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';

/** The last word about a new phone number: the session of the old one ends with it. */
@Injectable({ providedIn: 'root' })
export class NumberUpdated {
  private readonly storage = inject(StorageProvider);
  private readonly modals = inject(ModalProvider);
  private readonly idle = inject(IdleProvider);
  private readonly moves = inject(Moves);

  /** The profile is to tell it. */
  note = (): Promise<void> => this.storage.set(StorageKeys.NumberUpdated, 'true');

  async tell(): Promise<void> {
    const noted = await this.storage.get(StorageKeys.NumberUpdated).catch(() => '');
    if (!noted) return;
    await this.storage.set(StorageKeys.NumberUpdated, '');
    const { NumberUpdatedModal: component } = await import('./number-updated.modal');
    const modal = await this.modals.present({ component, cssClass: 'modal-number-updated' });
    await modal.onDidDismiss();
    await this.idle.endSession(this.moves.toCarousel);
  }
}
