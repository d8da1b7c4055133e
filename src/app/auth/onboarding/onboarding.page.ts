import { Component, inject } from '@angular/core';
import { FacadeDevice } from '@core/device/facade-device';
import { setErrorUser } from '@core/native/error-tracking';
import { Moves } from '@core/navigation/moves';
import { QUERY_CLIENT } from '@core/query/query';
import { SignupQueries } from '@core/query/signup.queries';
import { StorageKeys } from '@core/session/storage.provider';
import type { ViewDidEnter, ViewWillEnter } from '@ionic/angular';
import { IonContent } from '@ionic/angular/ion-content';
import { BundleVersionComponent } from '@ui/bundle-version/bundle-version.component';
import { CAROUSEL } from '@ui/carousel/carousel-wrapper.directive';
import { FooterComponent } from '@ui/page/footer.component';
import { LOGIN, REGISTER } from '../pages';

const SLIDES = [
  {
    title: 'Ahorro con propósito',
    caption: 'No importa el tamaño de tus metas, con Tavlo las puedes cumplir.',
  },
  {
    title: 'Ahorra con tecnologías únicas',
    caption:
      'Ahorra como prefieras, usando desde monedas hasta medios electrónicos, sin monto mínimo ni costos ocultos.',
  },
  {
    title: 'Haz crecer tu marranito',
    caption: 'Te acompañará un marranito que irá creciendo a medida que ahorres y cumplas misiones.',
  },
  {
    title: 'Disfruta con tu tarjeta VISA',
    caption: 'Usa tus ahorros cuando quieras con nuestras tarjetas débito Tavlo Visa.',
  },
];

/** For whom the application does not know, or no longer: it forgets the customer before. */
@Component({
  selector: 'app-onboarding',
  imports: [BundleVersionComponent, CAROUSEL, FooterComponent, IonContent],
  templateUrl: './onboarding.page.html',
  host: { class: '[--color-canvas:var(--color-surface)] [--ion-background-color:var(--color-surface)]' },
})
export class OnboardingPage implements ViewDidEnter, ViewWillEnter {
  private readonly device = inject(FacadeDevice);
  private readonly moves = inject(Moves);
  private readonly queries = inject(QUERY_CLIENT);
  private readonly signUp = inject(SignupQueries);

  protected readonly slides = SLIDES;
  protected readonly config = {
    autoplay: { delay: 6000, disableOnInteraction: false },
    pagination: { el: '#OnboardingBullets' },
  };

  ionViewWillEnter(): void {
    this.device.idleProvider.stop();
    void this.device.storageProvider.clear();
    void this.device.storageProvider.remove(StorageKeys.Phone);
    void this.device.analytics.trackScreen('CarruselBienvenida');
    setErrorUser(null);
  }

  ionViewDidEnter(): void {
    // The next two pages ask for the country.
    void this.queries.prefetchQuery(this.signUp.countries());
  }

  protected handleRegister = () => this.moves.handOn(REGISTER);
  protected handleLogin = () => this.moves.handOn(LOGIN);
}
