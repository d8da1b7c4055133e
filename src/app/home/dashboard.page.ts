import { Component, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { FacadeDevice } from '@core/device/facade-device';
import { IonContent } from '@ionic/angular/ion-content';
import { delay } from 'rxjs';

/** The signed-in home: its sections are still to come. */
@Component({
  selector: 'app-dashboard',
  imports: [IonContent],
  template: `
    <ion-content>
      <main class="px-screen py-8"><h1 class="text-h1">Inicio</h1></main>
    </ion-content>
  `,
})
export class DashboardPage {
  private readonly device = inject(FacadeDevice);

  constructor() {
    this.device.idleProvider.startTime();
    // A link that waited opens over the home, once that has been seen.
    this.device.deepLink.strategyChange
      .pipe(delay(1000), takeUntilDestroyed())
      .subscribe(() => void this.device.deepLink.resolve());
  }
}
