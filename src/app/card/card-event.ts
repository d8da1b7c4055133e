import type { TapEvents } from '@core/device/tracker';

/** What has become of a card, as each service writes it: `tracker.track(cardEvent('Physical Visa Activated'))` */
export const cardEvent = (words: string): TapEvents => ({
  social: words,
  analytics: words.replaceAll(' ', '_'),
});
