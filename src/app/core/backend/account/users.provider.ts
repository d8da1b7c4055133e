import { inject, Injectable } from '@angular/core';
import { ApiProvider, TOKEN } from '../client/api.provider';
import { asList, unlessRefused } from '../client/readers';
import type { UserDocument } from './account.types';
import type { PlaceId } from './locations.provider';

export const AddressType = { postal: 1, email: 2 } as const;

export interface UserAddress {
  user_address_id: string;
  address_type_id: number;
  /** The street address, or the e-mail address. */
  address: string;
  /** The customer's own name for it. */
  address_name: string;
  /** The main address of its kind. */
  main: boolean;
  user_complement?: string;
  state_id?: PlaceId;
  city_id?: PlaceId;
  state_name?: string;
  city_name?: string;
  user_latitude?: number;
  user_longitud?: number;
}

/** The PIN is asked for when the main address changes, and empty otherwise. */
export type NewAddress = Omit<UserAddress, 'user_address_id'> & { user_id: string; pin: string };

/** The customer's postal and e-mail addresses. */
@Injectable({ providedIn: 'root' })
export class UsersProvider {
  private readonly api = inject(ApiProvider);

  getAddress = async (query: { user_id: string; address_type_id: number }): Promise<UserAddress[]> =>
    asList(unlessRefused(await this.api.POST('users/getaddress', query, TOKEN)));
  createAddress = (address: NewAddress) =>
    this.api.POST<{ user_address_id: string }>('users/createaddress', address, TOKEN);
  updateAddress = (address: NewAddress & { user_address_id: string }) =>
    this.api.POST<unknown>('users/updateaddress', address, TOKEN);
  deleteAddress = (address: { user_address_id: string; main: boolean; pin?: string }) =>
    this.api.POST<unknown>('users/deleteaddress', address, TOKEN);
  getDocument = () => this.api.ask<UserDocument>('users/get_document', TOKEN);
}
