import { Component, inject } from '@angular/core';
import type { PermissionState } from '@capacitor/core';
import { AlertModalController } from '@core/device/alert-modal.controller';
import { ModalController } from '@ionic/angular/modal-controller';
import { EXPLAINERS } from './explainers';
import { PermissionExplainerComponent } from './permission-explainer.component';

/** Without the position nobody registers: closes with {`granted`}, and asks again who only put the answer off. */
@Component({
  selector: 'app-location-permission',
  imports: [PermissionExplainerComponent],
  template: `<app-permission-explainer #view [explainer]="explainer" (answered)="answer($event, view)" />`,
})
export class LocationPermissionModal {
  private readonly modals = inject(ModalController);
  private readonly alerts = inject(AlertModalController);

  protected readonly explainer = EXPLAINERS.location;

  protected answer(answer: PermissionState | 'limited', view: PermissionExplainerComponent): unknown {
    if (answer === 'granted' || answer === 'denied') return this.close(answer === 'granted');
    return this.showErrorAlert(view);
  }

  private async showErrorAlert(view: PermissionExplainerComponent): Promise<void> {
    const alert = await this.alerts.open({
      type: 'error',
      title: 'No puedes continuar',
      message: 'Permitir el uso de tu GPS es necesario para realizar el proceso de registro.',
      actions: [{ title: 'ABANDONAR' }, { title: 'PERMITIR' }],
    });
    const { actionName } = await alert.onDidClose();
    if (actionName === 'PERMITIR') await view.ask();
    else if (actionName === 'ABANDONAR') await this.close(false);
  }

  private close = (granted: boolean) => this.modals.dismiss({ granted });
}
