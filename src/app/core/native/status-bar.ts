import { StatusBar as Plugin } from '@capacitor/status-bar';
import { port } from './port';

export { Style } from '@capacitor/status-bar';

export const StatusBar = port('statusBar', Plugin);
