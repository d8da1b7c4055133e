import { Component, computed, inject } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { Sharing } from '@core/device/sharing';
import { nationalPhone } from '@core/format/typed-phone';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Loaded } from '@core/query/loaded';
import type { ViewWillEnter } from '@ionic/angular';
import { ReceivingDataComponent } from './receiving-data.component';

const DOCUMENTS: Record<number, string | undefined> = { 1: 'C.C', 2: 'T.I' };

/** What a customer of another bank needs to transfer money into this account. */
@Component({
  selector: 'app-ach-account-info',
  imports: [ReceivingDataComponent],
  template: `
    <app-receiving-data
      title="TRANSFERENCIAS"
      heading="Recibe dinero desde otra entidad financiera"
      about="El remitente deberá tener en cuenta la siguiente información para hacer la transferencia a tu cuenta Tavlo."
      note="El dinero recibido ingresará a tu saldo disponible. Para consultas de todas tus transacciones puedes revisar el historial de tu cuenta."
      [source]="user"
      [facts]="facts()"
      (share)="share()"
    />
  `,
})
export class AchAccountInfoPage implements ViewWillEnter {
  private readonly settings = inject(FacadeApi).settingsProvider;
  private readonly sharing = inject(Sharing);
  private readonly alerts = inject(AlertModalController);

  protected readonly user = new Loaded('AchAccountInfoPage.user', () => this.settings.getUser());
  protected readonly facts = computed(() => {
    const user = this.user.value();
    return (
      user &&
      [
        { label: 'Entidad', value: 'Tavlo S.A.' },
        { label: 'Tipo de cuenta', value: 'Cuenta de ahorros o Depósito\nelectrónico' },
        { label: 'Nombre', value: user.full_name },
        { label: 'Tipo identificación', value: DOCUMENTS[user.document_type] ?? '' },
        { label: 'Documento de identidad', value: user.document_number },
        { label: 'Número de cuenta', value: nationalPhone(user.phone_number ?? '') },
      ].filter(({ value }) => value != null)
    );
  });

  ionViewWillEnter(): void {
    void this.user.load();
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
