import { type PluginListenerHandle, registerPlugin } from '@capacitor/core';
import { port } from './port';

interface Bundle {
  /** "builtin" for the one that was installed with the application. */
  version: string;
}

/** Newer versions of the web part, which come without the store. */
export interface LiveUpdatePlugin {
  /** Confirms that the running bundle started; without it the phone goes back to the one before. */
  notifyAppReady(): Promise<void>;
  current(): Promise<{ bundle: Bundle; native: string }>;
  /** The bundle that waits for the next start. */
  getNextBundle(): Promise<{ bundle: Bundle | null }>;
  addListener(
    event: 'download',
    listener: (state: { percent: number }) => void,
  ): Promise<PluginListenerHandle>;
  addListener(event: 'downloadComplete', listener: () => void): Promise<PluginListenerHandle>;
}

export const LiveUpdate = port('liveUpdate', registerPlugin<LiveUpdatePlugin>('LiveUpdate'));
