import { inject, Injectable } from '@angular/core';
import type { InboxItem, InboxStatusId } from '@core/backend/account/home.types';
import { asList, unlessRefused } from '@core/backend/client/readers';
import { FacadeApi } from '@core/backend/facade-api';
import { fullPhone, toldApart } from '@core/format/phone';
import { captureException } from '@core/native/error-tracking';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';
import { StoredRecord } from '@core/session/stored-record';

/** Who has no name is known by the number, and who shares a name by both. */
function named(items: InboxItem[]): InboxItem[] {
  const names = toldApart(
    items.map(({ metadata }) => {
      const phone = String(metadata?.phone_number ?? '');
      return { name: fullPhone(metadata?.user_name || phone), phone };
    }),
  );
  return items.map((item, at) => ({ ...item, metadata: { ...item.metadata, user_name: names[at] } }));
}

/** Requests of other customers, and news. */
@Injectable({ providedIn: 'root' })
export class Inbox {
  private readonly home = inject(FacadeApi).homeProvider;
  /** Entries that are done with, and that the backend does not know of yet. */
  private readonly unsettled = new StoredRecord<Record<string, InboxStatusId>>(
    inject(StorageProvider),
    StorageKeys.UnsettledInbox,
  );

  /** What still waits for the customer. */
  async items(): Promise<InboxItem[]> {
    const answer = await this.home.getNotification();
    unlessRefused(answer);
    const unsettled = await this.unsettled.read();
    const waiting = asList<InboxItem>(answer?.items).filter((item) => {
      const status = unsettled[item.inbox_id];
      if (status) void this.settle(item, status);
      return !status;
    });
    return named(waiting);
  }

  /** Enough where the session has ended: the backend hears of it in the next one. */
  remember = ({ inbox_id }: InboxItem, status: InboxStatusId): Promise<void> =>
    this.unsettled.merge({ [inbox_id]: status });

  /**
   * The entry is done with, whether or not the backend hears of it now: a request that was paid never
   * stands there to be paid again.
   */
  async settle(item: InboxItem, inbox_status_id: InboxStatusId): Promise<void> {
    const { inbox_id } = item;
    try {
      await this.remember(item, inbox_status_id);
      await this.home.updateNotification({ inbox_id, inbox_status_id });
      await this.unsettled.merge({ [inbox_id]: undefined });
    } catch (failure) {
      captureException('inbox.settle', failure);
    }
  }
}
