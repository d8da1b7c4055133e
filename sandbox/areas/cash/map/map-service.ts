/*
 * Answers requests for a map of the city in two forms, both built from the shapes in CITY, which
 * are given in metres east and north of MIDDLE. The style turns them into degrees once, when the
 * module loads. A picture is drawn for each request and keeps the metres, leaving the scaling to
 * an SVG transform. Both take their scale from metresPerPixel, so a line is equally wide in either
 * form.
 */
import { refuse } from '../../../operations.ts';
import { CITY, GROUND } from './city.ts';

const MIDDLE = { latitude: 4.63, longitude: -74.09 };
const PER_DEGREE = 111_320;
/**
 * A degree of longitude is shorter than one of latitude away from the equator, here by a factor of
 * about 0.997, so only east-west distances need this.
 */
const SHRINK = Math.cos((MIDDLE.latitude * Math.PI) / 180);

/** How many metres one pixel shows. */
const metresPerPixel = (zoom: number) => (78_271.5 * SHRINK) / 2 ** zoom;

/** The map itself, for who draws it. */
const style = {
  version: 8,
  name: 'Ciudad',
  sources: Object.fromEntries(
    CITY.map(({ width, lines }, index) => {
      const coordinates = lines.map((line) =>
        line.map(([east, north]) => [
          MIDDLE.longitude + east / PER_DEGREE / SHRINK,
          MIDDLE.latitude + north / PER_DEGREE,
        ]),
      );
      const geometry = width
        ? { type: 'MultiLineString', coordinates }
        : { type: 'MultiPolygon', coordinates: coordinates.map((ring) => [ring]) };
      return [`${index}`, { type: 'geojson', data: { type: 'Feature', properties: {}, geometry } }];
    }),
  ),
  layers: [
    { id: 'ground', type: 'background', paint: { 'background-color': GROUND } },
    ...CITY.map(({ colour, width }, index) => {
      const layer = { id: `${index}`, source: `${index}` };
      if (!width) return { ...layer, type: 'fill', paint: { 'fill-color': colour } };
      const pixels = (zoom: number) => [zoom, width / metresPerPixel(zoom)];
      // Pixels per metre double with each zoom level, as does a curve of base 2, so two stops give
      // the true width at every zoom from 8 to 20.
      const grown = ['interpolate', ['exponential', 2], ['zoom'], ...pixels(8), ...pixels(20)];
      return { ...layer, type: 'line', paint: { 'line-color': colour, 'line-width': grown } };
    }),
  ],
};

/** The same city as a picture. */
function picture(longitude: number, latitude: number, zoom: number, width: number, height: number): string {
  const scale = 1 / metresPerPixel(zoom);
  // Where MIDDLE falls in the picture. For -74.102,4.662,13/390x700 a pixel shows about 9.52
  // metres, which puts it at about 335 across and 724 down, below the lower edge, as the view lies
  // further north.
  const left = width / 2 - (longitude - MIDDLE.longitude) * PER_DEGREE * SHRINK * scale;
  const top = height / 2 + (latitude - MIDDLE.latitude) * PER_DEGREE * scale;
  const paths = CITY.map(({ colour, width: broad, lines }) => {
    const path = lines.map((line) => `M${line.join('L')}`).join('');
    return `<path d="${path}" ${broad ? `fill="none" stroke="${colour}" stroke-width="${broad}"` : `fill="${colour}"`}/>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 2}" height="${height * 2}" viewBox="0 0 ${width} ${height}">
<rect width="100%" height="100%" fill="${GROUND}"/>
<g transform="translate(${left} ${top}) scale(${scale} ${-scale})">${paths.join('')}</g></svg>`;
}

/** "…/static/-74.102,4.662,13/390x700@2x" */
const STATIC = /\/static\/([-\d.]+),([-\d.]+),([\d.]+)\/(\d+)x(\d+)@2x$/;

/** Draws the city below the cash points: as a style, and as pictures. */
export function mapService(path: string): Response {
  // The groups of STATIC must stay in the order of picture's parameters, longitude before
  // latitude, because they are spread into it.
  const wish = STATIC.exec(path)?.slice(1).map(Number) as Parameters<typeof picture> | undefined;
  if (wish) return new Response(picture(...wish), { headers: { 'content-type': 'image/svg+xml' } });
  return path.endsWith('styles/v1/tavlo/ciudad') ? Response.json(style) : refuse(404, 'NOT_FOUND', path);
}
