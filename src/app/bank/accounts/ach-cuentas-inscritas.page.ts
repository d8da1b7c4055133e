import { Component, inject, input, signal } from '@angular/core';
import type { AchAccount } from '@core/backend/bank/ach.types';
import { FacadeApi } from '@core/backend/facade-api';
import { feeTotal } from '@core/backend/money/cost-quote';
import { Operation } from '@core/backend/money/operation';
import { moneyText } from '@core/format/money';
import { captureException } from '@core/native/error-tracking';
import { onPageBack } from '@core/navigation/hardware-back';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { flag, json } from '@core/navigation/page-params';
import { BANK_ACCOUNT, type BANK_ACCOUNTS, NEW_BANK_ACCOUNT } from '@core/navigation/pages/bank';
import { HISTORY } from '@core/navigation/pages/home';
import { wholeList } from '@core/query/paged-list';
import type { ViewWillEnter } from '@ionic/angular';
import plus from '@phosphor-icons/core/bold/plus-bold.svg' with { loader: 'text' };
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { LongListComponent } from '@ui/long-list/long-list.component';
import { RowDirective } from '@ui/long-list/row.directive';
import { ContentComponent } from '@ui/page/content.component';
import { NoteComponent } from '@ui/page/note.component';
import { CuentaInscritaComponent } from './cuenta-inscrita.component';

/** The accounts at other banks to which the customer sends money. */
@Component({
  selector: 'app-ach-cuentas-inscritas',
  imports: [
    ContentComponent,
    CuentaInscritaComponent,
    IconComponent,
    LongListComponent,
    NoteComponent,
    RowDirective,
    TavloHeaderComponent,
  ],
  templateUrl: './ach-cuentas-inscritas.page.html',
})
export class AchCuentasInscritasPage implements Takes<typeof BANK_ACCOUNTS>, ViewWillEnter {
  private readonly api = inject(FacadeApi);
  protected readonly moves = inject(Moves);

  /** What another page has renamed or deleted. */
  readonly achAccount = input(undefined, { transform: json<AchAccount> });
  readonly delete = input(false, { transform: flag });
  readonly carga = input(false, { transform: flag });

  protected readonly accounts = wholeList('AchCuentasInscritasPage.accounts', () =>
    this.api.achProvider.getListACH(),
  );
  /** Nothing while it is not known. */
  protected readonly cost = signal<string | undefined>(undefined);
  protected readonly plus = plus;

  constructor() {
    onPageBack(() => this.moves.back());
  }

  ionViewWillEnter(): void {
    // On a slow phone the list is there before the page is entered.
    if (this.carga() || !this.accounts.items()) void this.accounts.renew();
    if (this.carga() || !this.cost()) void this.loadCost();
    const changed = this.achAccount();
    const listed = this.accounts.items()?.find((one) => one.ach_account_id === changed?.ach_account_id);
    if (!changed || !listed) return;
    const { ach_account_alias } = changed;
    this.accounts.replace(listed, ...(this.delete() ? [] : [{ ...listed, ach_account_alias }]));
  }

  private async loadCost(): Promise<void> {
    const quote = await this.api.cashProvider
      .getCost({ amount: 0, operation_id: Operation.ACH_TRANSFER })
      .catch((failure) => captureException('AchCuentasInscritasPage.loadCost', failure));
    this.cost.set(quote?.costs?.commission == null ? undefined : moneyText(feeTotal(quote)));
  }

  protected verDetalle = (achAccount: AchAccount) => this.moves.open(BANK_ACCOUNT, { achAccount });
  protected add = () => this.moves.open(NEW_BANK_ACCOUNT, { backToList: true });
  protected history = () => this.moves.open(HISTORY);
}
