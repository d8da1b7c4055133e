/** "www.aliado.example/contrato" and whole addresses; nothing for any other text. */
function webAddress(text: string | null | undefined): string | undefined {
  const typed = text?.trim() ?? '';
  try {
    const { hostname, href, username } = new URL(/^https?:/i.test(typed) ? typed : `https://${typed}`);
    return hostname.includes('.') && !username && !/\s/.test(typed) ? href : undefined;
  } catch {
    return undefined;
  }
}

/** The partner often writes the address only as the text of a link: gives each link the one that it names. */
export function withAddresses(markup: string): string {
  const { body } = new DOMParser().parseFromString(markup, 'text/html');
  for (const link of body.querySelectorAll<HTMLElement>('a, [data-url]')) {
    const named = [link.dataset['url'], link.getAttribute('href'), link.textContent];
    const address = named.map(webAddress).find(Boolean);
    if (address) link.dataset['url'] = address;
    else delete link.dataset['url'];
  }
  return body.innerHTML;
}
