import { registerPlugin } from '@capacitor/core';
import { port } from './port';

export interface AdvertisingIdPlugin {
  getTrackingStatus(): Promise<{ status: 'Authorized' | 'Denied' | 'Restricted' | 'Not Determined' }>;
  /** Shows the question of the system. */
  requestTracking(): Promise<{ value: string }>;
}

export const AdvertisingId = port('advertisingId', registerPlugin<AdvertisingIdPlugin>('AdvertisingId'));
