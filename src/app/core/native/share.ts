import { Share as Plugin } from '@capacitor/share';
import { port } from './port';

/** The share sheet; it fails when the customer closes it. */
export const Share = port('share', Plugin);
