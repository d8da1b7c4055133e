import { Injectable } from '@angular/core';
import type { AchAccount } from '@core/backend/bank/ach.types';
import type { PocketBalance } from '@core/backend/savings/pocket.types';
import { BANK_TRANSFER_SUBJECT } from '@core/navigation/pages/bank';
import { sessionSignal } from '@core/session/session-signal';
import { PageOriginStrategy } from '@flows/steps/page-origin.strategy';

interface Transfer {
  account: AchAccount;
  value: number;
}

/** The pocket that pays a transfer to another bank; what the transfer is for comes next. */
@Injectable({ providedIn: 'root' })
export class AchOriginStrategy extends PageOriginStrategy {
  private readonly transfer = sessionSignal<Transfer | undefined>(() => undefined);

  getCustomProps = (props: object): void => this.transfer.set(props as Transfer);

  async onContinue(pocket: PocketBalance): Promise<void> {
    await this.moves.open(BANK_TRANSFER_SUBJECT, { ...this.transfer()!, pocket, reference: 'transferencia' });
  }
}
