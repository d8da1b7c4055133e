import { Component, inject, viewChild } from '@angular/core';
import type { PermissionState } from '@capacitor/core';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { EXPLAINERS } from '@ui/permission/explainers';
import { PermissionExplainerComponent } from '@ui/permission/permission-explainer.component';

/** Asks for the position before a registration, and closes with {`granted`}. */
@Component({
  selector: 'app-location-permission',
  hostDirectives: [OwnModalDirective],
  imports: [PermissionExplainerComponent],
  template: `<app-permission-explainer [explainer]="explainer" (answered)="take($event)" />`,
})
export class LocationPermissionModal {
  private readonly overlay = inject(OwnModalDirective);
  private readonly alerts = inject(AlertModalController);
  private readonly question = viewChild.required(PermissionExplainerComponent);

  protected readonly explainer = EXPLAINERS.location;

  protected take(answer: PermissionState | 'limited'): void {
    if (answer === 'granted' || answer === 'denied') void this.close(answer === 'granted');
    else void this.showErrorAlert();
  }

  /** The system would ask again. */
  private async showErrorAlert(): Promise<void> {
    const { actionName } = await this.alerts.confirm({
      type: 'error',
      title: 'No puedes continuar',
      message: 'Permitir el uso de tu GPS es necesario para realizar el proceso de registro.',
      actions: [{ title: 'ABANDONAR' }, { title: 'PERMITIR' }],
    });
    if (actionName === 'PERMITIR') await this.question().ask();
    if (actionName === 'ABANDONAR') await this.close(false);
  }

  private close = (granted: boolean) => this.overlay.dismiss({ granted });
}
