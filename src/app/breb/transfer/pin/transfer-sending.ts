import { inject, Injectable, type WritableSignal } from '@angular/core';
import { NothingDone, SessionEnded } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import type { TransactionRecord } from '@core/backend/money/transaction.types';
import { AccountQueries } from '@core/query/account.queries';
import { QUERY_CLIENT } from '@core/query/query';
import { StorageProvider } from '@core/session/storage.provider';
import { isRefused } from '@flows/orders/transaction-error-messages';
import { BreBService } from '../../backend/bre-b.service';
import type { Recipient } from '../bre-b-transfer.store';

/** What goes wrong before the transfer begins: certainly nothing is paid. */
export class NotSent extends NothingDone {
  constructor(readonly cause: unknown) {
    super();
  }
}

/** Sends a transfer once its PIN is right. */
@Injectable({ providedIn: 'root' })
export class TransferSending {
  private readonly service = inject(BreBService);
  private readonly visa = inject(FacadeApi).visaProvider;
  private readonly account = inject(AccountQueries);
  private readonly queries = inject(QUERY_CLIENT);
  private readonly storage = inject(StorageProvider);

  /** `isOnItsWay` is set from the right PIN until the end, and stays set when the transfer is refused. */
  async send(
    { amount, key }: { amount: number; key: Recipient },
    pin: string,
    isOnItsWay: WritableSignal<boolean>,
  ): Promise<{ receipt?: TransactionRecord }> {
    const account_id = await this.checkPin(pin);
    isOnItsWay.set(true);
    try {
      return await this.service.transfer({
        amount,
        description: 'Transferencia Breb-B',
        target: key.handle,
        account_id,
        key: key.alias,
      });
    } catch (failure) {
      if (!isRefused(failure)) isOnItsWay.set(false);
      throw failure;
    }
  }

  /** Answers the account that pays. */
  private async checkPin(pin: string): Promise<string> {
    const session = this.storage.token;
    try {
      const { phone_number } = await this.queries.ensureQueryData(this.account.userInfo());
      const { account_id } = await this.queries.ensureQueryData(this.account.accountId());
      await this.visa.verifyPin({ phone_number, pin });
      // Whoever is signed in now has ordered nothing.
      if (session !== this.storage.token) throw new SessionEnded();
      return account_id;
    } catch (failure) {
      throw new NotSent(failure);
    }
  }
}
