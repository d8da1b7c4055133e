import { Component, inject } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { STORE } from '@core/navigation/pages/home';
import { IonContent } from '@ionic/angular/ion-content';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { FooterComponent } from '@ui/page/footer.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';

/** What can be paid and bought in the store. */
@Component({
  selector: 'app-public-services-onboarding',
  imports: [FooterComponent, IonContent, TavloHeaderComponent],
  template: `
    <tavlo-header [withBackButton]="false" secondButtonType="close" (secondAction)="handleClose()" />
    <ion-content>
      <div class="px-screen py-6">
        <h1 class="text-center text-h1">Descubre todos los servicios<br />que Tavlo te ofrece</h1>
        <img src="assets/images/bazar/store.png" alt="" class="mx-auto my-6 h-40 object-contain" />
        @for (feature of features; track feature.title) {
          <div class="row">
            <img [src]="feature.picture" alt="" class="size-12 flex-none rounded-full object-contain" />
            <span class="min-w-0">
              <b class="block text-label">{{ feature.title }}</b>
              <span class="block text-note text-ink-soft">{{ feature.text }}</span>
            </span>
          </div>
        }
      </div>
    </ion-content>
    <app-footer><button class="btn btn-main" (click)="handleNavigate()">COMENZAR</button></app-footer>
  `,
  hostDirectives: [OwnModalDirective],
  host: { class: 'ion-page' },
})
export class PublicServicesOnboardingComponent {
  private readonly overlay = inject(OwnModalDirective);
  private readonly moves = inject(Moves);

  protected readonly features = [
    {
      picture: 'assets/images/feed_pago_1.svg',
      title: 'Paga tus facturas',
      text: 'Puedes pagar servicios públicos y privados.',
    },
    {
      picture: 'assets/images/feed_punto_1.svg',
      title: 'Recarga tu celular',
      text: 'Compra paquetes y minutos.',
    },
    {
      picture: 'assets/images/feed_regalo_1.svg',
      title: 'Compra suscripciones y PINs',
      text: 'Compra Spotify, Netflix, Office, etc...',
    },
  ];

  protected handleClose = () => this.overlay.dismiss();

  protected async handleNavigate(): Promise<void> {
    await this.handleClose();
    await this.moves.open(STORE);
  }
}
