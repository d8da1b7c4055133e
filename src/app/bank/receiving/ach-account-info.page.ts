import { Component, computed, inject, signal } from '@angular/core';
import type { UserInfo } from '@core/backend/account/account.types';
import { SettingsProvider } from '@core/backend/account/settings.provider';
import { Sharing } from '@core/device/sharing';
import { nationalPhone } from '@core/format/typed-phone';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Moves } from '@core/navigation/moves';
import type { ViewWillEnter } from '@ionic/angular';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { ReceivingDataComponent } from './receiving-data.component';

const DOCUMENTS: Record<number, string | undefined> = { 1: 'C.C', 2: 'T.I' };

/** What a customer of another bank needs to transfer money into this account. */
@Component({
  selector: 'app-ach-account-info',
  imports: [ContentComponent, ReceivingDataComponent, TavloHeaderComponent],
  template: `
    <tavlo-header title="TRANSFERENCIAS" (back)="moves.back()" />
    <app-content>
      <app-receiving-data
        heading="Recibe dinero desde otra entidad financiera"
        about="El remitente deberá tener en cuenta la siguiente información para hacer la transferencia a tu cuenta Tavlo."
        note="El dinero recibido ingresará a tu saldo disponible. Para consultas de todas tus transacciones puedes revisar el historial de tu cuenta."
        [facts]="facts()"
        [hasFailed]="hasFailed()"
        (retry)="load()"
        (share)="share()"
      />
    </app-content>
  `,
})
export class AchAccountInfoPage implements ViewWillEnter {
  private readonly settings = inject(SettingsProvider);
  private readonly sharing = inject(Sharing);
  private readonly alerts = inject(AlertModalController);
  protected readonly moves = inject(Moves);

  private readonly user = signal<UserInfo | undefined>(undefined);
  protected readonly hasFailed = signal(false);
  protected readonly facts = computed(() => {
    const user = this.user();
    return (
      user && [
        { label: 'Entidad', value: 'Tavlo S.A.' },
        { label: 'Tipo de cuenta', value: 'Cuenta de ahorros o Depósito\nelectrónico' },
        { label: 'Nombre', value: user.full_name },
        { label: 'Tipo identificación', value: DOCUMENTS[user.document_type] ?? '' },
        { label: 'Documento de identidad', value: user.document_number },
        { label: 'Número de cuenta', value: nationalPhone(user.phone_number) },
      ]
    );
  });

  ionViewWillEnter(): void {
    void this.load();
  }

  /** What is known stays until the answer is there. */
  protected async load(): Promise<void> {
    this.hasFailed.set(false);
    try {
      this.user.set(await this.settings.getUser());
    } catch {
      this.hasFailed.set(true);
    }
  }

  protected async share(): Promise<void> {
    const lines = this.facts()!.map(({ label, value }) => `${label}: ${value.replace('\n', ' ')}\n`);
    try {
      await this.sharing.shareText(lines.join(''));
    } catch (failure) {
      await this.alerts.fromError(failure);
    }
  }
}
