import { readFileSync } from 'node:fs';
import type { Customer } from '../../world.ts';
import { closeUpOf, drawingOf, frame, type Layer } from './wardrobe.ts';

const icon = (name: string) =>
  readFileSync(
    new URL(`../../../node_modules/@phosphor-icons/core/assets/duotone/${name}-duotone.svg`, import.meta.url),
    'utf8',
  ).replace('currentColor', '#004B40');

/** As the customer has dressed it; the application draws it, until then the backend does. */
function portrait({ quib }: Customer): string {
  if (quib.picture)
    return frame(`<image href="${quib.picture}" x="-10.8" y="-12" width="261.7" height="244"/>`);
  const layers = [...quib.look].sort((one, other) => one.ordering - other.ordering);
  return frame(layers.map(({ accessory_hash }) => drawingOf(nameIn(accessory_hash))).join(''));
}

const nameIn = (address: string) => /([^/]+)\.svg$/.exec(address)?.[1] ?? '';

export const isDrawn = ({ accessory_hash }: Layer) => !!drawingOf(nameIn(accessory_hash));

/** Everything below "/outside/quib/": clothes, the icons of their categories, and portraits. */
export function quibPicture(address: string, customers: Customer[]): Response | undefined {
  const name = nameIn(address);
  const [, kind, rest = ''] = /^(icono|cerca|retrato)-(.+)$/.exec(name) ?? [];
  const drawing = kind ? OTHERS[kind]!(rest, customers) : layer(name);
  return drawing ? new Response(drawing, { headers: { 'content-type': 'image/svg+xml' } }) : undefined;
}

const OTHERS: Record<string, (name: string, customers: Customer[]) => string | undefined> = {
  icono: icon,
  cerca: closeUpOf,
  retrato(owner, customers) {
    const customer = customers.find(({ id }) => id === owner);
    return customer && portrait(customer);
  },
};

function layer(name: string): string | undefined {
  const drawing = drawingOf(name);
  return drawing && frame(drawing);
}
