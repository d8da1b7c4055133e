const digitsOf = (text: string): string => text.replace(/\D/g, '');

/**
 * Backspace right behind the point or blank of a group takes the digit before it: otherwise the groups would
 * only be written anew. `before` is the text until then.
 */
export function eraseDigit(event: Event, before: string): void {
  const field = event.target as HTMLInputElement;
  const caret = field.selectionStart ?? 0;
  const isBackspace = (event as InputEvent).inputType === 'deleteContentBackward';
  if (isBackspace && caret && digitsOf(field.value) === digitsOf(before))
    field.setRangeText('', caret - 1, caret);
}
