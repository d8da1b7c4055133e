import { inject, Injectable } from '@angular/core';
import { isRefusal } from '@core/backend/client/failure';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { StorageProvider } from '@core/session/storage.provider';
import { StoredRecord } from '@core/session/stored-record';

const DAY = 24 * 60 * 60_000;
const SAME = 'Es el mismo';

interface OpenTransfer {
  transfer: string;
  date: number;
}

/**
 * The backend pays each transfer id once. A transfer without a known answer is remembered with its id,
 * also when the application is closed meanwhile, so that a second try is not paid twice.
 * `transfer` tells transfers apart: who pays whom how much.
 */
@Injectable({ providedIn: 'root' })
export class OpenTransfers {
  private readonly alerts = inject(AlertModalController);
  /** By id: two equal transfers can be open at once. */
  private readonly stored = new StoredRecord<Record<string, OpenTransfer>>(
    inject(StorageProvider),
    'transferIds',
  );

  /**
   * The id under which to send: a new one, or that of an open transfer which this one repeats. Whether it
   * does only the customer knows; nothing when they turn back.
   */
  async identify(transfer: string): Promise<string | undefined> {
    const open = await this.open();
    const id = Object.keys(open).find((key) => open[key]?.transfer === transfer);
    if (!id) return crypto.randomUUID();
    const { actionName } = await this.alerts.confirm({
      title: '¿Es el mismo envío?',
      message:
        'Ya le enviaste este valor a esta persona y no supimos el resultado. Si es el mismo envío, no se cobrará de nuevo.',
      actions: [{ title: 'Es otro' }, { title: SAME }],
    });
    return actionName && (actionName === SAME ? id : crypto.randomUUID());
  }

  async send<Answer>(transfer: string, id: string, send: () => Promise<Answer>): Promise<Answer> {
    const wasOpen = id in (await this.open());
    await this.keep(id, { transfer, date: Date.now() });
    try {
      const answer = await send();
      await this.keep(id, undefined);
      return answer;
    } catch (failure) {
      // That a second try is refused does not tell what became of the first.
      if (isRefusal(failure) && !wasOpen) await this.keep(id, undefined);
      throw failure;
    }
  }

  /** Never fails: a full storage keeps nobody from paying, and makes no accepted order a failed one. */
  private async keep(id: string, entry: OpenTransfer | undefined): Promise<void> {
    await this.stored.write({ ...(await this.open()), [id]: entry }).catch(() => undefined);
  }

  /** After a day the customer has seen in the movements what became of it. */
  private async open() {
    const kept = Object.entries(await this.stored.read());
    return Object.fromEntries(kept.filter(([, entry]) => entry && Date.now() - entry.date < DAY));
  }
}
