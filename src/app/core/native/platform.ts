import { Capacitor } from '@capacitor/core';
import type { Phone } from './stand-ins/phone';

declare global {
  interface Window {
    /** The phone that a browser plays, for the console and for tests; absent on a phone. */
    device?: Phone;
  }
}

type PlatformName = 'android' | 'ios' | 'web';

/** On a phone; in a browser every plugin has a stand-in, and `window.device` may play a phone. */
export const isNative = Capacitor.isNativePlatform();

export const platformName = (): PlatformName =>
  isNative ? (Capacitor.getPlatform() as PlatformName) : (window.device?.platform ?? 'web');

/** Settings blocks, device types and ids know two platforms: whatever is not Android counts as iOS. */
export const settingsBlock = (): 'android' | 'ios' => (platformName() === 'android' ? 'android' : 'ios');
