import { PushNotifications as Plugin } from '@capacitor/push-notifications';
import { port } from './port';

export const PushNotifications = port('pushNotifications', Plugin);
