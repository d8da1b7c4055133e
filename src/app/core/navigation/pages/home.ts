import { homePage } from '../page';

export const HISTORY = homePage('mi-historial');
/** Requests for money that wait for an answer. */
export const INBOX = homePage('modal-notifications');
export const STORE = homePage('bazar');
/** Stands behind an outside page, and leaves when that page ends. */
export const WEBVIEW = homePage<{
  /** Callers of the crypto partner's page leave it out. */
  typeOfWebView?: 'browser' | 'in-app' | 'webview' | 'iframe' | 'iframe-handshake';
  urlToOpen?: string;
  isBanexCoin?: true;
  webViewBanexCoin?: string;
  /** An address with a slash in front. */
  returnTo?: string;
}>('webview');
