import { registerPlugin } from '@capacitor/core';
import { port } from './port';

export interface DiagnosticLogPlugin {
  log(entry: { message: string; attributes?: Record<string, unknown> }): Promise<void>;
}

const Plugin = port('diagnosticLog', registerPlugin<DiagnosticLogPlugin>('DiagnosticLog'));

/** An entry beside the error reports; never a token, a PIN or a key. */
export const diagnose = (message: string, attributes?: Record<string, unknown>): void =>
  void Plugin.log({ message, attributes }).catch(() => undefined);
