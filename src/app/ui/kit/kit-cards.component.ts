/*
 * Shows contacts, a tooltip and formatted text with fixed sample data, which the template binds
 * straight to the components on display.
 */
import { Component } from '@angular/core';
import { ContactComponent } from '../contact/contact.component';
import { SafeHtmlDirective } from '../rich-text/safe-html.directive';
import { TooltipComponent } from '../tooltip/tooltip.component';
import { KitSectionComponent } from './kit-section.component';

/**
 * `contents` takes the host's own box out of the layout, so the sections are laid out as if they
 * were direct children of the parent.
 */
@Component({
  selector: 'app-kit-cards',
  imports: [ContactComponent, KitSectionComponent, SafeHtmlDirective, TooltipComponent],
  host: { class: 'contents' },
  template: `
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
  /**
   * Plain text with a line break and a bare address, for the block marked `typed`; the markup
   * sample goes to the block without that attribute.
   */
  protected readonly terms =
    'Tu saldo sigue siendo tuyo.\nPuedes salir cuando quieras: https://tavlo.example/terminos.';
  /**
   * `as const` keeps `contactType` at the literal 2 instead of widening it to `number`.
   */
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
  /**
   * Holds a link and an inline style, so that the block shows how `safeHtml` treats both.
   */
  protected readonly markup =
    'Lee los <a href="https://tavlo.example/terminos">términos</a> y el <b style="color: #0a7040">contrato</b>.';
}
