import { inject, Injectable, Injector } from '@angular/core';
import type { ToastOptions } from '@ionic/angular';
import { StorageProvider } from '../session/storage.provider';

/** One toast at a time. */
@Injectable({ providedIn: 'root' })
export class ToastProvider {
  private readonly injector = inject(Injector);
  private readonly storage = inject(StorageProvider);
  private last?: Promise<HTMLIonToastElement>;

  /** Not shown yet: the caller presents it. */
  create(options: ToastOptions): Promise<HTMLIonToastElement> {
    void this.dismiss();
    // No first screen has a toast.
    const controller = import('@ionic/angular/toast-controller');
    return (this.last = controller.then((file) => this.injector.get(file.ToastController).create(options)));
  }

  /** For news that only a signed-in customer may see. */
  async present(options: ToastOptions): Promise<void> {
    if (await this.storage.getToken()) await (await this.create(options)).present();
  }

  async dismiss(): Promise<void> {
    await (await this.last)?.dismiss();
  }
}
