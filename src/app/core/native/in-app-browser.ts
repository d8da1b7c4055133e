import { InAppBrowser as Plugin } from '@capgo/capacitor-inappbrowser';
import { port } from './port';

export { BackgroundColor, ToolBarType, type OpenWebViewOptions } from '@capgo/capacitor-inappbrowser';

export const InAppBrowser = port('inAppBrowser', Plugin);

/** The phone's own browser is no plugin: the bridge hands windows of that name to it. */
export const SystemBrowser = port('systemBrowser', {
  open: async (url: string): Promise<void> => void window.open(url, '_system'),
});
