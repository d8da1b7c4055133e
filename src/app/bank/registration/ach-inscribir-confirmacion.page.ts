import { Component, computed, inject, input, type OnInit, signal } from '@angular/core';
import { AchAccountType, type NewAchAccount } from '@core/backend/bank/ach.types';
import { failureText, NothingDone, SessionEnded } from '@core/backend/client/failure';
import { unlessRefused } from '@core/backend/client/readers';
import { stayWhenLost } from '@core/backend/client/stay-when-lost';
import { FacadeApi } from '@core/backend/facade-api';
import { Changes } from '@core/messages/changes';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import { flag, json, num } from '@core/navigation/page-params';
import { BANK_ACCOUNTS, type NEW_BANK_ACCOUNT_CODE } from '@core/navigation/pages/bank';
import { Busy } from '@core/overlays/busy';
import { LoadingProvider } from '@core/overlays/loading.provider';
import { IonContent } from '@ionic/angular/ion-content';
import { CodeBoxesComponent } from '@ui/pad/code-boxes.component';
import { PadComponent } from '@ui/pad/pad.component';
import { afterKey } from '@ui/pad/typed-digits';
import { AchRefusal } from '../ach-refusal';
import { BankHeaderComponent } from '../bank-header.component';
import { beginning } from './beginning';

const LENGTH = 5;
const NOT_CHECKED = 'Se ha generado un problema en la validación.';

/** The last step of a registration: the code that was sent by e-mail confirms it. */
@Component({
  selector: 'app-ach-inscribir-confirmacion',
  imports: [BankHeaderComponent, CodeBoxesComponent, IonContent, PadComponent],
  templateUrl: './ach-inscribir-confirmacion.page.html',
})
export class AchInscribirConfirmacionPage implements Takes<typeof NEW_BANK_ACCOUNT_CODE>, OnInit {
  private readonly api = inject(FacadeApi);
  private readonly changes = inject(Changes);
  private readonly refusal = inject(AchRefusal);
  private readonly loading = inject(LoadingProvider);
  private readonly busy = inject(Busy);
  protected readonly moves = inject(Moves);

  readonly banco = input(undefined, { transform: num });
  readonly checkboxGroup = input(undefined, {
    transform: json<Record<'ahorro' | 'corriente' | 'electronico', boolean>>,
  });
  readonly cuenta = input('');
  readonly nombre = input('');
  readonly tipo_documento = input(undefined, { transform: num });
  readonly numero_documento = input('');
  readonly nombres = input('');
  readonly apellidos = input<string>();
  readonly backToList = input(false, { transform: flag });

  protected readonly length = LENGTH;
  protected readonly code = signal('');
  protected readonly isComplete = computed(() => this.code().length === LENGTH);
  /** Of the code that was sent last. */
  private otp_id?: string;

  ngOnInit(): void {
    void this.told(this.loading.during(() => this.requestCode()));
  }

  protected sendAgain = () => this.told(this.busy.run(() => this.requestCode()));

  protected type(key: string): void {
    this.code.update((typed) => afterKey(typed, key, LENGTH));
  }

  private async requestCode(): Promise<void> {
    // All that was typed hangs on it, and another code can be asked for.
    const { otp_id } = await stayWhenLost(() => this.api.optProvider.sendOTPACH());
    if (!otp_id) throw new NothingDone();
    this.otp_id = otp_id;
  }

  private async checkCode(): Promise<true> {
    // Without a code there is nothing to compare with.
    if (!this.otp_id) throw new NothingDone();
    unlessRefused(await this.api.optProvider.verifyOTH({ otp_id: this.otp_id, otp: this.code() }));
    return true;
  }

  protected async confirm(): Promise<void> {
    if (!(await this.told(this.busy.run(() => this.checkCode())))) return;
    const created = await this.changes.make(() => this.api.achProvider.createAccount(this.account()), {
      where: 'AchInscribirConfirmacionPage.confirm',
      advice: 'Mira si la cuenta ya está entre tus cuentas inscritas.',
      refused: (failure) => this.tell(failure),
      look: () => this.showAccounts(),
    });
    if (created) await this.showAccounts();
  }

  private account(): NewAchAccount {
    const { ahorro, corriente, electronico } = this.checkboxGroup() ?? {};
    const type =
      (ahorro && AchAccountType.savings) ||
      (corriente && AchAccountType.checking) ||
      (electronico && AchAccountType.electronic);
    return {
      ach_account_alias: this.nombre(),
      ach_account_number: this.cuenta(),
      ach_account_type: type || 0,
      ach_bank_id: this.banco()!,
      beneficiary_names: this.nombres(),
      beneficiary_lastnames: this.apellidos(),
      beneficiary_document_number: this.numero_documento(),
      beneficiary_document_type: this.tipo_documento()!,
    };
  }

  /** Nothing when the work has failed, which the customer then reads. */
  private told = <Result>(work: Promise<Result>): Promise<Result | void> =>
    work.catch((failure: unknown) => this.tell(failure));

  private async tell(failure: unknown): Promise<void> {
    if (failure instanceof SessionEnded) return;
    const { title, message } = failureText(failure, 'Se ha presentado un problema', NOT_CHECKED);
    await this.refusal.say(message, title);
  }

  private showAccounts = () => this.moves.returnTo(BANK_ACCOUNTS, { carga: true });
  protected leave = () => this.moves.returnTo(beginning(this.backToList()));
}
