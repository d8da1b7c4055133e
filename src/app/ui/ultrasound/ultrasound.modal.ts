import { Component, DestroyRef, inject, input } from '@angular/core';
import { AlertService } from '@core/messages/alert.service';
import { tellBack } from '@core/query/when-back';
import { OwnModalDirective } from '../page/own-modal.directive';
import { UltrasoundPlayerComponent } from './ultrasound-player.component';

/** Tells a Quib by sound who stands before it. */
@Component({
  selector: 'app-ultrasound',
  imports: [UltrasoundPlayerComponent],
  template: `
    <app-ultrasound-player
      [source]="source()"
      [replays]="replays()"
      (closed)="cerrarModal()"
      (failed)="giveUp()"
    />
  `,
  hostDirectives: [OwnModalDirective],
})
export class UltrasoundModal {
  private readonly texts = inject(AlertService);
  private readonly overlay = inject(OwnModalDirective);

  readonly source = input.required<() => Promise<string>>();
  readonly replays = input(0);
  /** What the customer reads when there is no sound. */
  readonly failure = input('Por favor vuelve a intentarlo mas tarde.');

  constructor() {
    // By the sound the Quib knows whose money it has taken in.
    inject(DestroyRef).onDestroy(tellBack);
  }

  protected cerrarModal = () => this.overlay.dismiss();

  protected async giveUp(): Promise<void> {
    await this.cerrarModal();
    await this.texts.show('error:fails', { message: this.failure() });
  }
}
