import { TitleCasePipe } from '@angular/common';
import type { KeyResolution } from '../backend/bre-b.types';

/** Who gets the money. */
export interface Holder {
  name: string;
  type: KeyResolution['labels']['type'];
}

export function holderOf({ labels }: KeyResolution): Holder {
  const { type, name = '', firstName, secondName, lastName, secondLastName } = labels;
  if (type === 'BUSINESS') return { type, name };
  return { type, name: [firstName, secondName, lastName, secondLastName].filter(Boolean).join(' ') };
}

const wordsOf = (text: string) => text.split(/\s+/).filter(Boolean);

/** "ana maría gómez" becomes "AG". */
export function initials(name: string): string {
  const words = wordsOf(name);
  return [words[0], ...words.slice(1).slice(-1)]
    .map((word) => word?.[0] ?? '')
    .join('')
    .toUpperCase();
}

/** "Ana Lucia Ruiz" becomes "Ana Luc** Rui*". */
export const obfuscateName = (name: string): string =>
  wordsOf(name)
    .map((word) => word.slice(0, 3) + '*'.repeat(Math.max(0, word.length - 3)))
    .join(' ');

/** The name as others may read it: a person's is never whole. */
export function shownName({ name, type }: Holder): string {
  const title = new TitleCasePipe().transform(name);
  return type === 'BUSINESS' ? title : obfuscateName(title);
}
