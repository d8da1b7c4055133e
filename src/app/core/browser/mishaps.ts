import { escapeMarkup } from '../format/markup';
import { ReadableError } from '../messages/readable-error';
import { InAppBrowser, SystemBrowser } from '../native/in-app-browser';
import { platformName } from '../native/platform';

const [TITLE, ADVICE] = ['No pudimos abrir la página', 'Revisa tu conexión e intenta de nuevo.'];

/** Without this Android closes a page by the back button and tells nobody. */
export async function hearBack(id: string): Promise<void> {
  if (platformName() !== 'ios') await InAppBrowser.bringToFront({ id }).catch(() => undefined);
}

/** An iPhone denies that there is an application for a link, unless `Info.plist` names it, and opens it when asked. */
export function followLink({ url, opened }: { url: string; opened: boolean }): void {
  if (!opened && platformName() === 'ios') void SystemBrowser.open(url);
}

/** A page that was to come once it had loaded, and has not: Android shows it all the same, an iPhone hides it. */
export async function giveUp(): Promise<never> {
  await InAppBrowser.close().catch(() => undefined);
  throw new ReadableError(`${TITLE}|${ADVICE}`);
}

/** An iPhone stays white where nothing has loaded. It tells the same of a page that was left before it had. */
export function explainBlank(id: string, url: string): void {
  const words = `
    <meta name="viewport" content="width=device-width">
    <body style="margin: 2rem 1.25rem; font: 1rem/1.5 system-ui; color: #001b24">
      <h1 style="font-size: 1.25rem">${TITLE}</h1>
      <p>${ADVICE}</p>
      <a href="${escapeMarkup(url)}" style="color: #004b40">Volver a intentar</a>`;
  const code = `if (location.href === 'about:blank') document.documentElement.innerHTML = ${JSON.stringify(words)}`;
  void InAppBrowser.executeScript({ id, code }).catch(() => undefined);
}
