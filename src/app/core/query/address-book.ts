import { inject, Injectable } from '@angular/core';
import { type NewAddress, type UserAddress, UsersProvider } from '../backend/account/users.provider';
import { NothingSaid } from '../backend/client/failure';
import { unlessRefused } from '../backend/client/readers';
import { AccountQueries } from './account.queries';
import { QUERY_CLIENT } from './query';

/** What a form knows of an address; the customer's id is added here. */
export type AddressEntry = Omit<NewAddress, 'user_id'>;

/** The postal and e-mail addresses of the signed-in customer. */
@Injectable({ providedIn: 'root' })
export class AddressBook {
  private readonly users = inject(UsersProvider);
  private readonly account = inject(AccountQueries);
  private readonly cache = inject(QUERY_CLIENT);

  getAll = async (address_type_id: number): Promise<UserAddress[]> =>
    this.users.getAddress({ user_id: await this.userId(), address_type_id });

  create = async (address: AddressEntry): Promise<{ user_address_id: string }> => {
    const saved = unlessRefused(await this.users.createAddress({ user_id: await this.userId(), ...address }));
    if (!saved?.user_address_id) throw new NothingSaid();
    return saved;
  };

  update = async (user_address_id: string, address: AddressEntry) =>
    unlessRefused(
      await this.users.updateAddress({ user_address_id, user_id: await this.userId(), ...address }),
    );

  private userId = () => this.cache.ensureQueryData(this.account.userId());
}
