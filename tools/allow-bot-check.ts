import { readFile, writeFile } from 'node:fs/promises';

/**
 * Run after a build for phones: where the bot check comes from another address than the application, the
 * policy of the page lets this one script run too.
 */
const index = 'dist/browser/index.html';
const settings = new URL('../src/environment/deployment.local.ts', import.meta.url);
const { deployment } = (await import(settings.href)) as { deployment: { recaptcha: { script: string } } };
const { script } = deployment.recaptcha;
if (URL.canParse(script)) {
  const { origin, pathname } = new URL(script);
  const page = await readFile(index, 'utf8');
  await writeFile(index, page.replace("script-src 'self'", `$& ${origin}${pathname}`));
}
