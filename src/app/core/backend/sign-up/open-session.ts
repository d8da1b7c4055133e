import { StorageKeys, type StorageProvider } from '../../session/storage.provider';

/** Begins a customer's session with the token that the answer holds; without one the answer is the failure. */
export async function openSession(
  storage: StorageProvider,
  phone: string,
  answer: unknown,
  field: 'token' | 'result_response',
): Promise<void> {
  const token = (answer as Partial<Record<typeof field, unknown>> | null)?.[field];
  if (!token || typeof token !== 'string') throw answer ?? {};
  await storage.setToken(token);
  await storage.set(StorageKeys.Phone, phone);
}
