import { Component, inject, input } from '@angular/core';
import { FacadeApi } from '@core/backend/facade-api';
import { FacadeDevice } from '@core/device/facade-device';
import { ModalController } from '@ionic/angular/modal-controller';
import { UltrasoundPlayerComponent } from '@ui/ultrasound/ultrasound-player.component';

/** Tells a Quib by sound who stands before it, without a session. */
@Component({
  selector: 'app-chirp',
  imports: [UltrasoundPlayerComponent],
  template: ` <app-ultrasound-player [source]="source" (closed)="cerrarModal()" (failed)="giveUp()" /> `,
})
export class ChirpModal {
  private readonly settings = inject(FacadeApi).settingsProvider;
  private readonly device = inject(FacadeDevice);
  private readonly modals = inject(ModalController);

  readonly phone = input.required<string>();

  protected readonly source = () => this.settings.generateUltrasoundOutSideRequest(this.phone());
  protected cerrarModal = () => this.modals.dismiss();

  protected async giveUp(): Promise<void> {
    await this.cerrarModal();
    const message =
      'Error al obtener tu autenticación por medio del ultra-sonido, por favor intenta mas tarde!';
    await this.device.alertProvider.alertOptions(this.device.popProvider.alert('error:fails', { message }));
  }
}
