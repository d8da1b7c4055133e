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
  /** What the customer reads instead: the name with the number, where others have that name. */
  shownName?: string;
  contactImageUrl: string;
  /** 12 digits. */
  contactNumber: string;
  contactType: (typeof ContactType)[keyof typeof ContactType];
}

/** An entry of the address book that has a number. */
interface Entry {
  /** Empty when it has none. */
  name: string;
  /** As written there. */
  numbers: string[];
}

/** Customers in the phone's address book, and by number. */
@Injectable({ providedIn: 'root' })
export class ContactQueries {
  private readonly api = inject(ApiProvider);
  private readonly contacts = inject(ContactsProvider);

  contactList = (pocketId: VaultId | null = null): QueryDefinition<ContactRecord[]> => ({
    queryKey: [QueryKeys.Contacts, pocketId],
    queryFn: async () => {
      const book = await readAddressBook();
      const names = this.named(book);
      if (!names.size) return [];
      const answer = await this.api.POST('quib/getAvatarInfo', {
        user_ids: [],
        phone_numbers: [...names.keys()],
        pocket_id: pocketId,
        isFeed: false,
      });
      return toldApartFrom(book, customers(answer, names));
    },
  });

  /** Null when the number has no account. */
  contactByPhone = (phone: string): QueryDefinition<ContactRecord | null> => ({
    queryKey: [QueryKeys.ContactByPhone, phone],
    queryFn: async () => customers(await this.contacts.getUserIdFromUser(phone))[0] ?? null,
  });

  /** The name of each usable number, once, without the customer's own. */
  private named(book: Entry[]): Map<string, string> {
    const own = this.contacts.user.phoneNumber;
    const names = new Map<string, string>();
    for (const { name, numbers } of book)
      for (const number of numbers) {
        const phone = normalizeContactNumber(number);
        if (phone && phone !== own && !names.has(phone)) names.set(phone, name || number);
      }
    return names;
  }
}

async function readAddressBook(): Promise<Entry[]> {
  const { contacts } = await Contacts.getContacts({ projection: { name: true, phones: true } });
  return contacts
    .map(({ name, phones }) => ({
      name: name?.display ?? '',
      numbers: (phones ?? []).flatMap(({ number }) => number || []),
    }))
    .filter(({ numbers }) => numbers.length);
}

function customers(answer: unknown, names = new Map<string, string>()): ContactRecord[] {
  const found = asList<AvatarInfo>(answer).filter(({ id }) => id && typeof id === 'string');
  return found.map(({ id, avatar_url, phone_number }) => {
    const phone = String(phone_number ?? '');
    return {
      userId: id,
      displayName: names.get(phone) ?? phone,
      contactImageUrl: avatar_url,
      contactNumber: phone,
      contactType: ContactType.yes,
    };
  });
}

/** With the number where somebody else has that name: another customer, or who has no account. */
function toldApartFrom(book: Entry[], found: ContactRecord[]): ContactRecord[] {
  const theirs = new Set<string | undefined>(found.map(({ contactNumber }) => contactNumber));
  const isFound = (number: string) => theirs.has(normalizeContactNumber(number));
  const others = book.filter(({ numbers }) => !numbers.some(isFound));
  const names = toldApart([
    ...found.map(({ displayName: name, contactNumber: phone }) => ({ name, phone })),
    ...others.map(({ name, numbers }) => ({ name, phone: numbers[0]! })),
  ]);
  return found.map((contact, at) => ({ ...contact, shownName: names[at] }));
}
