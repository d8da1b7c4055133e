import { Haptics as Plugin } from '@capacitor/haptics';
import { port } from './port';

export { ImpactStyle, NotificationType } from '@capacitor/haptics';

export const Haptics = port('haptics', Plugin);
