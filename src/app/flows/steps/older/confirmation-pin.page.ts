import { Component, input } from '@angular/core';
import type { Takes } from '@core/navigation/page';
import { json, num } from '@core/navigation/page-params';
import type { CONFIRMATION_PIN } from '../step-pages';
import { ConfirmationPinModal } from './confirmation-pin.modal';

/** The PIN of a strategy as a page; it begins anew with each opening. */
@Component({
  selector: 'app-confirmation-pin-page',
  imports: [ConfirmationPinModal],
  template: `
    @for (open of [opening()]; track open) {
      <app-confirmation-pin-modal
        class="contents"
        [pageTitle]="pageTitle()"
        [description]="description()"
        [customProps]="customProps()"
      />
    }
  `,
})
export class ConfirmationPinPage implements Takes<typeof CONFIRMATION_PIN> {
  readonly opening = input(undefined, { transform: num });
  readonly pageTitle = input('');
  readonly description = input('');
  readonly customProps = input(undefined, { transform: json<Record<string, unknown>> });
}
