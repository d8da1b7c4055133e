import { inject, Injectable } from '@angular/core';
import { QUERY_CLIENT } from '../../query/query';
import { QueryKeys } from '../../query/query-keys';
import { ApiProvider } from '../client/api.provider';
import type { AvatarInfo } from '../savings/quib.types';
import type { UserInfo } from './account.types';

export const ContactType = {
  /** Only in the phone's address book. */
  no: 1,
  /** A customer. */
  yes: 2,
} as const;

/** Customers by phone number. */
@Injectable({ providedIn: 'root' })
export class ContactsProvider {
  private readonly api = inject(ApiProvider);
  private readonly queries = inject(QUERY_CLIENT);

  /** The signed-in customer; an empty number until the profile is there. */
  get user(): { phoneNumber: string } {
    const info = this.queries.getQueryData<UserInfo>([QueryKeys.UserInfo]);
    return { phoneNumber: info?.phone_number ?? '' };
  }

  getUserIdFromUser = (phone: string) =>
    this.api.POST<AvatarInfo[]>('quib/getAvatarInfo', { user_ids: [], phone_numbers: [phone] });
}
