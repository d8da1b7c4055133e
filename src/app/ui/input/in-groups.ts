import { effect } from '@angular/core';
import { eraseDigit } from '../field/erase-digit';
import type { TavloInputComponent } from './input.component';

/**
 * Writes the digits of a field in groups while they are typed, and what the page writes itself, which may be
 * spelled otherwise. In the constructor.
 */
export function writeInGroups(
  { tavloChange, value }: TavloInputComponent,
  spell: (typed: string, before: string) => string,
  spellWritten: (text: string) => string = (text) => spell(text, ''),
): void {
  let text = '';
  tavloChange.subscribe((event) => {
    eraseDigit(event, text);
    value.set((text = spell((event.target as HTMLInputElement).value, text)));
  });
  effect(() => value.set((text = spellWritten(value()))));
}
