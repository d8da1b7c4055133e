import { Filesystem as Plugin } from '@capacitor/filesystem';
import { port } from './port';

export { Directory } from '@capacitor/filesystem';

export const Filesystem = port('filesystem', Plugin);
