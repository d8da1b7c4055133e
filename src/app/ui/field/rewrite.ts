/** Gives a field another text; the caret keeps its distance from the end, where digits are grouped anew. */
export function rewrite(field: HTMLInputElement, text: string): void {
  const behindCaret = field.value.length - (field.selectionEnd ?? 0);
  field.value = text;
  const caret = Math.max(0, text.length - behindCaret);
  field.setSelectionRange(caret, caret);
}
