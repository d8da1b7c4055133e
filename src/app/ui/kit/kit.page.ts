import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { KitAlertsComponent } from './kit-alerts.component';
import { KitCardsComponent } from './kit-cards.component';
import { KitControlsComponent } from './kit-controls.component';
import { KitFrameComponent } from './kit-frame.component';
import { KitModalsComponent } from './kit-modals.component';
import { KitMoneyComponent } from './kit-money.component';
import { KitSheetsComponent } from './kit-sheets.component';

/** Every piece of the kit in every state. */
@Component({
  selector: 'app-kit',
  imports: [
    IonContent,
    KitAlertsComponent,
    KitCardsComponent,
    KitControlsComponent,
    KitFrameComponent,
    KitMoneyComponent,
    KitModalsComponent,
    KitSheetsComponent,
  ],
  template: `
    <ion-content>
      <div class="columns-[21.25rem] gap-10 px-screen py-8">
        <app-kit-controls />
        <app-kit-frame />
        <app-kit-alerts />
        <app-kit-money />
        <app-kit-modals />
        <app-kit-sheets />
        <app-kit-cards />
      </div>
    </ion-content>
  `,
})
export class KitPage {}
