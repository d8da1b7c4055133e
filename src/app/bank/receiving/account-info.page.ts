import { Component, computed, inject, signal } from '@angular/core';
import { type RemittanceAccountInfo, RemittancesService } from '@core/backend/bank/remittances.service';
import { SessionEnded } from '@core/backend/client/failure';
import { Sharing } from '@core/device/sharing';
import { fullPhone } from '@core/format/phone';
import { Moves } from '@core/navigation/moves';
import { Openers } from '@flows/openers';
import type { ViewWillEnter } from '@ionic/angular';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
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
  imports: [ContentComponent, ReceivingDataComponent, TavloHeaderComponent],
  template: `
    <tavlo-header title="REMESAS" (back)="moves.back()" />
    <app-content>
      <app-receiving-data
        heading="Recibe dinero del exterior desde Western Union"
        about="El remitente deberá suministrar la siguiente información al hacer el envío."
        note="El dinero girado ingresará a tu Saldo disponible. Puedes consultar todas tus recepciones en el historial de tu cuenta."
        [facts]="facts()"
        [hasFailed]="hasFailed()"
        (retry)="load()"
        (share)="share()"
        >Cuenta registrada en Zodidiru r Uvuderu</app-receiving-data
      >
    </app-content>
  `,
})
export class AccountInfoPage implements ViewWillEnter {
  private readonly remittances = inject(RemittancesService);
  private readonly sharing = inject(Sharing);
  private readonly openers = inject(Openers);
  protected readonly moves = inject(Moves);

  private readonly info = signal<RemittanceAccountInfo | undefined>(undefined);
  protected readonly hasFailed = signal(false);
  protected readonly facts = computed(() => {
    const info = this.info();
    return (
      info &&
      LABELS.map(([field, label]) => {
        const value = info[field] ?? '';
        return { label, value: field === 'cell_phone' ? fullPhone(value) : value };
      })
    );
  });

  ionViewWillEnter(): void {
    void this.load();
  }

  /** Who is not registered is led there. */
  protected async load(): Promise<void> {
    this.hasFailed.set(false);
    try {
      const info = await this.remittances.getAccountData();
      if (info) return this.info.set(info);
      void this.openers.askRemittanceConsent();
      await this.moves.goHome();
    } catch (failure) {
      this.hasFailed.set(!(failure instanceof SessionEnded));
    }
  }

  /** Whatever becomes of it. */
  protected share = () =>
    this.sharing.shareText(this.remittances.formatDataForSharing(this.info())).catch(() => undefined);
}
