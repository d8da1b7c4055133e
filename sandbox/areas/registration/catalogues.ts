/*
 * Holds the fixed choices of the sign-up forms: countries with drawn flags, document types,
 * genders and the link to the agreement. The flags are built once, when the module loads, and
 * travel inside the answer as data URLs. The country list also serves to find the country of a
 * phone number.
 */
import type { Operations } from '../../operations.ts';

/** Stripes from top to bottom, or from left to right; a repeated colour is a wider stripe. */
function flag(colours: string[], upright = false): string {
  // The picture is 60 units wide and high: four colours give stripes of 15, so yellow named twice
  // covers 30.
  const size = 60 / colours.length;
  const stripes = colours.map((colour, index) =>
    upright
      ? `<rect x="${index * size}" width="${size}" height="60" fill="${colour}"/>`
      : `<rect y="${index * size}" width="60" height="${size}" fill="${colour}"/>`,
  );
  // Encoding is needed because the # of a colour would otherwise start the fragment of the URL.
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 60">${stripes.join('')}</svg>`;
  return `data:image/svg+xml,${encodeURIComponent(picture)}`;
}

/**
 * Names and colours are matched by position, so both lists must keep the same order.
 */
const [yellow, blue, red, white, green] = ['#fcd116', '#003893', '#ce1126', '#ffffff', '#006847'];

const country = (list_id: string, description: string, idd_root: string, code: string, picture: string) => ({
  list_id,
  description,
  idd_root,
  code,
  flag: picture,
});

/**
 * The first entry is what countryOf falls back to, so moving Colombia changes the answer for
 * unknown numbers. No calling code here begins with another, so the order does not affect a match.
 */
const COUNTRIES = [
  country('45', 'Colombia', '57', 'CO', flag([yellow, yellow, blue, red])),
  country('60', 'Ecuador', '593', 'EC', flag([yellow, yellow, blue, red])),
  country('66', 'España', '34', 'ES', flag([red, yellow, yellow, red])),
  country('136', 'México', '52', 'MX', flag([green, white, red], true)),
  country('168', 'Perú', '51', 'PE', flag([red, white, red], true)),
  country('231', 'Venezuela', '58', 'VE', flag([yellow, blue, red])),
];

/** The country of a phone number with its calling code. */
export const countryOf = (phone: string) =>
  COUNTRIES.find(({ idd_root }) => phone.startsWith(idd_root)) ?? COUNTRIES[0]!;

export const catalogueOperations: Operations = {
  'GET signup/listCountries': () => COUNTRIES,
  'GET signup/documentTypes': () => [
    { id: 1, description: 'Cédula de ciudadanía', notation: 'CC' },
    { id: 2, description: 'Tarjeta de identidad', notation: 'TI' },
  ],
  'GET signup/genders': () => [
    { id: 1, name: 'Masculino' },
    { id: 2, name: 'Femenino' },
  ],
  'GET signup/getAgreements': () => ({ url: '/outside/contrato' }),
};
