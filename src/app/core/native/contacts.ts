import { Contacts as Plugin } from '@capacitor-community/contacts';
import { port } from './port';

export type { ContactPayload } from '@capacitor-community/contacts';

/** The address book. */
export const Contacts = port('contacts', Plugin);
