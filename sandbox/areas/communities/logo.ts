import { readFileSync } from 'node:fs';
import type { Community } from './catalogue.ts';

const ICONS = '../../../node_modules/@phosphor-icons/core/assets/fill';

/** The mark of a partner on its own ground, as the partner would have sent it. */
export function communityLogo({ icon, colours: [ground, mark] }: Community): () => Response {
  const [, path] = /(<path.*\/>)/.exec(
    readFileSync(new URL(`${ICONS}/${icon}-fill.svg`, import.meta.url), 'utf8'),
  )!;
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-64 -64 384 384" width="384" height="384"><path fill="${ground}" d="M-64-64h384v384H-64z"/><g fill="${mark}">${path}</g></svg>`;
  return () => new Response(picture, { headers: { 'content-type': 'image/svg+xml' } });
}
