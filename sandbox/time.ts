export const MINUTE = 60_000;
export const DAY = 1440 * MINUTE;

export const daysAgo = (days: number) => Date.now() - days * DAY;
