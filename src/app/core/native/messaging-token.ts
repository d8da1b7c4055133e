import { registerPlugin } from '@capacitor/core';
import { port } from './port';

/** The token under which cloud messages reach this device. */
export interface MessagingTokenPlugin {
  getToken(): Promise<{ token: string }>;
  deleteInstance(): Promise<void>;
}

export const MessagingToken = port('messagingToken', registerPlugin<MessagingTokenPlugin>('MessagingToken'));
