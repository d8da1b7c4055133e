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
  shownName?: string;
  contactImageUrl: string;
  /** 12 digits. */
  contactNumber: string;
  contactType: (typeof ContactType)[keyof typeof ContactType];
}

type Names = Pick<ContactRecord, 'displayName' | 'shownName'>;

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
  private async readAddressBook(): Promise<Map<string, Names>> {
    const own = this.contacts.user.phoneNumber;
    const { contacts } = await Contacts.getContacts({ projection: { name: true, phones: true } });
    const people = contacts.flatMap(({ name, phones = [] }) => {
      const numbers = phones.flatMap(({ number }) => number || []);
      const usable = numbers.filter(normalizeContactNumber);
      // Namesakes without an account count too, but not the other numbers of the same person.
      return (usable.length ? usable : numbers.slice(0, 1)).map((number) => ({
        name: name?.display || number,
        phone: normalizeContactNumber(number) ?? number,
      }));
    });
    const shown = toldApart(people);
    const names = new Map<string, Names>();
    for (const [at, { name, phone }] of people.entries()) {
      const isUsable = normalizeContactNumber(phone) && phone !== own;
      if (isUsable && !names.has(phone)) names.set(phone, { displayName: name, shownName: shown[at]! });
    }
    return names;
  }
}

function customers(answer: unknown, names = new Map<string, Names>()): ContactRecord[] {
  const found = asList<AvatarInfo>(answer).filter(({ id }) => id && typeof id === 'string');
  return found.map(({ id, avatar_url, phone_number }) => {
    const phone = String(phone_number ?? '');
    return {
      userId: id,
      ...(names.get(phone) ?? { displayName: phone, shownName: phone }),
      contactImageUrl: avatar_url,
      contactNumber: phone,
      contactType: ContactType.yes,
    };
  });
}
