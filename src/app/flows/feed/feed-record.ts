import { escapeMarkup, fillPlaceholders } from '@core/format/markup';

/** An entry as the backend sends it. */
export type FeedRecord = Readonly<Record<string, unknown>>;

/** A line of an entry: `line` is a text with placeholders, or names the field that holds one. */
export function lineOf(record: FeedRecord, line = '', otherwise?: string | null): string {
  const isName = /^\w*$/.test(line);
  const given = record[line];
  const text = typeof given === 'string' ? given : isName ? (otherwise ?? '') : line;
  return fillPlaceholders(text, record, escapeMarkup);
}

/** Of the first field that is named for points; nothing when there are none. */
export function pointsOf(record: FeedRecord): number | undefined {
  const name = Object.keys(record).find((name) => /(^|_)(points?|pts?)(_|$)/i.test(name));
  return parseInt(String(name && record[name])) || undefined;
}

/** An address, not an empty or broken one. */
export const pictureOf = (record: FeedRecord, name = ''): string | undefined =>
  [record[name], name].find((address): address is string => String(address).includes('/'));
