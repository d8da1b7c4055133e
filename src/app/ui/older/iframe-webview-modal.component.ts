import { Component, inject, input } from '@angular/core';
import type { SafeResourceUrl } from '@angular/platform-browser';
import { Moves } from '@core/navigation/moves';
import { CRYPTO_PENDING } from '@core/navigation/pages/communities';
import { IonContent } from '@ionic/angular/ion-content';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { OwnModalDirective } from '../page/own-modal.directive';

/** An outside page in a frame. */
@Component({
  selector: 'app-iframe-webview-modal',
  hostDirectives: [OwnModalDirective],
  imports: [IonContent, IonHeader, IonToolbar],
  template: `
    <ion-header>
      <ion-toolbar>
        <button slot="end" type="button" class="h-14 px-screen text-label text-brand" (click)="closeModal()">
          Cerrar
        </button>
      </ion-toolbar>
    </ion-header>
    <ion-content [scrollY]="false">
      @if (url(); as url) {
        <iframe title="iframe" class="size-full" [src]="url"></iframe>
      }
    </ion-content>
  `,
})
export class IframeWebviewModalComponent {
  private readonly overlay = inject(OwnModalDirective);
  private readonly moves = inject(Moves);

  /** Checked and marked by who opens the modal. */
  readonly url = input<SafeResourceUrl>();
  /** After the kinds 3 and 4 the customer stays; otherwise a registration waits for its outcome. */
  readonly data = input<unknown>();

  protected async closeModal(): Promise<void> {
    await this.overlay.dismiss();
    if (this.data() === 3 || this.data() === 4) return;
    await this.moves.open(CRYPTO_PENDING);
  }
}
