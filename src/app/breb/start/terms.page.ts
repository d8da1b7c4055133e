import { Component, inject, signal } from '@angular/core';
import { WebviewController } from '@core/browser/webview.controller';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { Moves } from '@core/navigation/moves';
import { BREB } from '@core/navigation/pages/breb';
import { Busy } from '@core/overlays/busy';
import { environment } from '@environment';
import caret from '@phosphor-icons/core/bold/caret-right-bold.svg' with { loader: 'text' };
import document from '@phosphor-icons/core/duotone/file-text-duotone.svg' with { loader: 'text' };
import { TavloButtonComponent } from '@ui/button/button.component';
import { CheckboxComponent } from '@ui/choice/checkbox.component';
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { BreBPreferencesStore } from '../backend/bre-b-preferences.store';
import { BreBService } from '../backend/bre-b.service';

/** Pages of the company's web site. */
const DOCUMENTS = [
  {
    title: 'Términos y condiciones',
    text: 'Aceptas que conoces tus derechos y responsabilidades, al igual que los nuestros.',
    path: 'personas/terminos-y-condiciones/',
  },
  {
    title: 'Aviso de privacidad',
    text: 'Estás de acuerdo con los usos y objetivos para los que serán utilizados tus datos.',
    path: 'personas/politica-de-uso-y-proteccion-de-datos/',
  },
];

/** The documents of Bre-B, which the customer accepts once. */
@Component({
  selector: 'app-terms',
  imports: [
    CheckboxComponent,
    ContentComponent,
    FooterComponent,
    IconComponent,
    TavloButtonComponent,
    TavloHeaderComponent,
  ],
  templateUrl: './terms.page.html',
})
export class TermsComponent {
  private readonly service = inject(BreBService);
  private readonly preferences = inject(BreBPreferencesStore);
  private readonly webview = inject(WebviewController);
  private readonly alerts = inject(AlertModalController);
  private readonly busy = inject(Busy);
  protected readonly moves = inject(Moves);

  protected readonly documents = DOCUMENTS;
  protected readonly icons = { caret, document };
  protected readonly isAccepted = signal(false);

  protected read = (path: string) =>
    this.webview
      .open(`${environment.pages.web}/${path}`)
      .catch((failure: unknown) => this.alerts.fromError(failure));

  protected accept = () =>
    this.busy.run(async () => {
      try {
        await this.preferences.setConsented(await this.service.timestamp());
      } catch (failure) {
        return void (await this.alerts.fromError(failure));
      }
      await this.moves.replace(BREB, { bypass: true });
    });
}
