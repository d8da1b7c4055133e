import { Component, input } from '@angular/core';
import type { Takes } from '@core/navigation/page';
import { json, num } from '@core/navigation/page-params';
import type { ORIGIN_SELECTION } from '../step-pages';
import { OriginSelectionModal } from './origin-selection.modal';

/** The choice of a pocket as a page; it begins anew with each opening. */
@Component({
  selector: 'app-origin-selection',
  imports: [OriginSelectionModal],
  template: `
    @for (open of [opening()]; track open) {
      <app-origin-selection-modal
        class="contents"
        [pageTitle]="pageTitle()"
        [description]="description()"
        [headerImage]="headerImage()"
        [amount]="amount()"
        [operationId]="operationId()"
        [customProps]="customProps()"
      />
    }
  `,
})
export class OriginSelectionPage implements Takes<typeof ORIGIN_SELECTION> {
  readonly opening = input(undefined, { transform: num });
  readonly pageTitle = input('');
  readonly description = input('');
  readonly headerImage = input<string>();
  readonly amount = input(undefined, { transform: num });
  readonly operationId = input(undefined, { transform: num });
  readonly customProps = input(undefined, { transform: json<Record<string, unknown>> });
}
