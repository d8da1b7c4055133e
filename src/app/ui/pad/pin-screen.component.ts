import { Component, input, output } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TavloHeaderV2Component } from '../header/header-v2.component';
import { ConfirmationPinComponent } from './confirmation-pin.component';

/** The whole screen on which a PIN confirms what stands in it: `<app-pin-screen (pin)="…">Ingresa tu PIN …` */
@Component({
  selector: 'app-pin-screen',
  imports: [ConfirmationPinComponent, IonContent, TavloHeaderV2Component],
  template: `
    <ion-content>
      <div class="flex min-h-full flex-col">
        <tavlo-header-v2
          headerType="pin"
          [title]="title()"
          [backId]="backId()"
          [secondId]="closeId()"
          (back)="back.emit()"
          (secondAction)="closed.emit()"
        />
        <section
          class="flex-1 px-screen pt-14 pb-4 text-center text-body text-ink-soft short:pt-11 short:pb-2 short:text-note"
        >
          <ng-content />
        </section>
        <footer class="px-screen pb-foot">
          <app-confirmation-pin [disabled]="isSending()" (pin)="pin.emit($event)" />
        </footer>
      </div>
    </ion-content>
  `,
  host: { class: 'contents', '[attr.title]': 'null' },
})
export class PinScreenComponent {
  readonly title = input('PIN DE TU CUENTA');
  readonly backId = input('PinDivHeaderBack');
  readonly closeId = input('PinDivHeaderClose');
  /** While the last PIN is on its way. */
  readonly isSending = input(false);

  readonly back = output();
  readonly closed = output();
  readonly pin = output<string>();
}
