import { Component, inject } from '@angular/core';
import { Router } from '@angular/router';
import { IonContent } from '@ionic/angular/ion-content';

/** What a developer reads at an address that no page has. */
@Component({
  selector: 'app-missing',
  imports: [IonContent],
  template: `
    <ion-content>
      <div class="px-screen py-8">
        <h1 class="text-h1">Esta página todavía no existe</h1>
        <p class="mt-2 text-ink-soft">{{ path }}</p>
      </div>
    </ion-content>
  `,
})
export class MissingPage {
  protected readonly path = inject(Router).currentNavigation()?.finalUrl?.toString();
}
