import { Injectable } from '@angular/core';
import type { AchAccount } from '@core/backend/bank/ach.types';
import type { PocketBalance } from '@core/backend/savings/pocket.types';
import { BANK_TRANSFER_SUBJECT } from '@core/navigation/pages/bank';
import { PageOriginStrategy } from '@flows/steps/page-origin.strategy';

/** The pocket that pays a transfer to another bank; what the transfer is for comes next. */
@Injectable({ providedIn: 'root' })
export class AchOriginStrategy extends PageOriginStrategy {
  private transfer?: { account: AchAccount; value: number };

  getCustomProps = (props: object): void => void (this.transfer = props as typeof this.transfer);

  async onContinue(pocket: PocketBalance): Promise<void> {
    await this.moves.open(BANK_TRANSFER_SUBJECT, { ...this.transfer!, pocket, reference: 'transferencia' });
  }
}
