import { Component, inject, signal } from '@angular/core';
import { StorageProvider } from '@core/session/storage.provider';

/** Whether the chosen community is one of the family fund. */
export const IS_FUND = 'isDerirav';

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
      .get(IS_FUND)
      .then((stored) => this.isFund.set(stored === 'true'))
      .catch(() => undefined);
  }
}
