import { AndroidSettings, IOSSettings, NativeSettings as Plugin } from 'capacitor-native-settings';
import { port } from './port';

const NativeSettings = port('nativeSettings', Plugin);

/** The application's own page in the settings of the phone, where a refused permission can be given after all. */
export const openSettingsPage = () =>
  NativeSettings.open({ optionAndroid: AndroidSettings.ApplicationDetails, optionIOS: IOSSettings.App });
