import { registerPlugin } from '@capacitor/core';
import { CancelledError } from '@tanstack/query-core';
import { SessionEnded } from '../backend/client/failure';
import { port } from './port';

export type Context = Record<string, string | number | boolean | undefined>;

interface ErrorReport {
  name: string;
  message: string;
  stack?: string;
  status?: number;
  code?: string;
  context: Context;
}

export interface ErrorTrackingPlugin {
  captureException(report: ErrorReport): Promise<void>;
  captureMessage(message: { message: string; level: 'info' | 'warning'; tags: Context }): Promise<void>;
  setUser(options: { user: Context | null }): Promise<void>;
  setTag(tag: { name: string; value: string }): Promise<void>;
}

const Plugin = port('errorTracking', registerPlugin<ErrorTrackingPlugin>('ErrorTracking'));

/** The query of an address holds the key of the backend, and what the customer typed. */
const withoutQueries = (text: unknown) => String(text ?? '').replace(/\?\S*/g, '');

/** Also without digits that may be a PIN, a code or a phone number, and without the answer that an error quotes. */
const withoutSecrets = (text: unknown) =>
  withoutQueries(text)
    .replace(/".*"/gs, '"…"')
    .replace(/\d([ .-]?\d){3,}/g, '…');

/** Only these members leave the phone: a failure may carry a whole request. */
function report(failure: unknown, context: Context): ErrorReport {
  const { name, message, stack, status, code, error } = Object(failure) as Record<string, unknown>;
  const { code: reason = code } = Object(error) as Record<string, unknown>;
  return {
    name: String(name ?? 'Error'),
    message: withoutSecrets(typeof failure === 'string' ? failure : message),
    // Only the places: it begins with the message.
    stack: withoutQueries(stack)
      .match(/.+:\d+:\d+\)?$/gm)
      ?.join('\n'),
    status: typeof status === 'number' ? status : undefined,
    code: reason == null ? undefined : withoutSecrets(reason),
    context,
  };
}

/** Nobody waits for a report, and a lost one is no failure. */
const send = (sending: Promise<void>): void => void sending.catch(() => undefined);

const known = new WeakSet<object>();

/** For a failure that only says that the session has ended. */
export const neverReport = (failure: object): void => void known.add(failure);

/**
 * `captureException('PocketProvider.getList', failure)`: with the class and method that notice it. Whoever it reaches
 * later may report it again: only the first report is sent, and none for the end of a session.
 */
export function captureException(where: string, failure: unknown, more?: Context): undefined {
  // Some failures only carry another one.
  const { cause = failure } = Object(failure) as { cause?: unknown };
  const given = Object(cause) as object;
  if (given instanceof SessionEnded || given instanceof CancelledError || known.has(given)) return;
  known.add(given);
  send(Plugin.captureException(report(cause, { where, ...more })));
}

export const captureWarning = (message: string, tags: Context = {}): void =>
  send(Plugin.captureMessage({ message, level: 'warning', tags }));

/** Whose errors these are; null after the session. */
export const setErrorUser = (user: Context | null): void => send(Plugin.setUser({ user }));

export const setErrorTag = (name: string, value: string): void => send(Plugin.setTag({ name, value }));
