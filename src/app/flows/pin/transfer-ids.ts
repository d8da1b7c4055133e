import { inject, Injectable } from '@angular/core';
import { StorageProvider } from '@core/session/storage.provider';
import { StoredRecord } from '@core/session/stored-record';

const DAY = 24 * 60 * 60_000;

/**
 * Every transfer has an id, and the backend pays each id once. Until its answer is known a transfer
 * keeps the id, also when the application is closed meanwhile: a second try is then not paid twice.
 */
@Injectable({ providedIn: 'root' })
export class TransferIds {
  private readonly stored = new StoredRecord<Record<string, { id: string; date: number }>>(
    inject(StorageProvider),
    'transferIds',
  );

  /** `transfer` tells transfers apart: who pays whom, how much and what for. */
  async take(transfer: string): Promise<string> {
    const open = await this.open();
    const { id } = (open[transfer] ??= { id: crypto.randomUUID(), date: Date.now() });
    await this.stored.write(open);
    return id;
  }

  async settle(transfer: string): Promise<void> {
    const open = await this.open();
    delete open[transfer];
    await this.stored.write(open);
  }

  /** After a day the customer has seen in the movements what became of it; the same again is a new transfer. */
  private async open() {
    const kept = Object.entries(await this.stored.read());
    return Object.fromEntries(kept.filter(([, entry]) => entry && Date.now() - entry.date < DAY));
  }
}
