import { Component, input, output } from '@angular/core';
import { TavloButtonComponent } from '../button/button.component';
import { HeaderTransparentComponent } from '../header/header-transparent.component';
import { TavloHeaderComponent } from '../header/header.component';
import { ContentComponent } from '../page/content.component';
import { FooterComponent } from '../page/footer.component';
import { NoteComponent } from '../page/note.component';

/** The offer to sign in with finger or face from now on. What stands inside comes below the button. */
@Component({
  selector: 'app-biometric-offer',
  imports: [
    ContentComponent,
    FooterComponent,
    HeaderTransparentComponent,
    NoteComponent,
    TavloButtonComponent,
    TavloHeaderComponent,
  ],
  template: `
    <tavlo-header
      tavlo-header
      secondButtonType="close"
      [withBackButton]="false"
      (secondAction)="closed.emit()"
    />
    <app-content>
      <h1 class="text-center text-h1 text-balance">{{ heading() }}</h1>
      <p class="mt-2 text-center text-balance text-ink-soft">{{ caption() }}</p>
      <img src="assets/images/face-finger-image.svg" alt="" class="mx-auto mt-6 max-h-[30vh] short:hidden" />
      <app-note class="mt-6">
        Puedes acceder a la aplicación utilizando tu huella digital, esta es una funcionalidad propia del
        celular. Tavlo no almacena en sus bases de datos información biometrica.
      </app-note>
    </app-content>
    <app-footer>
      <tavlo-button class="w-full" (tap)="activate.emit()">ACTIVAR</tavlo-button>
      <ng-content />
    </app-footer>
  `,
  host: { class: 'contents' },
})
export class BiometricOfferComponent {
  readonly heading = input.required<string>();
  readonly caption = input.required<string>();
  readonly closed = output();
  readonly activate = output();
}
