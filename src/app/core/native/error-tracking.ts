import { registerPlugin } from '@capacitor/core';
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

/** The query of an address holds the key of the backend, and sometimes what the customer typed. */
const withoutQueries = (text?: unknown) => String(text ?? '').replace(/\?[^\s?]*=\S*/g, '');

/** Only these members leave the phone: a failure may carry a whole request. */
function report(failure: unknown, context: Context): ErrorReport {
  const { name, message, stack, status, code, error } = Object(failure) as Record<string, unknown>;
  const { code: reason } = Object(error) as Record<string, unknown>;
  const text = typeof failure === 'string' ? failure : message;
  return {
    name: String(name ?? 'Error'),
    message: withoutQueries(text),
    stack: stack ? withoutQueries(stack) : undefined,
    status: typeof status === 'number' ? status : undefined,
    // A reason has a name: digits may be a code that only the customer should know.
    code: /^\d+$/.test(String(reason)) ? undefined : (reason ?? code)?.toString(),
    context,
  };
}

/** Nobody waits for a report, and a lost one is no failure. */
const send = (sending: Promise<void>): void => void sending.catch(() => undefined);

const reported = new WeakSet<object>();

/**
 * `captureException(failure, { where: 'PocketProvider.getList' })`: once, under the name that it is given first.
 * The end of a session is no failure.
 */
export function captureException(failure: unknown, context: Context = {}): void {
  const known = Object(failure) as object;
  if (known instanceof SessionEnded || reported.has(known)) return;
  reported.add(known);
  send(Plugin.captureException(report(failure, context)));
}

/** For what can be done without: `lists.getGenders().catch(reportedAs('FormPage.getGenders', []))` */
export const reportedAs =
  <Value>(where: string, otherwise: Value) =>
  (failure: unknown): Value => {
    captureException(failure, { where });
    return otherwise;
  };

export const captureWarning = (message: string, tags: Context = {}): void =>
  send(Plugin.captureMessage({ message, level: 'warning', tags }));

/** Whose errors these are; null after the session. */
export const setErrorUser = (user: Context | null): void => send(Plugin.setUser({ user }));

export const setErrorTag = (name: string, value: string): void => send(Plugin.setTag({ name, value }));
