import { readFile, writeFile } from 'node:fs/promises';

/**
 * Run after a build for phones: where the bot check comes from other addresses than the application, the
 * policy of the page lets the scripts from there run too, and no others.
 */
const index = 'dist/browser/index.html';
const settings = new URL('../src/environment/deployment.local.ts', import.meta.url);
const { deployment } = (await import(settings.href)) as { deployment: { recaptcha: { scripts: string[] } } };
const outside = deployment.recaptcha.scripts.filter((script) => URL.canParse(script));
const allowed = outside.map((script) => new URL(script)).map(({ origin, pathname }) => origin + pathname);
const page = await readFile(index, 'utf8');
await writeFile(index, page.replace("script-src 'self'", ['$&', ...allowed].join(' ')));
