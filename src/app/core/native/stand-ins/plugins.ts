import type { ContactsPlugin, PhoneType } from '@capacitor-community/contacts';
import type { AppPlugin } from '@capacitor/app';
import { type CameraPlugin, CameraResultType } from '@capacitor/camera';
import { CapacitorException, type ExceptionCode } from '@capacitor/core';
import type { DevicePlugin } from '@capacitor/device';
import type { GeolocationPlugin } from '@capacitor/geolocation';
import type { HapticsPlugin } from '@capacitor/haptics';
import type { KeyboardPlugin } from '@capacitor/keyboard';
import type { PushNotificationsPlugin } from '@capacitor/push-notifications';
import type { SharePlugin } from '@capacitor/share';
import type { SplashScreenPlugin } from '@capacitor/splash-screen';
import type { StatusBarPlugin } from '@capacitor/status-bar';
import {
  AuthenticationStrength,
  BiometricAuthError,
  BiometryType,
  type NativeBiometricPlugin,
} from '@capgo/capacitor-native-biometric';
import type { NativeSettingsPlugin } from 'capacitor-native-settings';
import type { AdvertisingIdPlugin } from '../advertising-id';
import type { AnalyticsPlugin } from '../analytics';
import type { DiagnosticLogPlugin } from '../diagnostic-log';
import type { DocumentScannerPlugin } from '../document-scanner';
import type { EngagementPlugin } from '../engagement';
import type { ErrorTrackingPlugin } from '../error-tracking';
import type { InstallReferrerPlugin } from '../install-referrer';
import type { LiveUpdatePlugin } from '../live-update';
import type { MessagingTokenPlugin } from '../messaging-token';
import type { NetworkInterfacePlugin } from '../network-interface';
import type { SocialEventsPlugin } from '../social-events';
import type { SoftInputModePlugin } from '../soft-input-mode';
import type { StoreListingPlugin } from '../store-listing';
import { inFront, request } from './in-front';
import { phone, Speaker } from './phone';

const nothing = async () => undefined;

const refuse = (message: string, code?: BiometricAuthError | string): never => {
  throw new CapacitorException(message, code?.toString() as ExceptionCode);
};

/** Android needs no permission for photos that the customer picks. */
const cameraState = async () => ({
  camera: phone.permissions.camera,
  photos: phone.platform === 'android' ? ('granted' as const) : phone.permissions.photos,
});

async function locationState() {
  if (!phone.position) refuse('Location services are not enabled.', 'OS-PLUG-GLOC-0007');
  return { location: phone.permissions.location, coarseLocation: phone.permissions.location };
}

const addressOf = (connection: keyof typeof phone.addresses) => async () => ({
  ip: phone.addresses[connection] ?? refuse(`no ${connection} address`),
});

function promptBiometrics(): Promise<void> {
  // Android counts the touches, and closes the prompt after the last.
  const noMatch =
    phone.platform === 'ios'
      ? BiometricAuthError.AUTHENTICATION_FAILED
      : BiometricAuthError.USER_TEMPORARY_LOCKOUT;
  return inFront(() => {
    if (phone.biometrics === 'none') refuse('No biometrics', BiometricAuthError.BIOMETRICS_UNAVAILABLE);
    if (phone.prompt === 'cancel') refuse('Cancelled by the customer', BiometricAuthError.USER_CANCEL);
    if (phone.prompt === 'interrupted') refuse('Cancelled by a call', BiometricAuthError.SYSTEM_CANCEL);
    if (phone.prompt === 'no match') refuse('No match', noMatch);
  });
}

function scan() {
  const { outcome, document } = phone.scanner;
  if (outcome === 'broken') refuse('The scanner does not work');
  const state = { canceled: outcome === 'canceled', completed: outcome === 'completed' };
  return { scan: { ...state, data: document, face: { image: 'face' } } };
}

const TRACKING = {
  granted: 'Authorized',
  denied: 'Denied',
  prompt: 'Not Determined',
  'prompt-with-rationale': 'Not Determined',
} as const;

interface StandIns {
  app: Partial<AppPlugin>;
  device: Partial<DevicePlugin>;
  statusBar: Partial<StatusBarPlugin>;
  splashScreen: Partial<SplashScreenPlugin>;
  haptics: Partial<HapticsPlugin>;
  geolocation: Partial<GeolocationPlugin>;
  camera: Partial<CameraPlugin>;
  contacts: Partial<ContactsPlugin>;
  share: Partial<SharePlugin>;
  keyboard: Partial<KeyboardPlugin>;
  pushNotifications: Partial<PushNotificationsPlugin>;
  biometrics: Partial<NativeBiometricPlugin>;
  nativeSettings: Partial<NativeSettingsPlugin>;
  systemBrowser: { open(url: string): Promise<void> };
  analytics: AnalyticsPlugin;
  engagement: EngagementPlugin;
  errorTracking: ErrorTrackingPlugin;
  diagnosticLog: DiagnosticLogPlugin;
  socialEvents: SocialEventsPlugin;
  advertisingId: AdvertisingIdPlugin;
  installReferrer: InstallReferrerPlugin;
  storeListing: StoreListingPlugin;
  messagingToken: MessagingTokenPlugin;
  networkInterface: NetworkInterfacePlugin;
  liveUpdate: Partial<LiveUpdatePlugin>;
  documentScanner: DocumentScannerPlugin;
  softInputMode: SoftInputModePlugin;
}

