import { InAppBrowser, type OpenWebViewOptions } from '../native/in-app-browser';
import { StorageKeys, StorageProvider } from '../session/storage.provider';

const storage = new StorageProvider();
const kept = (key: string) => storage.get(key).catch(() => '');

/** Pages may know their customer from before, but nobody else: the first one after another customer has no cookies. */
export async function openForCustomer(options: OpenWebViewOptions): Promise<{ id: string }> {
  const [phone, last] = await Promise.all([kept(StorageKeys.Phone), kept(StorageKeys.KnownOutside)]);
  if (phone === last) return InAppBrowser.openWebView(options);
  const opened = await InAppBrowser.openWebView({ ...options, clearCookiesOnOpen: true });
  // Not before: where no page came the cookies may still be there.
  void storage.set(StorageKeys.KnownOutside, phone);
  return opened;
}
