import { TitleCasePipe } from '@angular/common';
import { Component, inject, input, linkedSignal } from '@angular/core';
import type { AchAccount } from '@core/backend/bank/ach.types';
import { refusedAs } from '@core/backend/client/readers';
import { FacadeApi } from '@core/backend/facade-api';
import { Changes } from '@core/messages/changes';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { json } from '@core/navigation/page-params';
import {
  type BANK_ACCOUNT,
  BANK_ACCOUNTS,
  BANK_TRANSFER_AMOUNT,
  FIRST_BANK_ACCOUNT,
} from '@core/navigation/pages/bank';
import { Busy } from '@core/overlays/busy';
import type { ViewWillEnter } from '@ionic/angular';
import { TavloButtonComponent } from '@ui/button/button.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FactComponent } from '@ui/page/fact.component';
import { FooterComponent } from '@ui/page/footer.component';
import { AchRefusal } from '../ach-refusal';
import { AccountDialogs } from './account-dialogs';

/** One registered account: money is sent there, it gets another name, or it goes. */
@Component({
  selector: 'app-ach-cuenta-detalle',
  imports: [
    ContentComponent,
    FactComponent,
    FooterComponent,
    TavloButtonComponent,
    TavloHeaderComponent,
    TitleCasePipe,
  ],
  templateUrl: './ach-cuenta-detalle.page.html',
})
export class AchCuentaDetallePage implements Takes<typeof BANK_ACCOUNT>, ViewWillEnter {
  private readonly ach = inject(FacadeApi).achProvider;
  private readonly dialogs = inject(AccountDialogs);
  private readonly changes = inject(Changes);
  private readonly refusal = inject(AchRefusal);
  private readonly busy = inject(Busy);
  private readonly moves = inject(Moves);

  readonly achAccount = input(undefined, { transform: json<AchAccount> });
  protected readonly account = linkedSignal(this.achAccount);

  constructor() {
    onPageBack(() => this.back());
  }

  ionViewWillEnter(): void {
    if (!this.account()) void this.moves.toRoot(BANK_ACCOUNTS);
  }

  protected async rename(account: AchAccount): Promise<void> {
    const ach_account_alias = await this.dialogs.askName(account.ach_account_alias);
    if (ach_account_alias === undefined) return;
    const { ach_account_id } = account;
    const renamed = await this.changes.make(
      () => this.ach.updateAccount({ ach_account_id, ach_account_alias }),
      this.otherwise('AchCuentaDetallePage.rename', 'Mira en tus cuentas inscritas qué nombre tiene.'),
    );
    if (renamed) this.account.set({ ...account, ach_account_alias });
  }

  protected async remove(account: AchAccount): Promise<void> {
    if (!(await this.dialogs.isToBeDeleted())) return;
    const removed = await this.changes.make(
      () => this.ach.deleteAccount(account),
      this.otherwise('AchCuentaDetallePage.remove', 'Mira si la cuenta sigue entre tus cuentas inscritas.'),
    );
    if (!removed) return;
    const none = refusedAs({ exists_ach_accounts: false });
    const left = await this.busy.run(() => this.ach.validateExistsAccounts().catch(none));
    if (left?.exists_ach_accounts)
      await this.moves.toRoot(BANK_ACCOUNTS, { achAccount: account, delete: true }, 'back');
    else await this.moves.toRoot(FIRST_BANK_ACCOUNT, {}, 'back');
  }

  private otherwise = (where: string, advice: string) => ({
    where,
    advice,
    refused: this.refusal.tell,
    look: () => this.moves.returnTo(BANK_ACCOUNTS, { carga: true }),
  });

  protected send = (account: AchAccount) => this.moves.open(BANK_TRANSFER_AMOUNT, { account });
  /** The list learns the new name. */
  protected back = () => this.moves.returnTo(BANK_ACCOUNTS, { achAccount: this.account() });
}
