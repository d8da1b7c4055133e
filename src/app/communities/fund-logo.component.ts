import { Component, inject, signal } from '@angular/core';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';

/** The logo of the family fund, above its communities only. */
@Component({
  selector: 'app-fund-logo',
  template: `
    @if (isFund()) {
      <img src="assets/images/comunidades/comfama-cortado.png" alt="Comfama" class="mx-auto mb-4 h-10" />
    }
  `,
  host: { class: 'block' },
})
export class FundLogoComponent {
  protected readonly isFund = signal(false);

  constructor() {
    inject(StorageProvider)
      .get(StorageKeys.IsFund)
      .then((stored) => this.isFund.set(stored === 'true'))
      .catch(() => undefined);
  }
}
