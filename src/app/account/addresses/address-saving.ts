import { inject, Injectable } from '@angular/core';
import { AnalyticsProvider } from '@core/device/analytics.provider';
import { Changes } from '@core/messages/changes';
import type { AddressFlow } from '@core/navigation/pages/account';
import { AddressBook, type AddressEntry } from '@core/query/address-book';
import { PinKeyboard } from '@ui/pin-keyboard/pin-keyboard';
import type { AddressKind } from './address-kinds';

/** Adds and changes addresses of either kind. */
@Injectable({ providedIn: 'root' })
export class AddressSaving {
  private readonly book = inject(AddressBook);
  private readonly analytics = inject(AnalyticsProvider);
  private readonly changes = inject(Changes);
  private readonly keyboard = inject(PinKeyboard);

  /** The saved address; nothing when it was not saved. A main one needs the PIN. */
  async save(
    kind: AddressKind,
    flow: AddressFlow,
    address: AddressEntry,
  ): Promise<{ user_address_id?: string } | undefined> {
    const { save: info, type } = kind.pin;
    const pin = address.main ? (await this.keyboard.askAccountPin({ info, type }))?.pin : '';
    if (pin === undefined) return undefined;
    const saved = await this.changes.make(() => this.send(flow, { ...address, pin }), {
      where: 'AddressSaving.save',
      advice: 'Mira en la lista si se guardó antes de intentarlo de nuevo.',
    });
    if (saved && flow.flowType === 'create') void this.analytics.logEvent(kind.events.added);
    return saved && { user_address_id: saved.answer };
  }

  private async send(flow: AddressFlow, address: AddressEntry): Promise<string> {
    if (flow.flowType === 'create') return (await this.book.create(address)).user_address_id;
    await this.book.update(flow.address.user_address_id, address);
    return flow.address.user_address_id;
  }
}
