import { WebPlugin } from '@capacitor/core';
import type { PlatformName } from '../platform';

class AppStandIn extends WebPlugin {
  emit = (event: string, data?: unknown) => this.notifyListeners(event, data);
  getInfo = async () => ({ name: 'Tavlo', id: 'co.tavlo.app', version: '1.0.0', build: '1' });
  getLaunchUrl = async () => undefined;
}

const app = new AppStandIn();

const device = {
  platform: 'web' as PlatformName,
  /** What the backend knows the device by. */
  id: 'browser',
  /** Sends the application to the background, or brings it back. */
  background: () => app.emit('pause'),
  foreground: () => app.emit('resume'),
  /** The hardware back button. */
  back: () => document.dispatchEvent(new Event('backbutton')),
  /** Opens a link "tavlo://…". */
  open: (url: string) => app.emit('appUrlOpen', { url }),
  plugins: {
    app,
    device: { getId: async () => ({ identifier: device.id }) },
  } as Record<string, object>,
};

export type Device = typeof device;

/** A test may say what the phone is like before the application starts. */
window.device = Object.assign(device, window.device);
