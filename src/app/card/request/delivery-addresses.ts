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

  load = async (): Promise<void> => this.all.set(await this.book.getAll(AddressType.postal));
  forget = (): void => this.all.set(undefined);
}
