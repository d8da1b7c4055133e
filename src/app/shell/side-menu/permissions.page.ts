import { Component, DestroyRef, inject } from '@angular/core';
import { BarProvider } from '@core/device/bar.provider';
import { platformName } from '@core/native/platform';
import { Moves } from '@core/navigation/moves';
import { IonContent } from '@ionic/angular/ion-content';
import close from '@phosphor-icons/core/bold/x-bold.svg' with { loader: 'text' };
import { CAROUSEL } from '@ui/carousel/carousel-wrapper.directive';
import { IconComponent } from '@ui/icon/icon.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';

const SLIDES = [
  {
    title: 'Ubicación',
    description:
      'Por motivos de seguridad necesitamos saber tu ubicación y también para que podamos mostrarte los puntos más cercanos o los servicios en el mapa de Tavlo.',
  },
  {
    title: 'Contactos',
    description:
      'Necesitamos acceder a tus contactos y compararlos en nuestros servidores con el fin de mostrarte quién hace parte de Tavlo para que sepas con quién puedes interactuar en la app. Recuerda tus contactos y datos nos e comparten.',
  },
  {
    title: 'Cámara',
    description:
      'Necesitamos usar tu cámara para escanear tu documento y verificar tu identidad por tu seguridad. ',
  },
  {
    title: 'Almacenamiento',
    description:
      'Necesitamos acceder al almacenamiento de tu celular, para que puedas seleccionar una imagen y personalizar tu cofre. ',
  },
  {
    title: 'Datos personales',
    description:
      'Usaremos tus datos para funcionalidades en la app, análisis de riesgos, estadísticas, prevención de fraudes, seguridad y cumplimiento, entrega de información (publicidad, seguridad, operaciones, transacciones y otros), gestión de cuentas.',
  },
];

/** Which permissions and data the application uses, and why; it asks for none. */
@Component({
  selector: 'app-modal-permissions',
  imports: [CAROUSEL, IconComponent, IonContent],
  templateUrl: './permissions.page.html',
  hostDirectives: [OwnModalDirective],
})
export class PermissionsPage {
  private readonly overlay = inject(OwnModalDirective);
  private readonly moves = inject(Moves);

  protected readonly slides = SLIDES;
  protected readonly config = { slidesPerView: 1, pagination: { el: '#PermissionsBullets' } };
  protected readonly icons = { close };

  constructor() {
    if (platformName() === 'android') return;
    const statusBar = inject(BarProvider);
    statusBar.hide();
    inject(DestroyRef).onDestroy(statusBar.show);
  }

  protected buttonTappedCloseModalPermission = () => this.overlay.dismiss() ?? this.moves.back();
}
