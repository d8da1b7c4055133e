import { Component, inject } from '@angular/core';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';

/** For who has never topped up from a bank; closes with `{ goPSE: true }` when they want to. */
@Component({
  selector: 'app-first-time-pse',
  hostDirectives: [OwnModalDirective],
  imports: [ContentComponent, FooterComponent, TavloHeaderComponent],
  template: `
    <tavlo-header [withBackButton]="false" secondButtonType="close" (secondAction)="overlay.dismiss()" />
    <app-content>
      <img
        src="assets/images/pse/pse_firstime.svg"
        alt=""
        class="mx-auto h-60 animate-pop object-contain short:h-32"
      />
      <h1 class="mt-6 text-center text-h1">Recarga tu cuenta</h1>
      <div class="mx-auto mt-3 max-w-80 space-y-3 text-center text-balance text-ink-soft">
        <p>Recarga tu cuenta rápidamente desde cualquier banco.</p>
        <p>Asegúrate que tu cuenta bancaria está enlazada a PSE y recarga en segundos, sin costo.</p>
      </div>
    </app-content>
    <app-footer>
      <button class="btn btn-main" (click)="overlay.dismiss({ goPSE: true })">RECARGAR</button>
    </app-footer>
  `,
})
export class FirstTimePseComponent {
  protected readonly overlay = inject(OwnModalDirective);
}
