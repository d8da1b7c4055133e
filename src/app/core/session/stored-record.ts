import type { StorageProvider } from './storage.provider';

/** A record kept in the device preferences as JSON; a missing or unreadable text counts as empty. */
export class StoredRecord<Value extends object> {
  private changes: Promise<unknown> = Promise.resolve();

  constructor(
    private readonly storage: StorageProvider,
    private readonly key: string,
  ) {}

  async read(): Promise<Partial<Value>> {
    try {
      return (JSON.parse(await this.storage.get(this.key)) as Partial<Value> | null) ?? {};
    } catch {
      return {};
    }
  }

  write = (value: Partial<Value>): Promise<void> => this.storage.set(this.key, value);

  /** Keeps the other fields, also when several change at once. */
  merge(fields: Partial<Value>): Promise<void> {
    const change = async () => this.write({ ...(await this.read()), ...fields });
    const merged = this.changes.then(change, change);
    this.changes = merged;
    return merged;
  }
}
