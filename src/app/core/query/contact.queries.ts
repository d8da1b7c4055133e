import { inject, Injectable } from '@angular/core';
import { ContactsProvider, ContactType } from '../backend/account/contacts.provider';
import { ApiProvider } from '../backend/client/api.provider';
import { asList } from '../backend/client/readers';
import type { VaultId } from '../backend/savings/pocket.types';
import type { AvatarInfo } from '../backend/savings/quib.types';
import { normalizeContactNumber, toldApart } from '../format/phone';
import { Contacts } from '../native/contacts';
import type { QueryDefinition } from './query';
import { QueryKeys } from './query-keys';

/** Who gets or is asked for money. Pages hand it on as JSON text. */
export interface ContactRecord {
  userId: string;
  /** The name in the phone's address book, otherwise the number. */
  displayName: string;
  /** What the customer reads: the same, with the number where others have that name. */
  shownName: string;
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
      return customers(answer, names);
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

function customers(answer: unknown, names = new Map<string, string>()): ContactRecord[] {
  const found = asList<AvatarInfo>(answer).filter(({ id }) => id && typeof id === 'string');
  const people = found.map(({ phone_number }) => {
    const phone = String(phone_number ?? '');
    return { name: names.get(phone) ?? phone, phone };
  });
  const shown = toldApart(people);
  return found.map(({ id, avatar_url }, at) => ({
    userId: id,
    displayName: people[at]!.name,
    shownName: shown[at]!,
    contactImageUrl: avatar_url,
    contactNumber: people[at]!.phone,
    contactType: ContactType.yes,
  }));
}
