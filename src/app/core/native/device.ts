import { Device as Plugin } from '@capacitor/device';
import { App } from './app';
import { NetworkInterface } from './network-interface';
import { platformName } from './platform';
import { port } from './port';

export const Device = port('device', Plugin);

/** What the backend knows this device by. */
export const deviceId = async (): Promise<string> => (await Device.getId()).identifier;

export const deviceTypeId = (): 1 | 2 => (platformName() === 'android' ? 1 : 2);

/** The installed version of the application. */
export const appVersion = async (): Promise<string> => (await App.getInfo()).version;

/** The address of the device on its mobile network or its Wi-Fi; nothing when it has neither. */
export async function deviceIp(first: 'carrier' | 'wifi' = 'carrier'): Promise<string | undefined> {
  const lookUps = [() => NetworkInterface.getCarrierAddress(), () => NetworkInterface.getWifiAddress()];
  for (const lookUp of first === 'wifi' ? lookUps.reverse() : lookUps) {
    const { ip } = await lookUp().catch(() => ({ ip: undefined }));
    if (ip) return ip;
  }
  return undefined;
}
