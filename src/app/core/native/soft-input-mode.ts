import { registerPlugin } from '@capacitor/core';
import { port } from './port';

/** How Android makes room for the keyboard. */
export interface SoftInputModePlugin {
  set(options: { mode: 'adjustPan' | 'adjustResize' }): Promise<void>;
}

export const SoftInputMode = port('softInputMode', registerPlugin<SoftInputModePlugin>('SoftInputMode'));
