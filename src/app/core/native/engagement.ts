import { registerPlugin } from '@capacitor/core';
import { port } from './port';

export type Properties = Record<string, unknown>;

/** The service that keeps a profile of each customer and sends them messages. */
export interface EngagementPlugin {
  notifyDeviceReady(): Promise<void>;
  setDebugLevel(options: { level: number }): Promise<void>;
  enablePersonalization(): Promise<void>;
  registerPush(): Promise<void>;
  createNotificationChannel(channel: {
    id: string;
    name: string;
    description: string;
    importance: number;
    showBadge: boolean;
  }): Promise<void>;
  recordEvent(event: { name: string; properties: Properties }): Promise<void>;
  /** Ties what was recorded so far to a customer. */
  login(options: { profile: Properties }): Promise<void>;
  getProfileProperty(options: { name: string }): Promise<{ value?: unknown }>;
  setLocation(location: { latitude: number; longitude: number }): Promise<void>;
  /** The campaign that brought the customer here, by name and value. */
  getCampaignDetails(): Promise<Record<string, string>>;
}

export const Engagement = port('engagement', registerPlugin<EngagementPlugin>('Engagement'));
