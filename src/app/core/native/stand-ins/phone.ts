import { type PermissionState, WebPlugin } from '@capacitor/core';

/** A stand-in that other parts of the browser's phone can let speak. */
export class Speaker extends WebPlugin {
  emit = (event: string, data?: unknown) => this.notifyListeners(event, data);
}

type Properties = Record<string, unknown>;

/** An outside page, shown over the application as the in-app browser of a phone would show it. */
export interface PageInFront {
  id: string;
  url: string;
  /** Whether the application hears that the back button closes it. */
  hearsBack: boolean;
  /** What the application has run there. */
  scripts: string[];
  close(): void;
  /** Of one that was to come once it had loaded. */
  show(): void;
  /** The hardware back button. */
  back(): void;
  /** A link of the page to another application, or "tavlo://…". */
  follow(link: string): void;
  /** A message from the page to the application; the page itself sends it with `mobileApp.postMessage(…)`. */
  post(message: Properties): void;
}

/**
 * The phone that a browser plays: `window.device` in the console and in tests.
 * What is set here counts from the next call on; what is listed was done by the application.
 */
export const phone = {
  // ---- what the phone is like
  platform: 'web' as 'web' | 'android' | 'ios',
  id: 'browser',
  version: '1.0.0',
  /** Null when there is no such connection. */
  addresses: { carrier: null as string | null, wifi: '192.168.1.20' as string | null },
  offline: false,

  permissions: {
    location: 'granted' as PermissionState,
    camera: 'granted' as PermissionState,
    photos: 'granted' as PermissionState,
    contacts: 'granted' as PermissionState,
    push: 'granted' as PermissionState,
    tracking: 'granted' as PermissionState,
  },
  /** The customer's answer when the system asks for a permission. Android asks once more, an iPhone does not. */
  answer: 'granted' as 'granted' | 'denied',

  /** Null when the phone tells it to no application. */
  position: { latitude: 4.598889, longitude: -74.080833 } as { latitude: number; longitude: number } | null,
  biometrics: 'finger' as 'none' | 'finger' | 'face',
  /**
   * What becomes of the next biometric prompts. "other fingers": those that the phone knows have changed. "other
   * lock": the screen lock was taken off in between, and with it went all keys.
   */
  prompt: 'accept' as 'accept' | 'cancel' | 'no match' | 'interrupted' | 'other fingers' | 'other lock',
  contacts: [
    { name: 'Andrés Rojas', phones: ['312 345 6789'] },
    { name: 'Camila Torres', phones: ['+57 (300) 444-5566', '+57 300 444 5566'] },
    { name: 'Oficina', phones: ['(601) 743 2100'] },
    { name: 'Yo', phones: ['+57 300 123 4567'] },
    { name: 'Tía Rosa', phones: [] },
    { name: '', phones: ['01 8000 TAVLO'] },
  ] as { name: string; phones: string[] }[],
  /** The picture that the customer picks, Base64 without a head; null when the picker is closed. */
  photo: null as string | null,
  /** What the customer does with the share sheet. */
  shareSheet: 'sent' as 'sent' | 'closed',
  referrer: '',
  campaign: {} as Record<string, string>,
  liveUpdate: { version: 'builtin', next: null as string | null },
  scanner: {
    outcome: 'completed' as 'completed' | 'canceled' | 'unread' | 'broken',
    document: {
      documentType: 'CC' as 'CC' | 'TI',
      idNumber: '1020304050',
      birthDate: '1990-05-17',
      expeditionDate: '2008-06-02',
      gender: 'F',
      rh: 'O+',
    },
    estadoProceso: 1,
    aprobado: true,
  },

  // ---- what the customer does
  /** Sends the application to the background, or brings it back. */
  background(): void {
    phone.emit('app', 'appStateChange', { isActive: false });
    phone.emit('app', 'pause');
  },
  foreground(): void {
    phone.emit('app', 'appStateChange', { isActive: true });
    phone.emit('app', 'resume');
  },
  /** The hardware back button; it closes an outside page first. */
  back(): void {
    if (phone.pages.length) phone.pages.at(-1)?.back();
    else document.dispatchEvent(new Event('backbutton'));
  },
  /** Opens a link "tavlo://…". */
  open: (url: string) => phone.emit('app', 'appUrlOpen', { url }),
  /** Goes to a route that no button opens. */
  go: (path: string): Promise<unknown> => Promise.reject(new Error(`${path}: not started yet`)),
  /** Outside pages that are open, the one in front last. */
  pages: [] as PageInFront[],

  // ---- what the application did
  analytics: [] as { name: string; params: Properties }[],
  screens: [] as string[],
  engagement: [] as { name: string; properties: Properties }[],
  profile: {} as Properties,
  socialEvents: [] as { event: string; params?: Properties }[],
  errors: [] as { message: string; context: Properties }[],
  /** Whose errors these are. */
  errorUser: null as Properties | null,
  log: [] as string[],
  haptics: [] as string[],
  shared: [] as { title?: string; text?: string; url?: string; files?: string[] }[],
  /** Handed to other applications: addresses, "store:" and an application, "settings", "launcher". */
  opened: [] as string[],
  statusBar: { style: 'DEFAULT', visible: true },
  keyboardMode: 'native',

  // ---- the stand-ins of the plugins, by the name of their port; a test may replace an operation
  plugins: { app: new Speaker() } as Record<string, object>,
  /** `emit('keyboard', 'keyboardDidHide')`, `emit('liveUpdate', 'download', { percent: 40 })` */
  emit: (plugin: string, event: string, data?: unknown) =>
    (phone.plugins[plugin] as Speaker).emit(event, data),
};

export type Phone = typeof phone;

/** What a test may say before the application starts; records are filled in where they say nothing. */
export type PhoneSettings = {
  [Name in keyof Phone]?: Phone[Name] extends unknown[] ? Phone[Name] : Partial<Phone[Name]>;
};
