import { registerPlugin } from '@capacitor/core';
import { port } from './port';

export interface InstallReferrerPlugin {
  /** What the store of Android knows about where the installation came from. */
  getReferrer(): Promise<{ referrer?: string }>;
}

export const InstallReferrer = port(
  'installReferrer',
  registerPlugin<InstallReferrerPlugin>('InstallReferrer'),
);
