import { inject, Injectable } from '@angular/core';
import { ApiProvider, TOKEN } from '../client/api.provider';
import { needed, unlessRefused } from '../client/readers';
import type { VaultId } from '../savings/pocket.types';

export interface PseTopUp {
  amount: number;
  tax_amount: 0;
  ip_address: string;
  subject: string;
  transaction_origin: 1;
  pocket_id: VaultId | null;
}

export interface PseHistoricItem {
  bank_name?: string;
  status_id: number;
  date: string;
  amount: number;
  vaultName: string;
}

/** Top-ups from a bank account. */
@Injectable({ providedIn: 'root' })
export class PseProvider {
  private readonly api = inject(ApiProvider);

  isFirstTime = async () => needed(await this.api.ask<{ is_first_time: boolean }>('pse/isFirstTime', TOKEN));
  havePendingTransactions = async (): Promise<{ have_pending_transactions: boolean }> =>
    needed(unlessRefused(await this.api.ask('pse/havePendingTransactions', TOKEN)));
  /** Answers the address of the bank's page. */
  createTransaction = (topUp: PseTopUp): Promise<{ url: string }> =>
    this.api.POST('pse/createTrn', topUp, TOKEN);
  /** Answers the address of the page on which the customer chooses amount and bank. */
  loadPseTransaction = (origin: { pocket_id: VaultId | null; account_id: string }) =>
    this.api.POST<{ pse_landing: string }>('v3/pse/load_request', origin, TOKEN);
  historic = (page: { current_page: number; items_per_page: number }) =>
    this.api.POST<{ items: PseHistoricItem[] }>('pse/historic', page, TOKEN);
}
