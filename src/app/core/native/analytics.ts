import { registerPlugin } from '@capacitor/core';
import { port } from './port';

export interface AnalyticsPlugin {
  logEvent(event: { name: string; params: Record<string, unknown> }): Promise<void>;
  setCurrentScreen(screen: { screenName: string; screenClassOverride: string }): Promise<void>;
  getAppInstanceId(): Promise<{ appInstanceId: string }>;
}

export const Analytics = port('analytics', registerPlugin<AnalyticsPlugin>('Analytics'));
