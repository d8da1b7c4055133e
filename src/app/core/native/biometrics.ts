import { NativeBiometric as Plugin } from '@capgo/capacitor-native-biometric';
import { port } from './port';

export { AccessControl, BiometricAuthError, BiometryType } from '@capgo/capacitor-native-biometric';

export const Biometrics = port('biometrics', Plugin);
