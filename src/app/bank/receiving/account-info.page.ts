import { Component, computed, inject } from '@angular/core';
import type { RemittanceAccountInfo } from '@core/backend/bank/remittances.service';
import { FacadeApi } from '@core/backend/facade-api';
import { Sharing } from '@core/device/sharing';
import { fullPhone } from '@core/format/phone';
import { Moves } from '@core/navigation/moves';
import { Loaded } from '@core/query/loaded';
import { Openers } from '@flows/openers';
import type { ViewWillEnter } from '@ionic/angular';
import { ReceivingDataComponent } from './receiving-data.component';

const LABELS: [keyof RemittanceAccountInfo, string][] = [
  ['country', 'País destino'],
  ['name_wallet', 'Nombre de la billetera'],
  ['name', 'Nombre'],
  ['dni', 'Documento de identidad'],
  ['cell_phone', 'Número de celular'],
  ['address', 'Dirección'],
];

/** What somebody abroad needs to send the customer money. */
@Component({
  selector: 'app-account-info',
  imports: [ReceivingDataComponent],
  template: `
    <app-receiving-data
      title="REMESAS"
      heading="Recibe dinero del exterior desde Western Union"
      about="El remitente deberá suministrar la siguiente información al hacer el envío."
      note="El dinero girado ingresará a tu Saldo disponible. Puedes consultar todas tus recepciones en el historial de tu cuenta."
      [source]="info"
      [facts]="facts()"
      (share)="share()"
      >Cuenta registrada en Zodidiru r Uvuderu</app-receiving-data
    >
  `,
})
export class AccountInfoPage implements ViewWillEnter {
  private readonly remittances = inject(FacadeApi).remittancesServices;
  private readonly sharing = inject(Sharing);
  private readonly openers = inject(Openers);
  private readonly moves = inject(Moves);

  /** Who is not registered is led there. */
  protected readonly info = new Loaded('AccountInfoPage.info', async () => {
    const info = await this.remittances.getAccountData();
    if (info) return info;
    void this.openers.askRemittanceConsent();
    await this.moves.goHome();
    return undefined;
  });
  protected readonly facts = computed(() => {
    const info = this.info.value();
    return (
      info &&
      LABELS.map(([field, label]) => {
        const value = info[field] ?? '';
        return { label, value: field === 'cell_phone' ? fullPhone(value) : value };
      })
    );
  });

  ionViewWillEnter(): void {
    void this.info.load();
  }

  /** Whatever becomes of it. */
  protected share = () =>
    this.sharing.shareText(this.remittances.formatDataForSharing(this.info.value())).catch(() => undefined);
}
