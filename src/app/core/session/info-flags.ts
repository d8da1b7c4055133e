import type { StorageProvider } from './storage.provider';

const INFO_FLAGS = ['infquib', 'infoChat', 'infoKeys', 'infoChirp', 'infoFeed'];

/** Which introductions the customer has seen, handed to PIN entry; what was never stored is absent. */
export const infoFlags = async (storage: StorageProvider): Promise<Record<string, string | undefined>> =>
  Object.fromEntries(
    await Promise.all(
      INFO_FLAGS.map(async (key) => [key, await storage.get(key).catch(() => undefined)] as const),
    ),
  );
