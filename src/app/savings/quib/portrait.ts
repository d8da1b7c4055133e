import type { UtilsProvider } from '@core/device/utils.provider';
import { ReadableError } from '@core/messages/readable-error';

/** The size in which the picture of the piggy is kept and shared. */
export const PORTRAIT = { width: 400, height: 373 };

/** The picture on white, as a data address. */
export async function portraitOf(utils: UtilsProvider, address: string): Promise<string> {
  if (!address) throw new ReadableError('Aún no tienes una foto de tu marrano.');
  return utils.transparentTo(address, '#FFFFFF', PORTRAIT);
}
