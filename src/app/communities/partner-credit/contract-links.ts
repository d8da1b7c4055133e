/** No number of a section, and no word before a full stop. */
const HOST = /^(https?:\/\/)?[^/?#]*(\.[a-z]{2,}|(\.\d{1,3}){3})(:\d+)?([/?#]|$)/i;
/** "contrato.pdf" */
const FILE = /^[^/]+\.(pdf|docx?|xlsx?)$/i;

/** "www.aliado.example/contrato" and whole addresses; nothing for any other text. */
function webAddress(text: string | null | undefined): string | undefined {
  const typed = text?.trim() ?? '';
  try {
    const { href, username } = new URL(/^https?:/i.test(typed) ? typed : `https://${typed}`);
    return HOST.test(typed) && !FILE.test(typed) && !username && !/\s/.test(typed) ? href : undefined;
  } catch {
    return undefined;
  }
}

/** Gives each link the address that is read there, whatever else hides behind it; one without, that which it has. */
export function withAddresses(markup: string): string {
  const { body } = new DOMParser().parseFromString(markup, 'text/html');
  for (const link of body.querySelectorAll<HTMLElement>('a, [data-url]')) {
    const named = [link.textContent, link.dataset['url'], link.getAttribute('href')];
    const address = named.map(webAddress).find(Boolean);
    if (address) link.dataset['url'] = address;
    else delete link.dataset['url'];
  }
  return body.innerHTML;
}
