import type { QuibAccessory } from '@core/backend/savings/quib.types';

/** Layers that mean something to the look. */
const COLOUR = 1;
export const EYES = 3;
const COSTUME = 6;
/** Eyes and arms take the colour of the body. */
const DYED = [EYES, 100];

/** What the piggy wears. A costume hides everything else, which comes back when it is taken off. */
export interface Look {
  worn: QuibAccessory[];
  /** To put on again. */
  below: QuibAccessory[];
  /** The colour of the body, as the backend writes it. */
  tint: string;
}

export const NOTHING: Look = { worn: [], below: [], tint: '' };

const isCostume = ({ category_id }: QuibAccessory) => category_id === COSTUME;
const isNoCostume = (layer: QuibAccessory) => !isCostume(layer);

/** The look of a list of layers, such as the backend keeps it. */
export function lookOf(layers: QuibAccessory[], { tint }: Look = NOTHING): Look {
  const dyed = layers.find(({ category_id, base_color }) => category_id !== COLOUR && base_color);
  return {
    worn: layers.some(isCostume) ? layers.filter(isCostume) : layers,
    below: layers.filter(isNoCostume),
    tint: dyed?.base_color ?? tint,
  };
}

/** Whether a costume makes room for what an accessory brings. */
export const isUncovered = ({ worn }: Look, layers: QuibAccessory[]): boolean =>
  worn.length === 1 && !!layers.length && !layers.some(isCostume);

/** Each layer takes the place of the one of its kind. */
const putOver = (worn: QuibAccessory[], layers: QuibAccessory[]): QuibAccessory[] => [
  ...worn.filter(({ category_id }) => layers.every((layer) => layer.category_id !== category_id)),
  ...layers,
];

/** With the layers that an accessory brings. */
export function dress(look: Look, layers: QuibAccessory[]): Look {
  if (!layers.length) return look;
  if (layers.some(isCostume)) {
    return { ...look, worn: layers, below: look.worn.some(isCostume) ? look.below : layersOf(look) };
  }
  const { worn, tint } = isUncovered(look, layers) ? undress(look, COSTUME) : look;
  const body = layers.find(({ category_id }) => category_id === COLOUR);
  return {
    ...look,
    // A costume that hides nothing stays on until there is a body.
    worn: putOver(body && !look.below.length ? worn.filter(isNoCostume) : worn, layers),
    tint: body?.base_color ?? tint,
  };
}

/** No piggy is without them. */
export const isNeeded = (category: number): boolean => category === COLOUR || category === EYES;

/** Whether there is a body without eyes: below a costume that was kept alone there are none. */
export const lacksEyes = ({ worn }: Look): boolean =>
  worn.some(({ category_id }) => category_id === COLOUR) &&
  worn.every(({ category_id }) => category_id !== EYES);

/** Without the accessory of a category. */
export function undress(look: Look, category: number): Look {
  if (isNeeded(category)) return look;
  if (category === COSTUME)
    return look.worn.some(isCostume) && look.below.length ? lookOf(look.below, look) : look;
  return { ...look, worn: look.worn.filter(({ category_id }) => category_id !== category) };
}

/** Whether it wears nothing, and never did. */
export const isBlank = ({ worn, below }: Look): boolean => !worn.length && !below.length;

/** From the back to the front, each with the colour in which it is drawn. */
export const layersOf = ({ worn, tint }: Look): QuibAccessory[] =>
  worn
    .map((layer) => (DYED.includes(layer.category_id) && tint ? { ...layer, base_color: tint } : layer))
    .sort((one, other) => one.ordering - other.ordering);

/** What the backend keeps: with a costume also what it hides, which comes back another day. */
export const keptOf = (look: Look): QuibAccessory[] =>
  layersOf(look.worn.some(isCostume) ? { ...look, worn: putOver(look.below, look.worn) } : look);

/** The colour that replaces those of the picture; most keep their own. */
export const tintOf = ({ category_id, base_color }: QuibAccessory): string | undefined =>
  DYED.includes(category_id) ? base_color : undefined;

export const isWorn = ({ worn }: Look, { accessory_id, category_id }: QuibAccessory): boolean =>
  worn.some((layer) => layer.accessory_id === accessory_id && layer.category_id === category_id);
