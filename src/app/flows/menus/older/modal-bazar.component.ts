import { Component, inject } from '@angular/core';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';

/** Introduces the store; closes with `{ openBazar: true }` when the customer goes on. */
@Component({
  selector: 'app-modal-bazar',
  hostDirectives: [OwnModalDirective],
  imports: [ContentComponent, FooterComponent, TavloHeaderComponent],
  template: `
    <tavlo-header
      title="BAZAR TAVLO"
      secondButtonType="close"
      [withBackButton]="false"
      (secondAction)="overlay.dismiss()"
    />
    <app-content>
      <img src="assets/images/bazar/store.png" alt="" class="mx-auto h-60 object-contain short:h-32" />
      <p class="mx-auto mt-6 max-w-80 text-center text-balance text-ink-soft">
        En el bazar Tavlo vas a encontrar miles de nuevas razones para proponerte nuevas metas y darle un
        propósito a tus ahorros.
      </p>
    </app-content>
    <app-footer>
      <button class="btn btn-main" (click)="overlay.dismiss({ openBazar: true })">CONTINUAR</button>
    </app-footer>
  `,
})
export class ModalBazarComponent {
  protected readonly overlay = inject(OwnModalDirective);
}
