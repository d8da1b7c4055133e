import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';

/** The blank ground behind the in-app browser, so that no page shines through while it opens and closes. */
@Component({
  selector: 'app-webview-modal',
  imports: [IonContent],
  template: `<ion-content />`,
})
export class WebviewModalComponent {}
