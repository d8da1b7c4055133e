import { Component, Directive, inject } from '@angular/core';
import type { PermissionState } from '@capacitor/core';
import { WebviewController } from '@core/browser/webview.controller';
import { isAllowed } from '@core/device/permission-modal.provider';
import { environment } from '@environment';
import { OwnModalDirective } from '../page/own-modal.directive';
import { EXPLAINERS } from './explainers';
import { PermissionExplainerComponent } from './permission-explainer.component';

/** An explainer that closes with {`authorized`}. */
@Directive({ hostDirectives: [OwnModalDirective] })
abstract class PermissionModal {
  private readonly overlay = inject(OwnModalDirective);

  protected close = (answer: PermissionState | 'limited') =>
    this.overlay.dismiss({ authorized: isAllowed(answer) });
}

@Component({
  selector: 'app-camera-permission-modal',
  imports: [PermissionExplainerComponent],
  template: `<app-permission-explainer [explainer]="explainer" (answered)="close($event)" />`,
})
export class CameraPermissionModalComponent extends PermissionModal {
  protected readonly explainer = EXPLAINERS.camera;
}

@Component({
  selector: 'app-external-storage-permission-modal',
  imports: [PermissionExplainerComponent],
  template: `<app-permission-explainer [explainer]="explainer" (answered)="close($event)" />`,
})
export class ExternalStoragePermissionModalComponent extends PermissionModal {
  protected readonly explainer = EXPLAINERS.photos;
}

@Component({
  selector: 'app-location-permission-modal',
  imports: [PermissionExplainerComponent],
  template: `<app-permission-explainer [explainer]="explainer" (answered)="close($event)" />`,
})
export class LocationPermissionModalComponent extends PermissionModal {
  protected readonly explainer = EXPLAINERS.location;
}

@Component({
  selector: 'app-contacts-permission-modal',
  imports: [PermissionExplainerComponent],
  template: `
    <app-permission-explainer [explainer]="explainer" (answered)="close($event)">
      <p class="mt-4 font-semibold">Tus contactos y sus datos no se comparten.</p>
      <p class="mt-4 text-note text-ink-soft">
        Consulta aquí nuestra política de tratamiento de datos personales:
        <button type="button" class="hit text-ink underline underline-offset-2" (click)="openWebview()">
          {{ policy }}
        </button>
      </p>
    </app-permission-explainer>
  `,
})
export class ContactsPermissionModalComponent extends PermissionModal {
  private readonly webview = inject(WebviewController);

  protected readonly explainer = EXPLAINERS.contacts;
  protected readonly policy = environment.pages.policy;

  protected openWebview = () => this.webview.open(this.policy);
}
