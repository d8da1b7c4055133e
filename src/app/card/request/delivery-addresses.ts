import { inject, Injectable } from '@angular/core';
import { AddressType, type UserAddress } from '@core/backend/account/users.provider';
import { AddressBook } from '@core/query/address-book';
import { sessionSignal } from '@core/session/session-signal';

/** Where a card can be delivered: what the page of the request has read, the list of addresses shows at once. */
@Injectable({ providedIn: 'root' })
export class DeliveryAddresses {
  private readonly book = inject(AddressBook);
  /** Absent until they are known. */
  readonly all = sessionSignal<UserAddress[] | undefined>(() => undefined);

  private last?: Promise<UserAddress[]>;

  /** A list that was asked for earlier does not take the place of a newer one. */
  load = async (): Promise<void> => {
    const current = (this.last = this.book.getAll(AddressType.postal));
    const addresses = await current;
    if (this.last === current) this.all.set(addresses);
  };

  forget = (): void => {
    this.last = undefined;
    this.all.set(undefined);
  };
}
