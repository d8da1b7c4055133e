import { isNative } from '../native/platform';

/** Only secure pages; a browser also shows what its own machine serves. */
export function secureAddress(address: string): string {
  const { protocol, hostname, href } = new URL(address, isNative ? undefined : location.href);
  const isLocal = !isNative && ['localhost', '127.0.0.1'].includes(hostname);
  if (protocol !== 'https:' && !(isLocal && protocol === 'http:')) throw new Error('Not a secure address');
  return href;
}
