import { Component, input, output } from '@angular/core';
import info from '@phosphor-icons/core/fill/info-fill.svg' with { loader: 'text' };
import { TavloButtonComponent } from '../button/button.component';
import { TavloHeaderComponent } from '../header/header.component';
import { IconComponent } from '../icon/icon.component';
import { ContentComponent } from '../page/content.component';
import { FooterComponent } from '../page/footer.component';

/** The offer to sign in with finger or face from now on. What stands inside comes below the button. */
@Component({
  selector: 'app-biometric-offer',
  imports: [ContentComponent, FooterComponent, IconComponent, TavloButtonComponent, TavloHeaderComponent],
  template: `
    <tavlo-header
      class="[--header-background:transparent] [--shadow:none]"
      secondButtonType="close"
      [withBackButton]="false"
      (secondAction)="closed.emit()"
    />
    <app-content>
      <h1 class="text-center text-h1 text-balance">{{ heading() }}</h1>
      <p class="mt-2 text-center text-balance text-ink-soft">{{ caption() }}</p>
      <img
        src="assets/images/face-finger-image.svg"
        alt=""
        class="mx-auto mt-6 max-h-[30vh] [@media(height<680px)]:hidden"
      />
      <p class="mt-6 flex gap-3 rounded-control bg-brand-soft p-4 text-note text-brand">
        <app-icon [svg]="info" />
        Puedes acceder a la aplicación utilizando tu huella digital, esta es una funcionalidad propia del
        celular. Tavlo no almacena en sus bases de datos información biometrica.
      </p>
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

  protected readonly info = info;
}
