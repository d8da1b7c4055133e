import { Geolocation as Plugin } from '@capacitor/geolocation';
import { port } from './port';

/**
 * Who allows no more than an approximate position has granted `coarseLocation` alone, and that is enough:
 * nothing here needs the exact one.
 */
export const Geolocation = port('geolocation', Plugin);
