export const MINUTE = 60_000;
export const DAY = 1440 * MINUTE;

export const daysAgo = (days: number) => Date.now() - days * DAY;

/** The calendar day in Colombia: "2026-03-09". */
export const dayOf = (time: number) => new Date(time - 5 * 60 * MINUTE).toISOString().slice(0, 10);

export const dayIn = (days: number) => dayOf(Date.now() + days * DAY);
