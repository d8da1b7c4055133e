import { Component, inject, input } from '@angular/core';
import cross from '@phosphor-icons/core/regular/x.svg' with { loader: 'text' };
import { IconComponent } from '@ui/icon/icon.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { PictureCardComponent } from '@ui/page/picture-card.component';

/** Why the customer may not enrol yet. It closes with "openChangeAccount" by its button, with true by its cross. */
@Component({
  selector: 'app-modal-cripto',
  imports: [IconComponent, PictureCardComponent],
  hostDirectives: [OwnModalDirective],
  template: `
    <app-picture-card
      class="relative short:pt-12"
      picture="assets/icon/crypto/info.svg"
      [heading]="message()"
    >
      <button
        aria-label="Cerrar"
        class="absolute top-2 right-2 grid size-11 place-items-center"
        (click)="overlay.dismiss(true)"
      >
        <app-icon [svg]="cross" />
      </button>
      <p class="mt-3 text-ink-soft empty:hidden">{{ message1() }}</p>
      <button class="mt-5 btn btn-main" (click)="overlay.dismiss('openChangeAccount')">
        {{ textBtn() }}
      </button>
    </app-picture-card>
  `,
})
export class ModalCriptoComponent {
  protected readonly overlay = inject(OwnModalDirective);
  protected readonly cross = cross;

  readonly message = input.required<string>();
  readonly message1 = input<string>();
  readonly textBtn = input.required<string>();
}
