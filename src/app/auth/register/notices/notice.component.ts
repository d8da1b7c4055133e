import { Component, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';

/** A heading, a sentence and a picture in the middle of the screen. */
@Component({
  selector: 'app-notice',
  imports: [IonContent],
  template: `
    <ion-content>
      <div class="flex min-h-full flex-col items-center justify-center px-screen py-8 text-center">
        <h1 class="text-h1 text-balance">{{ heading() }}</h1>
        <p class="mt-2 max-w-84 text-balance text-ink-soft">{{ text() }}</p>
        <img [src]="picture()" alt="" class="mt-8 max-h-72 min-h-24 w-full grow basis-0 object-contain" />
      </div>
    </ion-content>
  `,
  host: { class: 'contents' },
})
export class NoticeComponent {
  readonly heading = input.required<string>();
  readonly text = input.required<string>();
  readonly picture = input.required<string>();
}
