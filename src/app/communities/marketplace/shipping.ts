import { inject, Injectable } from '@angular/core';
import { AddressType } from '@core/backend/account/users.provider';
import { Changes } from '@core/messages/changes';
import { Moves } from '@core/navigation/moves';
import { MARKETPLACE, type MarketplaceParams } from '@core/navigation/pages/communities';
import { Busy } from '@core/overlays/busy';
import { AddressBook, type AddressEntry } from '@core/query/address-book';

/** Stores where purchases shall go, and leads on to the marketplace. */
@Injectable({ providedIn: 'root' })
export class Shipping {
  private readonly book = inject(AddressBook);
  private readonly changes = inject(Changes);
  private readonly moves = inject(Moves);
  private readonly busy = inject(Busy);

  async save(entry: AddressEntry, special?: MarketplaceParams): Promise<void> {
    const saved = await this.changes.make(() => this.book.create(entry), {
      where: 'Shipping.save',
      advice: 'Mira en tus direcciones si se guardó antes de intentarlo de nuevo.',
    });
    if (!saved) return;
    // The address is stored: without the list the marketplace opens all the same.
    const addresses = (await this.busy.run(() => this.book.getAll(AddressType.postal).catch(() => []))) ?? [];
    const { provider, uid, community } = special ?? {};
    const [address] = addresses;
    // The arrow leads past the address, which is stored.
    await this.moves.replace(MARKETPLACE, {
      special: {
        provider,
        lat: address?.user_latitude,
        lng: address?.user_longitud,
        uid,
        address,
        listDirections: addresses,
        community,
      },
    });
  }
}
