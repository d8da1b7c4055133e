/** Gives a field another text; the caret stays before the same digits, where they are grouped anew. */
export function rewrite(field: HTMLInputElement, text: string): void {
  const behindCaret = field.value.slice(field.selectionEnd ?? 0).replace(/\W/g, '').length;
  field.value = text;
  let caret = text.length;
  for (let left = behindCaret; left && caret; caret--) if (/\w/.test(text[caret - 1])) left--;
  field.setSelectionRange(caret, caret);
}
