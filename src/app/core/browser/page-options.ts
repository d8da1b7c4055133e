import { environment } from '@environment';
import { BackgroundColor, type OpenWebViewOptions, ToolBarType } from '../native/in-app-browser';
import { platformName } from '../native/platform';

export type PageOptions = Partial<OpenWebViewOptions>;

/** For every page: left to themselves, Android and iPhones differ. */
export const COMMON: PageOptions = {
  // Otherwise an iPhone calls every page "New Window".
  title: '',
  // Otherwise an iPhone has a black ground, and in dark mode a black bar.
  backgroundColor: BackgroundColor.WHITE,
  toolbarColor: '#FFFFFF',
  toolbarTextColor: environment.colors.green_dark,
  // Otherwise the system's own bar covers the end of a page, and the button there.
  enabledSafeBottomMargin: true,
  // Android's back button leads one page back first, as a swipe does on an iPhone.
  activeNativeNavigationForWebview: true,
  // Android's web view shows no documents: another application does, or nobody.
  handleDownloads: platformName() === 'android',
};

/** Nothing but the page, and a cross. */
export const PLAIN: PageOptions = { ...COMMON, toolbarType: ToolBarType.COMPACT, visibleTitle: false };

/** With keys to go back and forward, and no memory of who was here before. Android shows where the page is from. */
export const BROWSER: PageOptions = {
  ...COMMON,
  toolbarType: ToolBarType.NAVIGATION,
  clearCacheOnOpen: true,
  clearCookiesOnOpen: true,
};
