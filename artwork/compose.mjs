// Puts motifs together into one picture. Run it in this folder:
//   node compose.mjs out.svg 320x280 "stage 160 252 1" "coins 250 250 .4" "quib-front 150 252 .8 -4 -sprout"
// Each part: motif, x and y of the point it stands on, scale, optional turn in
// degrees, then "-name" for every group to leave out. Later parts lie in front.
import { readFileSync, writeFileSync } from 'node:fs';

const [out, size, ...parts] = process.argv.slice(2);
const [width, height] = size.split('x');

function without(svg, name) {
  const start = svg.search(new RegExp(`<(g|path|ellipse|rect|circle) data-name="${name}"`));
  if (start < 0) throw new Error(`no group "${name}"`);
  if (!svg.startsWith('<g', start)) return svg.slice(0, start) + svg.slice(svg.indexOf('/>', start) + 2);
  const tags = /<g[ >]|<\/g>/g;
  tags.lastIndex = start;
  for (let depth = 0, tag; (tag = tags.exec(svg));) {
    depth += tag[0] === '</g>' ? -1 : 1;
    if (depth === 0) return svg.slice(0, start) + svg.slice(tags.lastIndex);
  }
}

const body = parts.map((part) => {
  const [name, x, y, scale = 1, ...rest] = part.split(/\s+/);
  const turn = rest[0] && !/^-[a-z]/.test(rest[0]) ? rest.shift() : 0;
  let svg = readFileSync(new URL(`${name}.svg`, import.meta.url), 'utf8');
  const [, , , w, h] = svg.match(/viewBox="(\S+) (\S+) (\S+) (\S+)"/);
  for (const group of rest) svg = without(svg, group.slice(1));
  const inner = svg
    .replace(/<title>.*?<\/title>/, '')
    .replace(/^<svg[^>]*>|<\/svg>\s*$/g, '')
    .trim();
  const foot = w === h ? 220 : h;
  return `<g data-name="${name}" transform="translate(${x} ${y}) rotate(${turn}) scale(${scale}) translate(${-w / 2} ${-foot})">\n${inner}\n</g>`;
});

writeFileSync(
  out,
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" fill="none">\n${body.join('\n')}\n</svg>\n`,
);
