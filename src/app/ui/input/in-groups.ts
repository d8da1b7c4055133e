import { effect } from '@angular/core';
import { eraseDigit } from '../field/erase-digit';
import type { TavloInputComponent } from './input.component';

/** Writes the digits of a field in groups while they are typed, and what the page writes itself. In the constructor. */
export function writeInGroups(
  { tavloChange, value }: TavloInputComponent,
  spell: (typed: string) => string,
): void {
  let text = '';
  const group = (typed: string) => value.set((text = spell(typed)));
  tavloChange.subscribe((event) => {
    eraseDigit(event, text);
    group((event.target as HTMLInputElement).value);
  });
  effect(() => group(value()));
}
