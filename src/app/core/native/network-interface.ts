import { registerPlugin } from '@capacitor/core';
import { port } from './port';

/** The addresses of the phone; each look-up fails when there is no such connection. */
export interface NetworkInterfacePlugin {
  getCarrierAddress(): Promise<{ ip: string }>;
  getWifiAddress(): Promise<{ ip: string }>;
}

export const NetworkInterface = port(
  'networkInterface',
  registerPlugin<NetworkInterfacePlugin>('NetworkInterface'),
);
