import { inject, Injectable } from '@angular/core';
import { LoadingProvider } from './loading.provider';

/** The loading overlay under the names that lazily loaded pages know. */
@Injectable({ providedIn: 'root' })
export class LoaderService {
  private readonly loading = inject(LoadingProvider);

  showLoader = () => this.loading.present();
  createLoader = () => this.loading.present();
  hideLoader = () => this.loading.dismiss();
}
