import { inject, Injectable } from '@angular/core';
import type { ToastOptions } from '@ionic/angular';
import { ToastController } from '@ionic/angular/toast-controller';
import { StorageProvider } from '../session/storage.provider';

/** One toast at a time. */
@Injectable({ providedIn: 'root' })
export class ToastProvider {
  private readonly toasts = inject(ToastController);
  private readonly storage = inject(StorageProvider);
  private last?: Promise<HTMLIonToastElement>;

  /** Not shown yet: the caller presents it. */
  create(options: ToastOptions): Promise<HTMLIonToastElement> {
    void this.dismiss();
    return (this.last = this.toasts.create(options));
  }

  /** For news that only a signed-in customer may see. */
  async present(options: ToastOptions): Promise<void> {
    if (await this.storage.getToken()) await (await this.create(options)).present();
  }

  async dismiss(): Promise<void> {
    await (await this.last)?.dismiss();
  }
}
