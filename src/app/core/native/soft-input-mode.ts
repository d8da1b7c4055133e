import { Capacitor, registerPlugin } from '@capacitor/core';
import { isNative, platformName } from './platform';
import { port } from './port';

/** How Android makes room for the keyboard. */
export interface SoftInputModePlugin {
  set(options: { mode: 'adjustPan' | 'adjustResize' }): Promise<void>;
}

export const SoftInputMode = port('softInputMode', registerPlugin<SoftInputModePlugin>('SoftInputMode'));

/** Not every build has it. */
export const hasSoftInputMode = () =>
  platformName() === 'android' && (!isNative || Capacitor.isPluginAvailable('SoftInputMode'));
