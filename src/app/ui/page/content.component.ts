import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';

/**
 * What scrolls between the header and the footer of a page:
 * `<tavlo-header … /> <app-content> … </app-content> <app-footer><button class="btn btn-main"> … </app-footer>`.
 * A form may stand around the last two with the class `contents`.
 */
@Component({
  selector: 'app-content',
  imports: [IonContent],
  template: `
    <ion-content>
      <div class="min-h-full px-screen pt-(--content-top,1.5rem) pb-8"><ng-content /></div>
    </ion-content>
  `,
  host: { class: 'contents' },
})
export class ContentComponent {}
