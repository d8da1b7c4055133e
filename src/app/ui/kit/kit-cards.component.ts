import { Component } from '@angular/core';
import { CardVisaComponent } from '../card-tile/card-visa.component';
import { ContactComponent } from '../contact/contact.component';
import { SafeHtmlDirective } from '../rich-text/safe-html.directive';
import { TooltipComponent } from '../tooltip/tooltip.component';
import { KitSectionComponent } from './kit-section.component';

const data = { number: '**** **** **** ****', expeditionDate: '****', cvv: '***' };

@Component({
  selector: 'app-kit-cards',
  imports: [CardVisaComponent, ContactComponent, KitSectionComponent, SafeHtmlDirective, TooltipComponent],
  host: { class: 'contents' },
  template: `
    <app-kit-section title="Tarjetas del inicio">
      <div class="space-y-3">
        @for (tile of tiles; track tile.type) {
          <app-card-visa [cardInfo]="tile" />
        }
      </div>
    </app-kit-section>

    <app-kit-section title="Contactos">
      <div class="divide-y divide-line card px-4">
        <app-contact type="item" [info]="contact" />
        <app-contact type="item" phone="573009876543" />
      </div>
    </app-kit-section>

    <app-kit-section title="Ayuda">
      <app-tooltip class="card" [text]="help" />
    </app-kit-section>

    <app-kit-section title="Texto con formato">
      <div class="card p-5" [safeHtml]="markup"></div>
      <div class="mt-3 card p-5" typed [safeHtml]="terms"></div>
    </app-kit-section>
  `,
})
export class KitCardsComponent {
  protected readonly tiles = [
    { type: 'card-hide', data },
    { type: 'normal', text: 'Tu tarjeta Visa Física ya está lista para que empieces a disfrutarla' },
    { type: 'to-unlock-digital', text: 'Tu tarjeta VISA digital está bloqueada.', btnText: 'DESBLOQUEAR' },
    {
      type: 'transaction',
      title: 'Última compra',
      date_hour: 'Hoy, 3:16 p. m.',
      desc: 'Tienda del barrio',
      price: 12000,
    },
    { type: 'transaction-white', title: 'Última compra', date_hour: 'Ayer', desc: 'Café', price: 8500.5 },
    { type: 'normal-booth', text: 'Recoge tu tarjeta en un quiosco' },
    { type: 'to-active', text: 'Tu tarjeta física va en camino.', btnText: 'ACTIVAR' },
  ];
  protected readonly terms =
    'Tu saldo sigue siendo tuyo.\nPuedes salir cuando quieras: https://tavlo.example/terminos.';
  protected readonly contact = {
    userId: '1',
    displayName: 'Andrés Rojas',
    shownName: 'Andrés Rojas',
    contactImageUrl: '',
    contactNumber: '573123456789',
    contactType: 2,
  } as const;
  protected readonly help =
    'El PIN no puede tener tres dígitos consecutivos en orden (ej. 123, 456) ni tres consecutivos repetidos (111, 222).';
  protected readonly markup =
    'Lee los <a href="https://tavlo.example/terminos">términos</a> y el <b style="color: #0a7040">contrato</b>.';
}
