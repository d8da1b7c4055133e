import { inject, Injectable } from '@angular/core';
import { ApiProviderV2 } from '../client/api.provider.v2';
import { unlessRefused } from '../client/readers';
import type { VaultId } from '../savings/pocket.types';
import { CashProvider } from './cash.provider';
import { feeTotal } from './cost-quote';
import { Operation } from './operation';

interface Withdrawal {
  amount: number;
  /** Absent when the main balance pays. */
  pocket_id?: VaultId;
}

/** The code that the customer reads to a cashier. */
export interface WithdrawalCode {
  code: string;
  /** Left until it runs out, where the backend says so. */
  seconds?: number | null;
  metadata?: Withdrawal;
}

const type = 'TRANSACTIONAL';
const LIVE = `otp/otpManage/${type}`;
const TOKEN = { withAuth: true };

/** Cash withdrawals at a correspondent with a code; one code lives at a time. */
@Injectable({ providedIn: 'root' })
export class OTPRetiroProvider {
  private readonly api = inject(ApiProviderV2);
  private readonly cash = inject(CashProvider);

  /** Nothing when none is live. */
  getOTP = async () => {
    const live = unlessRefused(await this.api.get<WithdrawalCode | null>(LIVE, TOKEN));
    return live?.code ? live : undefined;
  };
  createOTP = (metadata: Withdrawal) =>
    this.api.post<WithdrawalCode | null>('otp/otpManage', { type, metadata }, TOKEN);
  updateOTP = (metadata: Withdrawal) =>
    this.api.put<WithdrawalCode | null>('otp/otpManage', { type, new_code: true, metadata }, TOKEN);
  cancelRetiro = () => this.api.delete(LIVE, TOKEN);

  async getWithdrawalCost(): Promise<{ withdrawalCost: number; lacksOfCash: boolean }> {
    const quote = await this.cash.getCost({ amount: 0, operation_id: Operation.WITHDRAWAL_CNP });
    return { withdrawalCost: feeTotal(quote), lacksOfCash: quote.lacks_of_cash };
  }
}
