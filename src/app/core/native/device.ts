import { Device as Plugin } from '@capacitor/device';
import { port } from './port';

export const Device = port('device', Plugin);

/** What the backend knows this device by. */
export const deviceId = async (): Promise<string> => (await Device.getId()).identifier;
