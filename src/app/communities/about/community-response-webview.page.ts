import { Component, computed, inject, input } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { COMMUNITIES } from '@core/navigation/pages/communities';
import { environment } from '@environment';
import { StatusPageComponent } from '@ui/page/status-page.component';

const UNKNOWN = { picture: '', heading: '' };
const RESULTS: Record<string, typeof UNKNOWN | undefined> = {
  1: { picture: 'assets/icon/community/info_inscription.svg', heading: '¡Ten en cuenta!' },
  2: {
    picture: 'assets/icon/community/Falla_biometria_2.svg',
    heading: 'Lo sentimos, no fue posible inscribirte en la comunidad',
  },
};

/** How an inscription ended that was made on a partner's page. */
@Component({
  selector: 'app-community-response-webview',
  imports: [StatusPageComponent],
  template: `
    <app-status-page
      title="COMUNIDADES"
      [picture]="result().picture"
      [heading]="result().heading"
      (understood)="leave()"
    >
      @if (status() === '1') {
        <ul>
          <li>
            <b>Si no has completado</b> tu proceso de inscripción, puedes retomarlo después. Si no lo
            finalizas no podrás ingresar a esta comunidad.
          </li>
          <li>
            <b>Si ya completaste</b> tu proceso de inscripción, serás notificado dentro de los próximos 3 días
            hábiles si tu solicitud ha sido aprobada.
          </li>
        </ul>
      } @else if (status() === '2') {
        Para continuar con tu proceso de ingreso a la comunidad escríbenos a<br /><b>{{ email }}</b>
      }
    </app-status-page>
  `,
})
export class CommunityResponseWebviewPage {
  private readonly moves = inject(Moves);

  readonly status = input<string>();

  protected readonly email = environment.supportEmail;
  protected readonly result = computed(() => RESULTS[this.status() ?? ''] ?? UNKNOWN);

  protected leave = () => this.moves.toRoot(COMMUNITIES);
}
