import { Component, inject } from '@angular/core';
import { Moves } from '@core/navigation/moves';
import { CAROUSEL } from '@core/navigation/pages/roots';
import { environment } from '@environment';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';

/** A politically exposed person registers by e-mail. */
@Component({
  selector: 'app-pep-person',
  imports: [ContentComponent, FooterComponent, TavloHeaderComponent],
  template: `
    <tavlo-header title="DATOS DE TU CUENTA" (back)="moves.back(carousel)" />
    <app-content>
      <div class="text-center">
        <img
          src="assets/images/tavlo-icon-quib.png"
          alt=""
          class="mx-auto max-h-[calc(50vh-9rem)] w-48 object-contain"
        />
        <h1 class="mt-6 text-h1 text-balance">Dado que eres una Persona Expuesta Políticamente</h1>
        <p class="mt-2 text-balance text-ink-soft">
          Escríbenos al correo
          <b class="text-ink underline underline-offset-2">{{ supportEmail }}</b> . Así podremos ayudarte a
          continuar con tu registro.
        </p>
      </div>
    </app-content>
    <app-footer>
      <button class="btn btn-main" (click)="moves.toCarousel()">ENTENDIDO</button>
    </app-footer>
  `,
})
export class PepPersonPage {
  protected readonly moves = inject(Moves);
  protected readonly carousel = CAROUSEL;
  protected readonly supportEmail = environment.supportEmail;
}
