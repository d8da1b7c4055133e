import { Component, input } from '@angular/core';
import type { VaultRecord } from '@core/backend/savings/pocket.types';

/** Whose page this is: `<app-community-heading [community]="community">Términos y condiciones …` */
@Component({
  selector: 'app-community-heading',
  template: `
    @if (community().logo; as logo) {
      <img alt="" class="mx-auto size-22 rounded-full bg-brand-soft object-cover" [src]="logo" />
    }
    <h2 class="mt-4 text-center text-h2 text-balance"><ng-content /></h2>
  `,
  host: { class: 'block' },
})
export class CommunityHeadingComponent {
  readonly community = input.required<VaultRecord>();
}