const standIns: StandIns = {
  app: {
    getInfo: async () => ({ name: 'Tavlo', id: 'co.tavlo.app', version: phone.version, build: '1' }),
    minimizeApp: async () => {
      phone.opened.push('launcher');
      phone.background();
    },
  },
  device: {
    getId: async () => ({ identifier: phone.id }),
    getInfo: async () => ({
      model: 'browser',
      platform: phone.platform,
      operatingSystem: 'unknown',
      osVersion: '',
      manufacturer: '',
      isVirtual: false,
      webViewVersion: '',
    }),
  },
  statusBar: {
    setStyle: async ({ style }) => void (phone.statusBar.style = style),
    show: async () => void (phone.statusBar.visible = true),
    hide: async () => void (phone.statusBar.visible = false),
  },
  splashScreen: { show: nothing, hide: nothing },
  haptics: {
    impact: async (options) => void phone.haptics.push(options?.style ?? 'impact'),
    notification: async (options) => void phone.haptics.push(options?.type ?? 'notification'),
  },
  geolocation: {
    checkPermissions: locationState,
    requestPermissions: async () => {
      await locationState();
      await request('location');
      return locationState();
    },
    getCurrentPosition: async () => {
      if ((await request('location')) !== 'granted' || !phone.position) return refuse('No position');
      const unknown = {
        accuracy: 10,
        altitude: null,
        altitudeAccuracy: null,
        speed: null,
        heading: null,
        magneticHeading: null,
        trueHeading: null,
        headingAccuracy: null,
        course: null,
      };
      return { timestamp: Date.now(), coords: { ...unknown, ...phone.position } };
    },
  },
  camera: {
    checkPermissions: cameraState,
    requestPermissions: async (options) => {
      for (const permission of options?.permissions ?? (['camera', 'photos'] as const))
        if ((await cameraState())[permission] !== 'granted') await request(permission);
      return cameraState();
    },
    getPhoto: async ({ resultType }) => {
      const { photos } = await cameraState();
      if (photos !== 'granted' && (await request('photos')) !== 'granted')
        refuse('User denied access to photos');
      const base64String = await inFront(() => phone.photo ?? refuse('User cancelled photos app'));
      const photo = { format: 'jpeg', saved: false };
      return resultType === CameraResultType.Base64
        ? { ...photo, base64String }
        : { ...photo, dataUrl: `data:image/jpeg;base64,${base64String}` };
    },
  },
  contacts: {
    checkPermissions: async () => ({ contacts: phone.permissions.contacts }),
    requestPermissions: async () => ({ contacts: await request('contacts') }),
    getContacts: async () => {
      if ((await request('contacts')) !== 'granted') refuse('Permission is required to access contacts.');
      const named = { given: null, middle: null, family: null, prefix: null, suffix: null };
      return {
        // What an entry does not have is missing there.
        contacts: phone.contacts.map(({ name, phones }, index) => ({
          contactId: String(index),
          ...(name && { name: { ...named, display: name } }),
          ...(phones.length && {
            phones: phones.map((number) => ({ type: 'mobile' as PhoneType, number })),
          }),
        })),
      };
    },
  },
  share: {
    share: (options) =>
      inFront(() => {
        if (phone.shareSheet === 'closed') refuse('Share canceled');
        phone.shared.push(options);
        return { activityType: 'com.example.chat' };
      }),
  },
  keyboard: Object.assign(new Speaker(), {
    setResizeMode: async ({ mode }: { mode: string }) => {
      if (phone.platform === 'android') refuse('not implemented', 'UNIMPLEMENTED');
      phone.keyboardMode = mode;
    },
  }),
  pushNotifications: {
    checkPermissions: async () => ({ receive: phone.permissions.push }),
    requestPermissions: async () => ({ receive: await request('push') }),
    register: nothing,
  },
  biometrics: {
    isAvailable: async () => ({
      isAvailable: phone.biometrics !== 'none',
      biometryType: { none: BiometryType.NONE, finger: BiometryType.FINGERPRINT, face: BiometryType.FACE_ID }[
        phone.biometrics
      ],
      authenticationStrength: AuthenticationStrength.STRONG,
      deviceIsSecure: true,
      strongBiometryIsAvailable: phone.biometrics !== 'none',
    }),
    verifyIdentity: promptBiometrics,
    // Kept across reloads, as a phone keeps it across starts; nobody is asked for a finger.
    setData: async ({ key, value }) => {
      // Older Androids make no new key beside what is left of a lost one.
      const isLeft = phone.platform === 'android' && localStorage.getItem(`device.${key}`) !== null;
      if (isLeft && phone.prompt === 'other lock') refuse('Failed to save data');
      localStorage.setItem(`device.${key}`, value);
    },
    deleteData: async ({ key }) => localStorage.removeItem(`device.${key}`),
    getSecureData: async ({ key }) => {
      const value = localStorage.getItem(`device.${key}`);
      const { NO_PROTECTED_CREDENTIALS_FOUND: LOST, UNKNOWN_ERROR } = BiometricAuthError;
      if (value === null) return refuse('Nothing kept', LOST);
      // Android keeps what it cannot open any more.
      if (phone.prompt === 'other lock' && phone.platform === 'android')
        refuse('Biometric crypto object unavailable', UNKNOWN_ERROR);
      if (phone.prompt.startsWith('other')) {
        localStorage.removeItem(`device.${key}`);
        refuse('Biometric enrollment changed', phone.platform === 'android' ? UNKNOWN_ERROR : LOST);
      }
      await promptBiometrics();
      return { value };
    },
  },
  nativeSettings: {
    open: async () => {
      // The question that was refused leaves first.
      await new Promise((resolve) => setTimeout(resolve));
      phone.opened.push('settings');
      phone.background();
      // Android answers once the customer is back.
      if (phone.platform === 'android')
        await new Promise((resolve) => void (phone.plugins['app'] as Speaker).addListener('resume', resolve));
      return { status: true };
    },
  },
  systemBrowser: { open: async (url) => void phone.opened.push(url) },
  analytics: {
    logEvent: async (event) => void phone.analytics.push(event),
    setCurrentScreen: async ({ screenName }) => void phone.screens.push(screenName),
    getAppInstanceId: async () => ({ appInstanceId: 'browser' }),
  },
  engagement: {
    notifyDeviceReady: nothing,
    setDebugLevel: nothing,
    enablePersonalization: nothing,
    registerPush: nothing,
    createNotificationChannel: nothing,
    recordEvent: async (event) => void phone.engagement.push(event),
    login: async ({ profile }) => void Object.assign(phone.profile, profile),
    getProfileProperty: async ({ name }) => ({ value: phone.profile[name] }),
    setLocation: async (location) => void (phone.profile['location'] = location),
    getCampaignDetails: async () => phone.campaign,
  },
  errorTracking: {
    captureException: async (report) => void phone.errors.push(report),
    captureMessage: async ({ message, tags }) => void phone.errors.push({ message, context: tags }),
    setUser: async ({ user }) => void (phone.errorUser = user),
    setTag: nothing,
  },
  diagnosticLog: { log: async ({ message }) => void phone.log.push(message) },
  socialEvents: { logEvent: async (event) => void phone.socialEvents.push(event) },
  advertisingId: {
    getTrackingStatus: async () => ({ status: TRACKING[phone.permissions.tracking] }),
    requestTracking: async () => ({ value: await request('tracking') }),
  },
  installReferrer: { getReferrer: async () => ({ referrer: phone.referrer }) },
  storeListing: {
    openStoreListing: async ({ appId }) => {
      if (phone.platform === 'web') refuse('A browser has no store');
      phone.opened.push(`store:${appId}`);
    },
  },
  messagingToken: { getToken: async () => ({ token: 'browser-token' }), deleteInstance: nothing },
  networkInterface: { getCarrierAddress: addressOf('carrier'), getWifiAddress: addressOf('wifi') },
  liveUpdate: Object.assign(new Speaker(), {
    notifyAppReady: nothing,
    current: async () => ({ bundle: { version: phone.liveUpdate.version }, native: phone.version }),
    getNextBundle: async () => {
      const { next } = phone.liveUpdate;
      return { bundle: next ? { version: next } : null };
    },
  }),
  documentScanner: {
    scanDocument: async () => scan(),
    scanFace: async () => scan(),
    requestValidation: async () => ({
      validation: {
        guidCiudadano: 'person',
        procesoConvenioGuid: 'process',
        estadoProceso: phone.scanner.estadoProceso,
      },
    }),
    saveDocumentSides: nothing,
    saveBiometric: nothing,
    validateBiometric: nothing,
    consultValidation: async () => ({ validationData: { aprobado: phone.scanner.aprobado } }),
  },
  softInputMode: { set: async ({ mode }) => void (phone.keyboardMode = mode) },
};

Object.assign(phone.plugins['app'], standIns.app);
phone.plugins = { ...standIns, ...phone.plugins };
