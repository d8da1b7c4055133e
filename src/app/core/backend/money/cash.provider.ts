import { inject, Injectable } from '@angular/core';
import { ApiProviderV2 } from '../client/api.provider.v2';
import { unlessRefused } from '../client/readers';
import type { VaultId } from '../savings/pocket.types';
import type { ChargedCosts, CostQuote } from './cost-quote';

interface CostRequest {
  /** Whole pesos; 0 asks for the fee alone. */
  amount: number;
  operation_id: number;
  correspondent_id?: number | string | null;
  /** The origin pocket; nothing for the main balance. */
  pocket_id?: VaultId | null;
}

interface AchTransfer {
  user_pin: string;
  ach_account_id: number | string;
  amount: number;
  /** The origin pocket; null for the main balance. */
  vault_id: VaultId | null;
  subject: string;
}

export interface AchTransferResult {
  costs?: ChargedCosts;
  subject?: string;
  status?: string;
  destination_account?: string;
  operation_number?: string | number;
}

/** Quotes of what operations cost, and transfers to bank accounts. */
@Injectable({ providedIn: 'root' })
export class CashProvider {
  private readonly api = inject(ApiProviderV2);

  getCost = async ({ amount, operation_id, correspondent_id, pocket_id }: CostRequest) => {
    const origin = { correspondent_id: correspondent_id || undefined, pocket_id: pocket_id || undefined };
    const operation = { amount, operation_id, ...origin };
    return unlessRefused(await this.api.post<CostQuote>('cash/get_costs', operation, { withAuth: true }));
  };

  sendACHTransfer = ({ user_pin, ach_account_id, amount, vault_id, subject }: AchTransfer) =>
    this.api.post<AchTransferResult>(
      'cash/ach_transfer',
      { user_pin, ach_account_id, amount, vault_id, subject },
      { withAuth: true },
    );
}
