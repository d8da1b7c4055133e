/** Ends before the sign that closes a sentence. */
const ADDRESS = /\b((?:https?|ftp|file):\/\/[-+&@#/%?=~_|!:,.;a-z\d]*[-+&@#/%=~_|a-z\d])/i;

/** Shows the lines of a typed text, and marks its web addresses for `MessageLinks`. */
export function showTyped(text: DocumentFragment): DocumentFragment {
  const walker = document.createTreeWalker(text, NodeFilter.SHOW_TEXT);
  const pieces: Text[] = [];
  while (walker.nextNode()) pieces.push(walker.currentNode as Text);
  for (const piece of pieces) {
    // Every second part is an address.
    piece.replaceWith(
      ...piece.data.split(ADDRESS).flatMap((part, at) => (at % 2 ? link(part) : lines(part))),
    );
  }
  return text;
}

function link(address: string): HTMLElement {
  const element = document.createElement('a');
  element.dataset['url'] = element.textContent = address;
  // Anything else only looks like a link.
  if (/^http/i.test(address)) element.href = address;
  return element;
}

const lines = (text: string): (string | HTMLElement)[] =>
  text.split(/\r\n?|\n/).flatMap((line, at) => (at ? [document.createElement('br'), line] : line));
