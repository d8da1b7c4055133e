/*
 * Collects the pictures below gallery/ into one HTML page of linked images. The gallery's config
 * runs it as global teardown, after the tests.
 */
import { globSync, writeFileSync } from 'node:fs';

/** `gallery/index.html`: all pictures, screen by screen. */
export default function contactSheet(): void {
  const figures = globSync('**/*.png', { cwd: 'gallery' })
    .sort()
    .map((file) => {
      // Encodes each segment by itself to keep the slashes: 'card/digital, offer' becomes
      // 'card/digital%2C%20offer'.
      const path = file.split('/').map(encodeURIComponent).join('/');
      return `<figure><a href="${path}"><img src="${path}" alt=""></a><figcaption>${file.slice(0, -4)}</figcaption></figure>`;
    });
  writeFileSync(
    'gallery/index.html',
    `<!doctype html><meta charset="utf-8"><title>Tavlo</title>
<style>body{display:flex;flex-wrap:wrap;gap:24px;font:13px system-ui;background:#ddd}figure{margin:0;width:240px}img{width:100%}</style>
${figures.join('\n')}`,
  );
}
