import { inject, Injectable } from '@angular/core';
import { ApiProvider, TOKEN } from '../client/api.provider';
import { asList, needed, pick, unlessRefused } from '../client/readers';
import type { AchAccount, AchDocumentType, NewAchAccount } from './ach.types';

/** Bank accounts that the customer has registered to send money to. */
@Injectable({ providedIn: 'root' })
export class AchProvider {
  private readonly api = inject(ApiProvider);

  getDocumentTypes = async (): Promise<AchDocumentType[]> =>
    asList(unlessRefused(await this.api.ask('ach_accounts/documentTypes', TOKEN)));
  createAccount = (account: NewAchAccount) => this.api.POST<unknown>('ach_accounts/create', account, TOKEN);
  getListACH = async (): Promise<AchAccount[]> =>
    asList(unlessRefused(await this.api.ask('ach_accounts/get_list', TOKEN)));
  validateExistsAccounts = async () =>
    needed(await this.api.ask<{ exists_ach_accounts: boolean }>('ach_accounts/exists_accounts', TOKEN));
  updateAccount = (account: Pick<AchAccount, 'ach_account_id' | 'ach_account_alias'>) =>
    this.api.POST<unknown>('ach_accounts/update', account, TOKEN);
  deleteAccount = (account: Pick<AchAccount, 'ach_account_id'>) =>
    this.api.POST<unknown>('ach_accounts/delete', pick(account, 'ach_account_id'), TOKEN);
}
