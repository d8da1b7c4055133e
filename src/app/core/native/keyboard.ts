import { Keyboard as Plugin } from '@capacitor/keyboard';
import { port } from './port';

export { KeyboardResize } from '@capacitor/keyboard';

export const Keyboard = port('keyboard', Plugin);
