import { inject, Injectable } from '@angular/core';
import type { VaultRecord } from '@core/backend/savings/pocket.types';
import { ModalProvider } from '@core/overlays/modal.provider';
import { SHEET } from '@core/overlays/sheet';
import { type CommunityOption, PopoverCommunityComponent } from './popover-community.component';

/** Asks what to do with a community: `const action = await this.options.choose(vault, [{ title, action }])` */
@Injectable({ providedIn: 'root' })
export class CommunityOptions {
  private readonly modals = inject(ModalProvider);

  /** Nothing when the customer chose none. */
  async choose<Action extends string>(
    { name_vault }: VaultRecord,
    options: CommunityOption<Action>[],
  ): Promise<Action | undefined> {
    const sheet = await this.modals.present({
      component: PopoverCommunityComponent,
      componentProps: { options, nameCommunity: name_vault },
      htmlAttributes: { 'aria-label': name_vault },
      ...SHEET,
    });
    return (await sheet.onWillDismiss<{ action: Action } | undefined>()).data?.action;
  }
}
