import { inject, Injectable } from '@angular/core';
import { ContactsProvider, ContactType } from '../backend/account/contacts.provider';
import { ApiProvider } from '../backend/client/api.provider';
import { asList } from '../backend/client/readers';
import type { VaultId } from '../backend/savings/pocket.types';
import type { AvatarInfo } from '../backend/savings/quib.types';
import { normalizeContactNumber, phoneText } from '../format/phone';
import { Contacts } from '../native/contacts';
import type { QueryDefinition } from './query';
import { QueryKeys } from './query-keys';

/** Who gets or is asked for money. Pages hand it on as JSON text. */
export interface ContactRecord {
  userId: string;
  /** The name in the phone's address book, with the number where others have the same; otherwise the number. */
  displayName: string;
  contactImageUrl: string;
  /** 12 digits. */
  contactNumber: string;
  contactType: (typeof ContactType)[keyof typeof ContactType];
}

/** Customers in the phone's address book, and by number. */
@Injectable({ providedIn: 'root' })
export class ContactQueries {
  private readonly api = inject(ApiProvider);
  private readonly contacts = inject(ContactsProvider);

  contactList = (pocketId: VaultId | null = null): QueryDefinition<ContactRecord[]> => ({
    queryKey: [QueryKeys.Contacts, pocketId],
    queryFn: async () => {
      const names = await this.readAddressBook();
      if (!names.size) return [];
      const answer = await this.api.POST('quib/getAvatarInfo', {
        user_ids: [],
        phone_numbers: [...names.keys()],
        pocket_id: pocketId,
        isFeed: false,
      });
      return toldApart(customers(answer, names));
    },
  });

  /** Null when the number has no account. */
  contactByPhone = (phone: string): QueryDefinition<ContactRecord | null> => ({
    queryKey: [QueryKeys.ContactByPhone, phone],
    queryFn: async () => customers(await this.contacts.getUserIdFromUser(phone))[0] ?? null,
  });

  /** The name of each usable number, once, without the customer's own. */
  private async readAddressBook(): Promise<Map<string, string>> {
    const own = this.contacts.user.phoneNumber;
    const names = new Map<string, string>();
    const { contacts } = await Contacts.getContacts({ projection: { name: true, phones: true } });
    for (const { name, phones = [] } of contacts) {
      for (const { number } of phones) {
        const phone = normalizeContactNumber(number);
        if (phone && phone !== own && !names.has(phone)) names.set(phone, name?.display || number!);
      }
    }
    return names;
  }
}

const customers = (answer: unknown, names = new Map<string, string>()): ContactRecord[] =>
  asList<AvatarInfo>(answer)
    .filter(({ id }) => id && typeof id === 'string')
    .map(({ id, phone_number, avatar_url }) => ({
      userId: id,
      displayName: names.get(phone_number) ?? phone_number,
      contactImageUrl: avatar_url,
      contactNumber: phone_number,
      contactType: ContactType.yes,
    }));

/** "Ana" and "Ana" become "Ana (312 345 6789)" and "Ana (300 444 5566)", in the list and in all steps after it. */
function toldApart(contacts: ContactRecord[]): ContactRecord[] {
  const names = contacts.map(({ displayName }) => displayName.trim().toLowerCase());
  return contacts.map((contact, at) => {
    const { displayName, contactNumber } = contact;
    if (names.indexOf(names[at]!) === names.lastIndexOf(names[at]!)) return contact;
    return { ...contact, displayName: `${displayName} (${phoneText(contactNumber, '\u00a0')})` };
  });
}
