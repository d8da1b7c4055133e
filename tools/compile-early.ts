import { readFile, writeFile } from 'node:fs/promises';

/**
 * Run after the build: marks the main script, most of which runs before the first page, so that Chromium
 * compiles it while it loads and not function by function in between. Other browsers read a comment.
 */
const folder = 'dist/browser/';
const [, main] = /src="(main-[\w-]+\.js)"/.exec(await readFile(`${folder}index.html`, 'utf8'))!;
await writeFile(folder + main, `//# allFunctionsCalledOnLoad\n${await readFile(folder + main, 'utf8')}`);
