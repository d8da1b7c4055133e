import type { StorageProvider } from './storage.provider';

const INFO_FLAGS = ['infquib', 'infoChat', 'infoKeys', 'infoChirp', 'infoFeed'];

/** Which introductions the customer has seen, handed to PIN entry; what was never stored is absent. */
export const infoFlags = async (storage: StorageProvider): Promise<Record<string, string | undefined>> =>
  Object.fromEntries(
    await Promise.all(
      INFO_FLAGS.map(async (key) => [key, await storage.get(key).catch(() => undefined)] as const),
    ),
  );

/** The receiving side: what the query says is told to the pages that read the web view's own storage. */
export function keepInfoFlags(query: Record<string, string | undefined>): void {
  for (const key of INFO_FLAGS) if (query[key] === 'false') localStorage.setItem(key, 'false');
}
