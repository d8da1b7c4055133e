import { Component, inject, signal } from '@angular/core';
import { backendWords } from '@core/backend/client/failure';
import { withText } from '@core/backend/client/readers';
import { FacadeApi } from '@core/backend/facade-api';
import { WebviewController } from '@core/browser/webview.controller';
import { EngagementService } from '@core/device/engagement.service';
import { escapeMarkup } from '@core/format/markup';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { AlertService } from '@core/messages/alert.service';
import { cancel } from '@core/messages/alerts/alert-options';
import { Busy } from '@core/overlays/busy';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import { environment } from '@environment';
import { CheckboxComponent } from '@ui/choice/checkbox.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { OwnModalDirective } from '@ui/page/own-modal.directive';

/** Asks whether the remittance partner may know the customer's data, and hands over to its registration. */
@Component({
  selector: 'app-remittances-register-modal',
  hostDirectives: [OwnModalDirective],
  imports: [CheckboxComponent, ContentComponent, FooterComponent],
  templateUrl: './remittances-register.modal.html',
  host: { class: 'ion-page' },
})
export class RemittancesRegisterModal {
  private readonly remittances = inject(FacadeApi).remittancesServices;
  private readonly engagement = inject(EngagementService);
  private readonly browser = inject(WebviewController);
  private readonly busy = inject(Busy);
  private readonly texts = inject(AlertService);
  private readonly alerts = inject(AlertModalController);
  protected readonly overlay = inject(OwnModalDirective);

  protected readonly isAccepted = signal(false);
  protected readonly nit = environment.remittancePartner.nit;

  protected readonly register = oneAtATime(async () => {
    this.engagement.recordEventWithNameAndProps('Select remittances', { Authorize_data: true });
    try {
      await this.busy.run(async () => {
        const { url } = withText(await this.remittances.newUSer(true), 'url');
        await this.browser.open(url, '_system');
      });
    } catch (failure) {
      await this.tell(failure);
    }
    await this.overlay.dismiss({ isRegistering: true });
  });

  private tell(failure: unknown): Promise<unknown> {
    const message = backendWords(failure);
    if (!message) return this.alerts.fromError(failure);
    const [header, text = ''] = message.split('|');
    return this.texts.present({
      header,
      message: escapeMarkup(text),
      cssClass: 'error-alert',
      buttons: [cancel('Volver')],
    });
  }
}
