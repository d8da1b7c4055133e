import { escapeMarkup } from '../format/markup';
import { ReadableError } from '../messages/readable-error';
import { InAppBrowser } from '../native/in-app-browser';

const [TITLE, ADVICE] = ['No pudimos abrir la página', 'Revisa tu conexión e intenta de nuevo.'];

/** For a page that was to be seen only once it had loaded. Android shows it although it has not: it goes again. */
export async function giveUp(): Promise<never> {
  await InAppBrowser.close().catch(() => undefined);
  throw new ReadableError(`${TITLE}|${ADVICE}`);
}

/**
 * Where a page has not loaded an iPhone shows nothing: this writes there why, and offers another try. The phone reports
 * the same when the customer has gone on before the page had loaded; then nothing is written.
 */
export function explainBlank(id: string, url: string): void {
  const words = `
    <meta name="viewport" content="width=device-width">
    <body style="margin: 2rem 1.25rem; font: 1rem/1.5 system-ui; color: #001b24">
      <h1 style="font-size: 1.25rem">${TITLE}</h1>
      <p>${ADVICE}</p>
      <a href="${escapeMarkup(url)}" style="display: inline-block; padding: 0.75rem 0; color: #004b40">Volver a intentar</a>`;
  const code = `if (location.href === 'about:blank') document.documentElement.innerHTML = ${JSON.stringify(words)}`;
  void InAppBrowser.executeScript({ id, code }).catch(() => undefined);
}
