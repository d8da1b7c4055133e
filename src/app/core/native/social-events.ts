import { registerPlugin } from '@capacitor/core';
import { port } from './port';

/** Application events of the social network that shows the company's advertisements. */
export interface SocialEventsPlugin {
  logEvent(event: { event: string; params?: Record<string, unknown> }): Promise<void>;
}

export const SocialEvents = port('socialEvents', registerPlugin<SocialEventsPlugin>('SocialEvents'));
