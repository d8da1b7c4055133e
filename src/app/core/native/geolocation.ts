import { Geolocation as Plugin } from '@capacitor/geolocation';
import { port } from './port';

export const Geolocation = port('geolocation', Plugin);
